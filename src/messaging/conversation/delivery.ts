import { isOnline } from "../../core/connectivity";
import { Endpoints } from "../../core/Endpoints";
import { ApiClient, isFailure, requestBody } from "../../core/http";
import { saveAtOnce } from "../../core/persistence";
import { type RemoteState, remoteAction, remoteReducer, type Slice, type Tools } from "../../core/remote";
import type { Thunk } from "../../core/state";
import {
  outbox,
  takenTexts,
  textsHandedOver,
  textsNotTaken,
  textsSearched,
  textsTaken,
} from "../outbox/outbox";
import { outboxGroups, type UnconfirmedText } from "../outbox/outboxMessage";
import { newestMessages } from "../socket/newestMessages";

const postOfflineMessage = remoteAction("OFFLINE_MESSAGE", {
  call: (texts: Texts) =>
    ApiClient.httpPost<unknown>(
      Endpoints.OFFLINE_MESSAGE,
      requestBody("offine_messages", { project_id: texts[0]?.project_id, messages: outboxGroups(texts) }),
    ),
  payload: "offlineMessagePayload",
  // The texts are sent whatever project the user looks at by then.
  outlivesStay: true,
});
export const postOfflineMessageReducer: Slice<RemoteState<"offlineMessagePayload", unknown>> =
  remoteReducer(postOfflineMessage);

// Texts that the server won't take: tried again when the phone comes back online.
const refused = new Set<string>();
// On their way to the server this very moment.
const underway = new Set<string>();
// The server is being asked after them.
const asked = new Set<string>();
export const setUnderway = ({ key }: UnconfirmedText) => void underway.add(key);
export const setStranded = ({ key }: UnconfirmedText) => void underway.delete(key);

type Texts = readonly UnconfirmedText[];
/** Their copies can't be told apart. */
const isEqual = (one: UnconfirmedText, other: UnconfirmedText) =>
  one !== other && one.channel_id === other.channel_id && one.body === other.body;

/** Handed to the server, which hasn't said whether it got it. */
const isInDoubt = ({ key, after }: UnconfirmedText) => after !== undefined && !underway.has(key);
const isWaiting = ({ key, after }: UnconfirmedText) => after === undefined && !refused.has(key);

/** Whether the text can go now: while an equal one is in doubt, its copy would be taken for the other's. */
export const canGo = (text: UnconfirmedText, texts: Texts) =>
  isWaiting(text) && !texts.some((other) => isEqual(text, other) && isInDoubt(other));
const canBeAskedAfter = (text: UnconfirmedText, texts: Texts) =>
  isInDoubt(text) &&
  !asked.has(text.key) &&
  !texts.some((other) => isEqual(text, other) && underway.has(other.key));

function groupsBy(member: "project_id" | "channel_id", texts: Texts) {
  const ids = new Set(texts.map((text) => text[member]));
  return [...ids].map((id) => texts.filter((text) => text[member] === id));
}

/** The server itself said no, so it has stored nothing. */
const isRefusal = (reason: unknown) =>
  isFailure(reason) && reason.status !== undefined && reason.status >= 400 && reason.status < 500;

async function post(texts: Texts, tools: Tools): Promise<void> {
  const { dispatch } = tools;
  dispatch(textsHandedOver(texts));
  texts.forEach(setUnderway);
  try {
    // Should the app end now, it must know afterwards that the server may have them.
    await saveAtOnce();
    await dispatch(postOfflineMessage(texts));
    dispatch(textsTaken(texts));
  } catch (reason) {
    if (!isRefusal(reason)) return;
    dispatch(textsNotTaken(texts));
    // One channel that the user may not write in any more must not hold up the others.
    const channels = groupsBy("channel_id", texts);
    if (channels.length > 1) for (const channel of channels) await post(channel, tools);
    else for (const { key } of texts) refused.add(key);
  } finally {
    texts.forEach(setStranded);
  }
}

/** Finds out what became of texts whose connection broke. */
async function ask(texts: Texts, { dispatch, getState }: Tools) {
  const [first] = texts;
  if (!first) return;
  for (const { key } of texts) asked.add(key);
  try {
    const channel = { ...first, channelId: first.channel_id, projectId: first.project_id };
    // An equal text whose copy hasn't been seen either could take the place of one of these.
    const unseen = [...takenTexts(getState()), ...outbox(getState())].filter(
      ({ channel_id, after, copy }) =>
        channel_id === first.channel_id && after !== undefined && copy === undefined,
    );
    const backTo = Math.min(...unseen.map(({ after = 0 }) => after));
    dispatch(textsSearched(texts, await newestMessages(channel, backTo)));
  } catch {
    // Still in doubt; the next round asks again.
  } finally {
    for (const { key } of texts) asked.delete(key);
  }
}

async function send(tools: Tools) {
  const texts = outbox(tools.getState());
  // Files go another way.
  const ready = texts.filter((text) => !text.attachment && canGo(text, texts));
  const doubtful = texts.filter((text) => canBeAskedAfter(text, texts));
  await Promise.all([
    ...groupsBy("project_id", ready).map((project) => post(project, tools)),
    ...groupsBy("channel_id", doubtful).map((channel) => ask(channel, tools)),
  ]);
}

const longestPause = 10_000;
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
    const isLeft = outbox(getState()).some(
      (text) => (isWaiting(text) && !text.attachment) || isInDoubt(text),
    );
    if (isLeft) nextTry = setTimeout(() => dispatch(again()), Math.min(longestPause, 300 * 2 ** tries++));
    else tries = 0;
  };

/** The phone has come back online: whatever failed or was refused deserves another try at once. */
export function forgetFailures() {
  refused.clear();
  tries = 0;
}
