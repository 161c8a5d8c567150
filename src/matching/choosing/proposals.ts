import { ENUM_CONSTANT } from "../../core/ENUM_CONSTANT";
import { Endpoints } from "../../core/Endpoints";
import { Abandoned, ApiClient, type RequestBody, requestBody, titleGiven, withRecord } from "../../core/http";
import { chosseYourMentorData } from "../../core/menteeMentor";
import { showToast } from "../../core/messages";
import { navigationRef } from "../../core/navigation";
import { remoteAction } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import type { ProposedMentor, ProposedMentorsDocument } from "../records";
import { sayThatMentorsWillCome } from "../topUp";

/** Asks who fits the answers that a mentee gave in the quiz. */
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
  ApiClient.httpPost<ProposedMentorsDocument>(Endpoints.MATCHING_USERS, request);

/** The mentors who fit a mentee. An empty list is held as well: nobody is free. */
export const postMentorunaviable = remoteAction("POST_MATCH", {
  call,
  payload: "matchingMentorPayload",
  accept: withRecord,
});

/** One of them as he is now. The held list stays whole. */
const getMentor = remoteAction("POST_MATCH", { call });

/** Why there are no mentors yet, if it is this: the answers to the quiz may need a while to arrive. */
export const wordsIfTooEarly = (reason: unknown) =>
  titleGiven(reason)?.includes("Mentee response not found")
    ? Strings.MENTEE_TYPEFORM.Mentee_Response_Not_Found
    : undefined;

const noMentors: ProposedMentor[] = [];
const mentorsOf = (document: ProposedMentorsDocument | null | undefined) =>
  document?.data?.attributes?.potential_matching_users ?? noMentors;

/** The proposed mentors, and null before any answer. */
export const proposals = ({ typeformMenteeDataReducer: { matchingMentorPayload } }: RootState) =>
  matchingMentorPayload?.data ? mentorsOf(matchingMentorPayload) : null;

/** What the held list was the answer to. */
function heldRequest({ typeformMenteeDataReducer }: RootState, mentorId?: string) {
  const asked = typeformMenteeDataReducer.matchingMentorPayload?.data?.attributes;
  return asked?.respondent_id ? requestFor(asked.respondent_id, asked.project_id, mentorId) : undefined;
}

/**
 * Loads the list anew after a look at one mentor, and says so when that one has gone meanwhile; `isGone` when that
 * is known already.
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

/** Back to the list, from which a mentor has gone. */
export const returnToProposals =
  (goneMentorId: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(chosseYourMentorData(false));
    navigationRef.navigate("MenteeQuestionScreen");
    await dispatch(refreshProposals(goneMentorId, { isGone: true }));
  };

/** One proposed mentor with everything about him; nothing when he has gone, which the user is told. */
export const postMentorFile =
  (mentorId: string): Thunk<Promise<ProposedMentor | undefined>> =>
  async (dispatch, getState) => {
    const request = heldRequest(getState(), mentorId);
    if (!request) throw new Abandoned("Nobody knows to whose answers this mentor fits");
    const [mentor] = mentorsOf(await dispatch(getMentor(request)));
    if (!mentor) await dispatch(returnToProposals(mentorId));
    return mentor;
  };
