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

/** Leaves the channel, then sends the texts whose copies didn't arrive before the end. */
export const socketLeaveChannel = (): Thunk<Promise<void>> => async (dispatch) => {
  const left = replaceJoined(undefined);
  await left?.topic?.leave();
  if (left && strand(left)) await dispatch(sendTexts());
};

// Long enough to detect a dead connection and load the page over a new one.
const longestWait = 15_000;

/**
 * Joins a channel in place of the current one and loads its newest page. Later messages arrive live, also after a
 * reconnect. Rejects with a text for the user if the first connection fails.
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
    // Another channel was opened meanwhile, or the chat was closed.
    if (joinedConversation() !== conversation) return "unanswered";

    const firstPage = new Promise<PageOutcome>((resolve) => {
      const topic: ChatTopic = new ChatTopic(socket, channel, {
        async joined() {
          const outcome = await dispatch(loadNewest(conversation, topic));
          if (outcome !== "unanswered") resolve(outcome);
          dispatch(sendTexts());
        },
        // The socket reconnects by itself. Texts without a copy are in doubt until then.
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
      // No error while offline: the channel is joined once the phone is online.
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

/** Reports a message to moderation. Resolves to false when the server didn't receive the report. */
export const reportMessage =
  ({ id, user_id, channel_id }: ChatMessage, reason: string): Thunk<Promise<boolean>> =>
  async (_, getState) => {
    const project_id = membership(getState())?.attributes?.project_id;
    const topic = reachable(channel_id)?.topic;
    const report = { project_id, message_id: id, user_id, reason: reason.trim().slice(0, 2000) };
    return topic ? topic.push("add_to_moderation", report) : false;
  };
