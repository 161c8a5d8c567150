import { isOnline } from "../../core/connectivity";
import { Endpoints } from "../../core/Endpoints";
import {
  Abandoned,
  ApiClient,
  errorEntries,
  isNoReply,
  type RequestBody,
  requestBody,
} from "../../core/http";
import { errorHandler, showToast, tellFailure } from "../../core/messages";
import { resetStackAndNavigate } from "../../core/navigation";
import { getUserDetails, goHome, membership, updateState } from "../../core/project";
import { remoteAction } from "../../core/remote";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import {
  channelsUser,
  displayChannelItems,
  getChannels,
  getChannelsName,
  goToConversation,
} from "../../messaging/data";
import type { MatchDocument } from "../records";
import { proposals, returnToProposals } from "./proposals";

/** Makes the match; the mentee and the mentor have a conversation from then on. */
export const postMatch = remoteAction("PROJECT_MATCH", {
  call: (body: RequestBody) => ApiClient.httpPost<MatchDocument>(Endpoints.PROJECT_MATCHES, body),
  payload: "matchingPayload",
});

/** Leads to the new mentor, as far as the phone can learn of the conversation. */
const meetMentor =
  (channelId: number | undefined): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(updateState({ state: "matched" }));
    await Promise.allSettled([dispatch(getUserDetails()), dispatch(getChannels()), dispatch(channelsUser())]);
    const items = (await dispatch(displayChannelItems(getChannelsName(getState())))) ?? [];
    const conversation = items.find((item) =>
      channelId === undefined ? item.channelType === "mentoring" : item.channelId === channelId,
    );
    if (conversation) await dispatch(goToConversation(conversation.channelId));
    else dispatch(goHome());
    showToast(Strings.TOAST_MESSAGES.MENTEE_MATCHED_SUCCESSFULLY, { long: true });
  };

/** Somebody else was faster. */
const isTaken = (reason: unknown) => {
  const errors = errorEntries(reason);
  return errors.length <= 3 && errors.at(-1)?.title === "Mentor is currently unavailable";
};

const explain =
  (reason: unknown, mentorId: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (reason instanceof Abandoned) return;
    if (isTaken(reason)) {
      if (proposals(getState())) return dispatch(returnToProposals(mentorId));
      showToast(Strings.TOAST_MESSAGES.MENTOR_UNAVAILABLE);
      return resetStackAndNavigate("DrawerNavigator");
    }
    // The match may stand although its answer was lost.
    await dispatch(getUserDetails()).catch(() => undefined);
    if (membership(getState())?.attributes?.state === "matched") return dispatch(meetMentor(undefined));
    if (isNoReply(reason)) {
      dispatch(tellFailure(reason));
      return;
    }
    dispatch(tellFailure(reason));
    resetStackAndNavigate("DrawerNavigator");
  };

/** Makes this mentor the mentee's own and opens their conversation. Whatever comes in between is told. */
export const projectMatch =
  (mentorId: string | number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id: mentee_id, attributes } = membership(getState()) ?? {};
    if (!isOnline(getState()) || !mentee_id) {
      dispatch(errorHandler(Strings.NETWORK_ERROR));
      return;
    }
    const choice = { mentor_id: mentorId, mentee_id, project_id: attributes?.project_id };
    try {
      const match = await dispatch(postMatch(requestBody("project_matches", choice)));
      await dispatch(meetMentor(match?.data?.attributes?.channel_id));
    } catch (reason) {
      await dispatch(explain(reason, String(mentorId)));
    }
  };
