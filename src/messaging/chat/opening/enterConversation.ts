/*
 * Two thunks for entering a chat: one joins the channel and turns a failure into the outcome
 * "unanswered", the other then requests the data around the messages. The second doesn't depend on
 * how the first ended.
 */
import { loadBadges } from "../../../achievements/data";
import { isOnline } from "../../../core/connectivity";
import { errorHandler } from "../../../core/messages";
import { getProjectUser, getUserDetails, isMentee, projectFlag } from "../../../core/project";
import { pause } from "../../../core/running";
import type { Thunk } from "../../../core/state";
import { chatBot, mentorProfile } from "../../../matching/data";
import { learnMembers } from "../../channels/members";
import { joinChannel } from "../../conversation/joinedChannel";
import { currentChannel } from "../../messages/channelMessage";
import type { ChannelItem } from "../../records";
import type { PageOutcome } from "../../socket/ChatTopic";

/** Joins the channel and reports errors to the user, unless offline. Never rejects. */
export const enterConversation =
  (channel: ChannelItem): Thunk<Promise<PageOutcome>> =>
  async (dispatch, getState) => {
    try {
      return await dispatch(joinChannel(channel));
    } catch (reason) {
      // Looked up after the failure, because the user may have opened another channel during the
      // wait.
      const isAwaited = currentChannel(getState())?.channelId === channel.channelId;
      if (isAwaited && isOnline(getState())) dispatch(errorHandler(String(reason)));
      return "unanswered";
    }
  };

/** Loads what surrounds the messages. Deferred and in small steps, so that old phones stay responsive. */
export const loadSurroundings =
  ({ channelType }: ChannelItem): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Taken before the pauses: the role and flag checks below use this snapshot, not what the two
    // requests bring.
    const state = getState();
    dispatch(getUserDetails());
    await pause(0);
    dispatch(getProjectUser());
    await pause(0);
    if (channelType === "mentoring" && isMentee(state)) {
      // Not awaited, so the badges don't wait for it. If the members can't be loaded, both
      // follow-up requests are skipped quietly.
      dispatch(learnMembers()).then(
        () => {
          dispatch(chatBot());
          dispatch(mentorProfile());
        },
        () => undefined,
      );
      await pause(0);
    }
    if (projectFlag("gamification_enabled")(state)) dispatch(loadBadges());
  };
