import { isOnline } from "../../core/connectivity";
import { Endpoints } from "../../core/Endpoints";
import { ApiClient, isFailure, requestBody } from "../../core/http";
import { type RemoteState, remoteAction, remoteReducer, type Slice, type Tools } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { withoutCopies } from "../outbox/copies";
import { outbox, textsHandedOver, textsNotTaken, textsTaken } from "../outbox/outbox";
import { outboxGroups, type UnconfirmedText } from "../outbox/outboxMessage";
import { newestMessages } from "../socket/newestMessages";

const postOfflineMessage = remoteAction("OFFLINE_MESSAGE", {
  call: (texts: readonly UnconfirmedText[]) =>
    ApiClient.httpPost<unknown>(
      Endpoints.OFFLINE_MESSAGE,
      requestBody("offine_messages", { project_id: texts[0]?.project_id, messages: outboxGroups(texts) }),
    ),
  payload: "offlineMessagePayload",
});
export const postOfflineMessageReducer: Slice<RemoteState<"offlineMessagePayload", unknown>> =
  remoteReducer(postOfflineMessage);

// Texts that the server won't take: tried again when the phone comes back online.
const refused = new Set<string>();
// On their way this very moment: nobody else may send them or ask after them.
const underway = new Set<string>();
export const setUnderway = ({ key }: UnconfirmedText) => underway.add(key);
export const setStranded = ({ key }: UnconfirmedText) => underway.delete(key);

/** Handed to the server, which hasn't said whether it got them. */
const isInDoubt = ({ key, after }: UnconfirmedText) => after !== undefined && !underway.has(key);
const isWaiting = ({ key, after, attachment }: UnconfirmedText) =>
  after === undefined && !attachment && !underway.has(key) && !refused.has(key);

const keysOf = (texts: readonly UnconfirmedText[]) => texts.map(({ key }) => key);

/** The highest id that the app knows of. Whatever the server stores from now on gets a higher one. */
export const newestKnownId = ({ channelMessage }: RootState) =>
  Math.max(0, ...Object.values(channelMessage.channels ?? {}).map(({ messages }) => messages[0]?.id ?? 0));

function groupsBy(member: "project_id" | "channel_id", texts: readonly UnconfirmedText[]) {
  const ids = new Set(texts.map((text) => text[member]));
  return [...ids].map((id) => texts.filter((text) => text[member] === id));
}

/** The server itself said no, so it has stored nothing. */
const isRefusal = (reason: unknown) =>
  isFailure(reason) && reason.status !== undefined && reason.status >= 400 && reason.status < 500;

async function post(texts: readonly UnconfirmedText[], tools: Tools): Promise<void> {
  const { dispatch, getState } = tools;
  const keys = keysOf(texts);
  dispatch(textsHandedOver(keys, newestKnownId(getState())));
  texts.forEach(setUnderway);
  try {
    await dispatch(postOfflineMessage(texts));
    dispatch(textsTaken(keys));
  } catch (reason) {
    if (!isRefusal(reason)) return;
    dispatch(textsNotTaken(keys));
    // One channel that the user may not write in any more must not hold up the others.
    const channels = groupsBy("channel_id", texts);
    if (channels.length > 1) for (const channel of channels) await post(channel, tools);
    else for (const key of keys) refused.add(key);
  } finally {
    texts.forEach(setStranded);
  }
}

/** Finds out what became of texts whose connection broke. */
async function ask(texts: readonly UnconfirmedText[], { dispatch }: Tools) {
  const [first] = texts;
  if (!first) return;
  texts.forEach(setUnderway);
  try {
    const channel = { ...first, channelId: first.channel_id, projectId: first.project_id };
    const backTo = Math.min(...texts.map(({ after = 0 }) => after));
    const missing = withoutCopies(texts, await newestMessages(channel, backTo));
    const isMissing = ({ key }: UnconfirmedText) => missing.some((text) => text.key === key);
    dispatch(textsNotTaken(keysOf(texts.filter(isMissing))));
    dispatch(textsTaken(keysOf(texts.filter((text) => !isMissing(text)))));
  } catch {
    // Still in doubt; the next round asks again.
  } finally {
    texts.forEach(setStranded);
  }
}

async function send(tools: Tools) {
  const texts = outbox(tools.getState());
  await Promise.all([
    ...groupsBy("project_id", texts.filter(isWaiting)).map((project) => post(project, tools)),
    ...groupsBy("channel_id", texts.filter(isInDoubt)).map((channel) => ask(channel, tools)),
  ]);
}

const longestPause = 30_000;
let nextTry: ReturnType<typeof setTimeout> | undefined;
let tries = 0;

/**
 * Posts what waits, one request for each project, and asks the server after whatever it may have. While the
 * phone is online, what is left is tried `again` by itself.
 */
export const sendOutbox =
  (again: () => Thunk<unknown>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    clearTimeout(nextTry);
    if (!isOnline(getState())) return;
    await send({ dispatch, getState });
    // What was in doubt may turn out to be waiting still.
    await send({ dispatch, getState });
    clearTimeout(nextTry);
    const isLeft = outbox(getState()).some((text) => isWaiting(text) || isInDoubt(text));
    if (isLeft) nextTry = setTimeout(() => dispatch(again()), Math.min(longestPause, 300 * 4 ** tries++));
    else tries = 0;
  };

/** The phone has come back online: what was refused deserves another try. */
export const forgiveRefusals = () => refused.clear();
