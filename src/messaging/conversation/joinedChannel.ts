import { logEventForAnalytics } from "../../core/analytics";
import { isOnline } from "../../core/connectivity";
import { membership, userId } from "../../core/project";
import type { Thunk } from "../../core/state";
import { meetAuthors } from "../channels/members";
import type { Delivery } from "../messages/channelMessage";
import type { ChannelItem, ChatMessage } from "../records";
import { ChatTopic, type PageOutcome } from "../socket/ChatTopic";
import { CANNOT_CONNECT, projectSocket, socketConnect } from "../socket/connection";
import { loadNewest } from "./history";
import { type Conversation, joinedConversation, reachable, replaceJoined } from "./joined";
import { sendTexts, strand } from "./sendMessage";

/** Leaves the joined channel; whatever it still has to say is heard. */
export const socketLeaveChannel = (): Thunk<Promise<void>> => async (dispatch) => {
  const left = replaceJoined(undefined);
  await left?.topic?.leave();
  if (left && strand(left)) await dispatch(sendTexts());
};

// Time enough to find out that a connection is dead, and to load the page over a new one.
const longestWait = 15_000;

/**
 * Joins a channel in place of the one joined before and loads its newest page; from then on its messages come
 * live, also after lost connections. Rejects with a text for the user when there is no connection at first.
 */
export const joinChannel =
  (channel: ChannelItem): Thunk<Promise<PageOutcome>> =>
  async (dispatch, getState) => {
    dispatch(socketLeaveChannel());
    const conversation: Conversation = { pushed: new Set() };
    replaceJoined(conversation);
    const projectId = membership(getState())?.attributes?.project_id;
    if (projectId === undefined) throw CANNOT_CONNECT;

    const connecting = dispatch(socketConnect(projectId));
    connecting.catch(() => undefined);
    const socket = await dispatch(projectSocket(projectId));
    // Another channel was opened, or none any more.
    if (joinedConversation() !== conversation) return "unanswered";

    const firstPage = new Promise<PageOutcome>((resolve) => {
      const topic: ChatTopic = new ChatTopic(socket, channel, {
        async joined() {
          const outcome = await dispatch(loadNewest(conversation, topic));
          if (outcome !== "unanswered") resolve(outcome);
          dispatch(sendTexts());
        },
        // A lost connection comes back by itself, as a rule at once.
        lost: () => strand(conversation) && dispatch(sendTexts()),
        refused: () => resolve("unanswered"),
        message: (message) => dispatch(receive(message)),
        moderated: (message) =>
          dispatch({
            type: "MODERATED_MESSAGE",
            channelId: channel.channelId,
            message,
            userId: userId(getState()),
          } satisfies Delivery),
      });
      conversation.topic = topic;
      setTimeout(() => resolve("unanswered"), longestWait);
    });
    try {
      await connecting;
    } catch (reason) {
      // Offline, nobody is surprised; the channel is joined as soon as there is a way.
      if (isOnline(getState())) throw reason;
      return "unanswered";
    }
    return firstPage;
  };

const receive =
  (message: ChatMessage): Thunk =>
  (dispatch, getState) => {
    if (String(message.user_id) !== userId(getState())) logEventForAnalytics("message_received");
    dispatch({ type: "LIVE_MESSAGE", channelId: message.channel_id, message } satisfies Delivery);
    dispatch(meetAuthors([message]));
  };

/** Reports a message of the joined channel. False when the report didn't reach the server: say so. */
export const reportMessage =
  ({ id, user_id, channel_id }: ChatMessage, reason: string): Thunk<Promise<boolean>> =>
  async (_, getState) => {
    const project_id = membership(getState())?.attributes?.project_id;
    const topic = reachable(channel_id)?.topic;
    const report = { project_id, message_id: id, user_id, reason: reason.trim().slice(0, 2000) };
    return topic ? topic.push("add_to_moderation", report) : false;
  };
