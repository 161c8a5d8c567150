import { logEventForAnalytics } from "../../core/analytics";
import type { StoredFile } from "../../core/attachments";
import { isOnline } from "../../core/connectivity";
import { saveAtOnce } from "../../core/persistence";
import { membership, userId } from "../../core/project";
import type { Thunk } from "../../core/state";
import { currentChannel, type Delivery } from "../messages/channelMessage";
import type { PageKind } from "../messages/merge";
import { nextSequence, outbox, takenTexts, textsHandedOver, textWritten } from "../outbox/outbox";
import { newText, type UnconfirmedText } from "../outbox/outboxMessage";
import type { ChannelItem, ChatMessage } from "../records";
import { ChatTopic, type PageOutcome, pageSize } from "../socket/ChatTopic";
import { CANNOT_CONNECT, projectSocket, socketConnect, socketReconnect } from "../socket/connection";
import { canGo, sendOutbox, setStranded, setUnderway } from "./delivery";

interface Conversation {
  topic?: ChatTopic;
  /** Texts that went over this connection and whose copies are on their way. */
  pushed: UnconfirmedText[];
  older?: Promise<PageOutcome>;
}

// The one conversation that the user has open. Messages are pushed into this one and no other.
let joined: Conversation | undefined;

/** The conversation, when something can be pushed into this channel now. */
const reachable = (channelId: number) =>
  joined?.topic?.channelId === channelId && joined.topic.isJoined ? joined : undefined;

const loadPage =
  (topic: ChatTopic, page: number, kind: PageKind): Thunk<Promise<PageOutcome>> =>
  (dispatch, getState) => {
    const { channelId } = topic;
    const asked = takenTexts(getState()).flatMap((text) => (text.channel_id === channelId ? [text.key] : []));
    return topic.askPage(page, (messages) =>
      dispatch({ type: "MESSAGES_PAGE", channelId, messages, kind, asked } satisfies Delivery),
    );
  };

const mostPagesToRenew = 10;

/** What came while the connection was lost, and what happened meanwhile to the messages that the user sees. */
const loadMissed =
  (topic: ChatTopic): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    let outcome = await dispatch(loadPage(topic, 0, "missed"));
    const held = getState().channelMessage.channels?.[topic.channelId]?.messages.length ?? 0;
    for (let page = 1; page < Math.min(held / pageSize, mostPagesToRenew) && outcome === "loaded"; page++)
      outcome = await dispatch(loadPage(topic, page, "older"));
  };

/** Leaves the joined channel; whatever it still has to say is heard. */
export const socketLeaveChannel = (): Thunk<Promise<void>> => async (dispatch) => {
  const left = joined;
  joined = undefined;
  await left?.topic?.leave();
  if (left && strand(left)) await dispatch(sendTexts());
};

/** From now on somebody has to ask the server whether it got these texts. */
function strand({ pushed }: Conversation): boolean {
  const stranded = pushed.splice(0);
  for (const text of stranded) setStranded(text);
  return stranded.length > 0;
}

/**
 * Joins a channel in place of the one joined before and loads its newest page; from then on its messages come
 * live, also after lost connections. Rejects with a text for the user when there is no connection at first.
 */
export const joinChannel =
  (channel: ChannelItem): Thunk<Promise<PageOutcome>> =>
  async (dispatch, getState) => {
    dispatch(socketLeaveChannel());
    const conversation: Conversation = { pushed: [] };
    joined = conversation;
    const projectId = membership(getState())?.attributes?.project_id;
    if (projectId === undefined) throw CANNOT_CONNECT;

    const connecting = dispatch(socketConnect(projectId));
    connecting.catch(() => undefined);
    const socket = await dispatch(projectSocket(projectId));
    // Another channel was opened, or none any more.
    if (joined !== conversation) return "unanswered";

    const firstPage = new Promise<PageOutcome>((resolve) => {
      let isFirst = true;
      const topic: ChatTopic = new ChatTopic(socket, channel, {
        joined() {
          if (isFirst) dispatch(loadPage(topic, 0, "newest")).then(resolve);
          else dispatch(loadMissed(topic));
          isFirst = false;
          dispatch(sendTexts());
        },
        lost() {
          strand(conversation);
          resolve("unanswered");
        },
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
  };

/** The next older page of the open channel. The promise always ends, and the page can be asked for again. */
export const loadOlderMessages = (): Thunk<Promise<PageOutcome>> => async (dispatch, getState) => {
  const channel = currentChannel(getState());
  const conversation = channel && reachable(channel.channelId);
  if (!channel || !conversation?.topic) return "unanswered";
  if (channel.messages.length === 0 || channel.messages.at(-1)?.last_page) return "empty";
  // Reckoned from what is held: live messages have shifted the server's pages, lost connections cut the list.
  const page = Math.floor(channel.messages.length / pageSize);
  conversation.older ??= dispatch(loadPage(conversation.topic, page, "older")).finally(() => {
    conversation.older = undefined;
  });
  return conversation.older;
};

/** What was kept on the phone before must not go out again, should the app end in this moment. */
const push =
  (conversation: Conversation, text: UnconfirmedText, { wasKept = false } = {}): Thunk =>
  async (dispatch) => {
    dispatch(textsHandedOver([text]));
    setUnderway(text);
    conversation.pushed.push(text);
    if (wasKept) await saveAtOnce();
    const { body, project_id, attachment = "" } = text;
    const isHeard = await conversation.topic?.push("shout", { body: body || " ", project_id, attachment });
    // The connection is dead, and nobody has noticed yet.
    if (!isHeard && conversation.pushed.includes(text)) socketReconnect();
  };

/** Files can't be posted with the outbox: what waits goes out while its channel is joined. */
const pushFiles = (): Thunk => (dispatch, getState) => {
  const texts = outbox(getState());
  for (const text of texts.filter((each) => each.attachment && canGo(each, texts))) {
    const conversation = reachable(text.channel_id);
    if (conversation) dispatch(push(conversation, text, { wasKept: true }));
  }
};

/** Sends whatever waits, and shows it in the open channel as the server has stored it. */
export const sendTexts = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(pushFiles());
  await dispatch(sendOutbox(sendTexts));
  dispatch(pushFiles());
  const { topic } = joined ?? {};
  const isMissed = () =>
    topic?.isJoined && takenTexts(getState()).some(({ channel_id }) => channel_id === topic.channelId);
  for (let page = 0; topic && isMissed() && page < mostPagesToRenew; page++)
    await dispatch(loadPage(topic, page, page === 0 ? "missed" : "older"));
};

/**
 * Writes into the open channel. The message shows at once, and goes out as soon as there is a way. False when
 * it can't be taken: a file needs a connection.
 */
export const sendMessage =
  ({ text, file }: { text: string; file?: StoredFile }): Thunk<boolean> =>
  (dispatch, getState) => {
    const state = getState();
    const channel = currentChannel(state);
    const projectId = membership(state)?.attributes?.project_id;
    const body = text.trim();
    if (!channel || projectId === undefined || !(body || file) || (file && !isOnline(state))) return false;

    const written = newText({
      channel,
      body,
      userId: Number(userId(state)),
      projectId: Number(projectId),
      sequence: nextSequence(state),
      file,
    });
    dispatch(textWritten(written));
    logEventForAnalytics("message_send");
    const conversation = reachable(channel.channelId);
    if (conversation && canGo(written, outbox(getState()))) dispatch(push(conversation, written));
    else dispatch(sendTexts());
    return true;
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
