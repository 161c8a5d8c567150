import { isOnline } from "../../core/connectivity";
import { Endpoints } from "../../core/Endpoints";
import {
  Abandoned,
  ApiClient,
  errorEntries,
  isNoReply,
  mayHaveArrived,
  type RequestBody,
  requestBody,
} from "../../core/http";
import { errorHandler, showToast, tellFailure } from "../../core/messages";
import { resetStackAndNavigate } from "../../core/navigation";
import { getUserDetails, goHome, membership, updateState } from "../../core/project";
import { remoteAction } from "../../core/remote";
import { briefly } from "../../core/running";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import {
  channelsUser,
  displayChannelItems,
  getChannels,
  getChannelsName,
  goToConversation,
  mentorIn,
  ownMentor,
} from "../../messaging/data";
import type { MatchDocument } from "../records";
import { hasGoneOn, proposals, returnToProposals } from "./proposals";

/** Creates the match. The server also creates the conversation of mentee and mentor. */
export const postMatch = remoteAction("PROJECT_MATCH", {
  call: (body: RequestBody) => ApiClient.httpPost<MatchDocument>(Endpoints.PROJECT_MATCHES, body),
  payload: "matchingPayload",
});

interface Chosen {
  mentor_id: string | number;
  display_name?: string;
}

/**
 * Opens the conversation with the mentee's mentor, or home if it can't be loaded. `failure`: the error of the match
 * request, if it failed. The mentee is matched all the same, but perhaps with another mentor, by staff or by an earlier
 * request.
 */
const meetMentor =
  (chosen: Chosen, channelId?: number, failure?: unknown): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { stay } = getState();
    dispatch(updateState({ state: "matched" }));
    await briefly(
      Promise.allSettled([dispatch(getUserDetails()), dispatch(getChannels()), dispatch(channelsUser())]),
    );
    const { MENTEE_MATCHED_SUCCESSFULLY, MENTOR_UNAVAILABLE } = Strings.TOAST_MESSAGES;
    if (getState().stay !== stay) {
      // Another project has been opened meanwhile: its conversations say nothing about this match.
      if (failure === undefined) showToast(MENTEE_MATCHED_SUCCESSFULLY, { long: true });
      return;
    }
    const items = (await dispatch(displayChannelItems(getChannelsName(getState())))) ?? [];
    const id = channelId ?? ownMentor(getState())?.channel_id;
    const conversation = items.find((item) => item.channelId === id);
    if (!hasGoneOn()) {
      if (conversation) await dispatch(goToConversation(conversation.channelId));
      else dispatch(goHome());
    }
    const mentor = mentorIn(getState(), conversation?.channelId)?.display_name;
    const isChosen = failure === undefined || (mentor !== undefined && mentor === chosen.display_name);
    if (isChosen) showToast(MENTEE_MATCHED_SUCCESSFULLY, { long: true });
    else if (!mayHaveArrived(failure)) dispatch(tellFailure(failure));
    // Without a name it may be either mentor: say nothing.
    else if (mentor) showToast(MENTOR_UNAVAILABLE, { long: true });
  };

/** Race: another mentee has chosen this mentor first. */
const isTaken = (reason: unknown) => {
  const errors = errorEntries(reason);
  return errors.length <= 3 && errors.at(-1)?.title === "Mentor is currently unavailable";
};

const leave = () => {
  if (!hasGoneOn()) resetStackAndNavigate("DrawerNavigator");
};

const explain =
  (reason: unknown, chosen: Chosen): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (reason instanceof Abandoned) return;
    if (isTaken(reason)) {
      if (proposals(getState())) return dispatch(returnToProposals(String(chosen.mentor_id)));
      showToast(Strings.TOAST_MESSAGES.MENTOR_UNAVAILABLE);
      return leave();
    }
    // The match may exist although the response was lost.
    const { stay } = getState();
    await dispatch(getUserDetails()).catch(() => undefined);
    if (getState().stay !== stay) return;
    if (membership(getState())?.attributes?.state === "matched") {
      return dispatch(meetMentor(chosen, undefined, reason));
    }
    dispatch(tellFailure(reason));
    if (!isNoReply(reason)) leave();
  };

/** Matches the mentee with this mentor and opens their conversation. Failures are shown to the user. */
export const projectMatch =
  (chosen: Chosen): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id: mentee_id, attributes } = membership(getState()) ?? {};
    if (!isOnline(getState()) || !mentee_id) {
      dispatch(errorHandler(Strings.NETWORK_ERROR));
      return;
    }
    const choice = { mentor_id: chosen.mentor_id, mentee_id, project_id: attributes?.project_id };
    try {
      const match = await dispatch(postMatch(requestBody("project_matches", choice)));
      await dispatch(meetMentor(chosen, match?.data?.attributes?.channel_id));
    } catch (reason) {
      await dispatch(explain(reason, chosen));
    }
  };
