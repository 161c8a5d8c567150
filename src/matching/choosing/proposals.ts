import { ENUM_CONSTANT } from "../../core/ENUM_CONSTANT";
import { Endpoints } from "../../core/Endpoints";
import { Abandoned, ApiClient, type RequestBody, requestBody, titleGiven, withRecord } from "../../core/http";
import { chosseYourMentorData } from "../../core/menteeMentor";
import { showToast } from "../../core/messages";
import { navigationRef, type RouteName } from "../../core/navigation";
import { remoteAction } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import type { ProposedMentor, ProposedMentorsDocument } from "../records";
import { sayThatMentorsWillCome } from "../topUp";

/** The request for mentors who match a mentee's quiz answers; with `mentor_id`, for one of them. */
export const requestFor = (
  respondentId: string,
  projectId: string | number | undefined,
  mentor_id?: string,
): RequestBody =>
  requestBody(ENUM_CONSTANT.matching_users, {
    respondent_id: respondentId,
    project_id: String(projectId ?? ""),
    ...(mentor_id && { mentor_id }),
  });

const call = (request: RequestBody) =>
  ApiClient.httpQuery<ProposedMentorsDocument>(Endpoints.MATCHING_USERS, request);

/** Loads the matching mentors. An empty list is stored too: it means that no mentor is available. */
export const postMentorunaviable = remoteAction("POST_MATCH", {
  call,
  payload: "matchingMentorPayload",
  accept: withRecord,
});

/** Loads one mentor without replacing the stored list. */
const getMentor = remoteAction("POST_MATCH", { call });

/** The server may receive the quiz answers later than the app asks for mentors. */
export const wordsIfTooEarly = (reason: unknown) =>
  titleGiven(reason)?.includes("Mentee response not found")
    ? Strings.MENTEE_TYPEFORM.Mentee_Response_Not_Found
    : undefined;

const noMentors: ProposedMentor[] = [];
const mentorsOf = (document: ProposedMentorsDocument | null | undefined) =>
  document?.data?.attributes?.potential_matching_users ?? noMentors;

/** Null until the list has been loaded. */
export const proposals = ({ typeformMenteeDataReducer: { matchingMentorPayload } }: RootState) =>
  matchingMentorPayload?.data ? mentorsOf(matchingMentorPayload) : null;

/** Rebuilds the request that the stored list came from. */
function heldRequest({ typeformMenteeDataReducer }: RootState, mentorId?: string) {
  const asked = typeformMenteeDataReducer.matchingMentorPayload?.data?.attributes;
  return asked?.respondent_id ? requestFor(asked.respondent_id, asked.project_id, mentorId) : undefined;
}

/**
 * Reloads the list after the user has looked at one mentor, and tells them if that mentor is no longer available.
 * `isGone`: this is known already.
 */
export const refreshProposals =
  (mentorId: string, { isGone = false } = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const request = heldRequest(getState());
    if (!request) return;
    const left = mentorsOf(await dispatch(postMentorunaviable(request)));
    if (left.length === 0) return sayThatMentorsWillCome();
    if (isGone || !left.some(({ mentor_id }) => String(mentor_id) === mentorId)) {
      showToast(Strings.TOAST_MESSAGES.MENTOR_UNAVAILABLE);
    }
  };

const screens: readonly (string | undefined)[] = [
  "MenteeQuestionScreen",
  "MentorDetailsScreen",
  "MentorFilterScreen",
  "MentorFilterDetailsScreen",
  // Nothing is open yet.
  undefined,
] satisfies (RouteName | undefined)[];

/** A link or notification has led away from the choice of a mentor, perhaps to something that is being written. */
export const hasGoneOn = () => !screens.includes(navigationRef.currentRoute()?.name);

/** Goes back to the list because a mentor is no longer available. */
export const returnToProposals =
  (goneMentorId: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (!hasGoneOn()) {
      dispatch(chosseYourMentorData(false));
      navigationRef.navigate("MenteeQuestionScreen");
    }
    await dispatch(refreshProposals(goneMentorId, { isGone: true }));
  };

/** Loads one mentor's full profile. Undefined if the mentor is no longer available, which the user is told. */
export const postMentorFile =
  (mentorId: string): Thunk<Promise<ProposedMentor | undefined>> =>
  async (dispatch, getState) => {
    const request = heldRequest(getState(), mentorId);
    if (!request) throw new Abandoned("Nobody knows to whose answers this mentor fits");
    const [mentor] = mentorsOf(await dispatch(getMentor(request)));
    if (!mentor) await dispatch(returnToProposals(mentorId));
    return mentor;
  };
