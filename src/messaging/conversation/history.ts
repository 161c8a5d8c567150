import { pause } from "../../core/running";
import type { Thunk } from "../../core/state";
import { meetAuthors } from "../channels/members";
import { currentChannel, type Delivery } from "../messages/channelMessage";
import type { PageKind } from "../messages/merge";
import { takenTexts } from "../outbox/outbox";
import type { ChatMessage } from "../records";
import { type ChatTopic, type PageOutcome, pageSize } from "../socket/ChatTopic";
import { endPause } from "../socket/connection";
import { type Conversation, joinedConversation, reachable } from "./joined";

const historyOf =
  ({ channelId }: ChatTopic): Thunk<readonly ChatMessage[]> =>
  (_, getState) =>
    getState().channelMessage.channels?.[channelId]?.messages ?? [];

/** Keys of texts that the server has confirmed. Pages requested from now on must contain the stored copies. */
const takenIn =
  ({ channelId }: ChatTopic): Thunk<string[]> =>
  (_, getState) =>
    takenTexts(getState()).flatMap((text) => (text.channel_id === channelId ? [text.key] : []));

const loadPage =
  (topic: ChatTopic, number: number, kind: PageKind, asked: string[]): Thunk<Promise<PageOutcome>> =>
  (dispatch) => {
    const { channelId } = topic;
    return topic.askPage({
      number,
      mayBeEmpty: dispatch(historyOf(topic)).length === 0,
      receive(messages) {
        dispatch({ type: "MESSAGES_PAGE", channelId, messages, kind, asked } satisfies Delivery);
        dispatch(meetAuthors(messages));
      },
    });
  };

/** Ids of the newest and the oldest message on the screen. */
let shown = { newest: 0, oldest: 0 };

export function noteShown(messages: readonly ChatMessage[]) {
  const ids = messages.map(({ id }) => id).filter((id) => id > 0);
  shown = { newest: Math.max(...ids), oldest: Math.min(...ids) };
}

const isShown = ({ id }: ChatMessage) => id <= shown.newest && id >= shown.oldest;

const mostPagesToRenew = 10;
const millisecondsBetweenRenewals = 600_000;

/**
 * After a lost connection, loads new messages and refreshes the ones on the screen, which moderation may have changed.
 * Older pages are refreshed at most every ten minutes: the app reconnects on each return from the background.
 */
const loadMissed =
  (conversation: Conversation, topic: ChatTopic): Thunk<Promise<PageOutcome>> =>
  async (dispatch) => {
    const asked = dispatch(takenIn(topic));
    const newest = await dispatch(loadPage(topic, 0, "missed", asked));
    const messages = dispatch(historyOf(topic));
    const renewsAll = Date.now() - Number(conversation.renewedAt) >= millisecondsBetweenRenewals;
    if (renewsAll) conversation.renewedAt = Date.now();
    let outcome = newest;
    for (let page = 1; page < messages.length / pageSize && outcome === "loaded"; page++) {
      const isOnScreen = messages.slice(page * pageSize, (page + 1) * pageSize).some(isShown);
      if (isOnScreen || (renewsAll && page < mostPagesToRenew))
        outcome = await dispatch(loadPage(topic, page, "older", []));
    }
    return newest;
  };

/** The first page replaces the cached history. Older pages load again when the user scrolls up. */
const loadFirst =
  (conversation: Conversation, topic: ChatTopic): Thunk<Promise<PageOutcome>> =>
  async (dispatch) => {
    const outcome = await dispatch(loadPage(topic, 0, "newest", dispatch(takenIn(topic))));
    if (outcome !== "unanswered") conversation.renewedAt = Date.now();
    return outcome;
  };

/** Loads the newest page after each join, the first one as well as those after a lost connection. */
export const loadNewest =
  (conversation: Conversation, topic: ChatTopic): Thunk<Promise<PageOutcome>> =>
  (dispatch) => {
    const load = conversation.renewedAt === undefined ? loadFirst : loadMissed;
    conversation.newest = dispatch(load(conversation, topic));
    return conversation.newest;
  };

/**
 * For a message that was announced by a notification: it is missing if the connection has died without a close event.
 */
export const loadAnnounced = (): Thunk<Promise<PageOutcome>> => async (dispatch) => {
  endPause();
  const conversation = joinedConversation();
  // Not joined yet: the newest page is loaded after the join.
  return conversation?.topic ? dispatch(loadNewest(conversation, conversation.topic)) : "unanswered";
};

const longestWait = 10_000;

/** Waits until the channel is joined. Undefined on timeout. */
async function reached(channelId: number): Promise<Conversation | undefined> {
  endPause();
  for (const end = Date.now() + longestWait; !reachable(channelId) && Date.now() < end; ) await pause(0.1);
  return reachable(channelId);
}

/** Loads the next older page of the open channel. Never rejects; call it again to retry. */
export const loadOlderMessages = (): Thunk<Promise<PageOutcome>> => async (dispatch, getState) => {
  const open = currentChannel(getState());
  const conversation = open && (reachable(open.channelId) ?? (await reached(open.channelId)));
  if (!conversation?.topic) return "unanswered";
  conversation.older ??= dispatch(loadOlder(conversation, conversation.topic)).finally(() => {
    conversation.older = undefined;
  });
  return conversation.older;
};

const loadOlder =
  (conversation: Conversation, topic: ChatTopic): Thunk<Promise<PageOutcome>> =>
  async (dispatch) => {
    // Pages are counted from the newest message: without the newest page there could be a gap.
    let newest = await conversation.newest;
    if (newest === "unanswered") newest = await dispatch(loadNewest(conversation, topic));
    if (newest === "unanswered") return newest;
    const messages = dispatch(historyOf(topic));
    if (messages.length === 0 || messages.at(-1)?.last_page) return "empty";
    return dispatch(loadPage(topic, Math.floor(messages.length / pageSize), "older", []));
  };

/** Loads pages until the stored copies of the user's confirmed texts have replaced the local ones. */
export const showTakenTexts = (): Thunk<Promise<void>> => async (dispatch) => {
  const { topic } = joinedConversation() ?? {};
  const asked = topic ? dispatch(takenIn(topic)) : [];
  const isMissed = () => topic?.isJoined && dispatch(takenIn(topic)).length > 0;
  for (let page = 0; topic && isMissed() && page < mostPagesToRenew; page++)
    await dispatch(loadPage(topic, page, page === 0 ? "missed" : "older", asked));
};
