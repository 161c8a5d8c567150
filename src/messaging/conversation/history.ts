import type { Thunk } from "../../core/state";
import { currentChannel, type Delivery } from "../messages/channelMessage";
import type { PageKind } from "../messages/merge";
import { takenTexts } from "../outbox/outbox";
import { type ChatTopic, type PageOutcome, pageSize } from "../socket/ChatTopic";
import { type Conversation, joinedConversation, reachable } from "./joined";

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
  (topic: ChatTopic): Thunk<Promise<PageOutcome>> =>
  async (dispatch, getState) => {
    const newest = await dispatch(loadPage(topic, 0, "missed"));
    const held = getState().channelMessage.channels?.[topic.channelId]?.messages.length ?? 0;
    let outcome = newest;
    for (let page = 1; page < Math.min(held / pageSize, mostPagesToRenew) && outcome === "loaded"; page++)
      outcome = await dispatch(loadPage(topic, page, "older"));
    return newest;
  };

/** Brings the joined channel up to date, at first and after each lost connection. */
export const loadNewest =
  (conversation: Conversation, topic: ChatTopic): Thunk<Promise<PageOutcome>> =>
  (dispatch) => {
    const isFirst = !conversation.newest;
    conversation.newest = dispatch(isFirst ? loadPage(topic, 0, "newest") : loadMissed(topic));
    return conversation.newest;
  };

/** The next older page of the open channel. The promise always ends, and the page can be asked for again. */
export const loadOlderMessages = (): Thunk<Promise<PageOutcome>> => async (dispatch, getState) => {
  const open = currentChannel(getState());
  const conversation = open && reachable(open.channelId);
  if (!conversation?.topic) return "unanswered";
  conversation.older ??= dispatch(loadOlder(conversation, conversation.topic)).finally(() => {
    conversation.older = undefined;
  });
  return conversation.older;
};

const loadOlder =
  (conversation: Conversation, topic: ChatTopic): Thunk<Promise<PageOutcome>> =>
  async (dispatch, getState) => {
    // Pages are counted from the newest message: unless that is known, the next one could leave a gap.
    let newest = await conversation.newest;
    if (newest === "unanswered") newest = await dispatch(loadNewest(conversation, topic));
    if (newest === "unanswered") return newest;
    const messages = getState().channelMessage.channels?.[topic.channelId]?.messages ?? [];
    if (messages.length === 0 || messages.at(-1)?.last_page) return "empty";
    return dispatch(loadPage(topic, Math.floor(messages.length / pageSize), "older"));
  };

/** Shows the user's texts that the server has taken in the place where it has stored them. */
export const showTakenTexts = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { topic } = joinedConversation() ?? {};
  const isMissed = () =>
    topic?.isJoined && takenTexts(getState()).some(({ channel_id }) => channel_id === topic.channelId);
  for (let page = 0; topic && isMissed() && page < mostPagesToRenew; page++)
    await dispatch(loadPage(topic, page, page === 0 ? "missed" : "older"));
};
