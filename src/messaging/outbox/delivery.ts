import { Endpoints } from "../../core/Endpoints";
import { Abandoned, ApiClient, isFailure, requestBody } from "../../core/http";
import { saveAtOnce } from "../../core/persistence";
import { type RemoteState, remoteAction, remoteReducer, type Slice, type Tools } from "../../core/remote";
import { signedInUserId } from "../../core/session/signInDocument";
import type { RootState, Thunk } from "../../core/state";
import { messagesBackTo, NotAdmitted, visitChannel } from "../socket/visitChannel";
import {
  isSeen,
  outbox,
  takenTexts,
  textRefused,
  textsHandedOver,
  textsNotHeard,
  textsOutOfReach,
  textsRefusedTogether,
  textsSearched,
  textsTaken,
} from "./outbox";
import { asShout, outboxGroups, type UnconfirmedText } from "./outboxMessage";

type Texts = readonly UnconfirmedText[];

// A short timeout: all conversations wait for this request. If the answer is lost, the texts are looked up, not resent.
const secondsForPost = 15;

const postOfflineMessage = remoteAction("OFFLINE_MESSAGE", {
  call: (texts: Texts) =>
    ApiClient.httpPost<unknown>(
      Endpoints.OFFLINE_MESSAGE,
      requestBody("offine_messages", { project_id: texts[0]?.project_id, messages: outboxGroups(texts) }),
      { secondsWithoutAnswer: secondsForPost },
    ),
  payload: "offlineMessagePayload",
  // Switching projects must not abort the request.
  outlivesStay: true,
});
export const postOfflineMessageReducer: Slice<RemoteState<"offlineMessagePayload", unknown>> =
  remoteReducer(postOfflineMessage);

export const isPosting = (state: RootState) => state.postOfflineMessage.fetching;

/**
 * Keys of texts that are in progress: waiting for a copy, for the answer to a request, or for the result of a search.
 */
export const attended = new Set<string>();
const attendTo = (texts: Texts) => texts.forEach(({ key }) => void attended.add(key));
const leaveAlone = (texts: Texts) => texts.forEach(({ key }) => void attended.delete(key));

const longestDelay = 30_000;

/**
 * A text can arrive late: after an outage the phone's system still retransmits, with exponential backoff. So a text
 * that wasn't found is searched again after the same time has passed once more.
 */
function mayBeSearched({ handedOverAt = 0, missedAt }: UnconfirmedText): boolean {
  if (missedAt === undefined) return true;
  const waited = Date.now() - missedAt;
  // Negative if the clock was set back.
  return waited < 0 || waited >= Math.min(longestDelay, missedAt - handedOverAt);
}

const hasFile = ({ attachment }: UnconfirmedText) => attachment !== undefined;
const needsOwnRequest = (text: UnconfirmedText) => text.goesAlone || hasFile(text);

/** Texts that can go in one request. Files, and texts that were refused among others, go alone. */
function nextRequest(line: Texts): Texts {
  const end = line.findIndex(needsOwnRequest);
  return end < 0 ? line : line.slice(0, Math.max(end, 1));
}

function groupsBy(member: "project_id" | "channel_id", texts: Texts): Texts[] {
  const ids = new Set(texts.map((text) => text[member]));
  return [...ids].map((id) => texts.filter((text) => text[member] === id));
}

/**
 * The channel's messages back to this id. Aborts if the user has signed out or switched projects: a stale page would
 * count as the newest one, and a later message with the same words could be taken for a text's copy.
 */
async function messagesOf(text: UnconfirmedText, oldestId: number, { getState }: Tools) {
  const { stay } = getState();
  const messages = await visitChannel(conversationOf(text), messagesBackTo(oldestId));
  if (getState().stay !== stay) throw new Abandoned("The user has gone on");
  return messages;
}

/**
 * Loads the newest messages of unseen channels first, so that no old message with the same words is taken for a text's
 * copy. Rejects if they can't be loaded; the texts keep waiting.
 */
async function learnNewest(texts: Texts, tools: Tools) {
  const unseen = groupsBy("channel_id", texts).filter(
    ([text]) => text && !isSeen(tools.getState(), text.channel_id),
  );
  const visits = unseen.map(async ([text]) => {
    if (!text) return;
    try {
      const newest = await messagesOf(text, Number.POSITIVE_INFINITY, tools);
      tools.dispatch(textsSearched(text.channel_id, [], newest));
    } catch (reason) {
      // Go on: the server will refuse the text itself, too.
      if (!(reason instanceof NotAdmitted)) throw reason;
    }
  });
  await Promise.all(visits);
}

/** Sends texts. Without an answer they are in doubt and must be searched for before a retry. */
async function handOver(texts: Texts, tools: Tools, send: () => Promise<unknown>): Promise<void> {
  attendTo(texts);
  try {
    await learnNewest(texts, tools);
    tools.dispatch(textsHandedOver(texts));
    // Save first: if the app ends now, the texts must be in doubt after a restart, not sent again.
    await saveAtOnce();
    await send();
  } catch {
    // The texts are in doubt. The next step searches for them.
  } finally {
    leaveAlone(texts);
  }
}

const isRefusal = (reason: unknown) =>
  isFailure(reason) &&
  reason.status !== undefined &&
  reason.status >= 400 &&
  reason.status < 500 &&
  // Expired session, timeout, too early, rate limit: a retry may succeed.
  ![401, 408, 425, 429].includes(reason.status);

const post = (texts: Texts, tools: Tools) =>
  handOver(texts, tools, async () => {
    try {
      await tools.dispatch(postOfflineMessage(texts));
      tools.dispatch(textsTaken(texts));
    } catch (reason) {
      if (isFailure(reason) && reason.status === 401) tools.dispatch(textsNotHeard(texts));
      if (isRefusal(reason)) tools.dispatch((texts.length > 1 ? textsRefusedTogether : textRefused)(texts));
    }
  });

const conversationOf = (text: UnconfirmedText) => ({
  ...text,
  channelId: text.channel_id,
  projectId: text.project_id,
});

/** The outbox request can't carry files. They are pushed over a live connection of their own. */
const bringFile = (text: UnconfirmedText, tools: Tools) =>
  handOver([text], tools, () =>
    visitChannel(conversationOf(text), (topic) => topic.push("shout", asShout(text))),
  );

/** Searches the channel's history for texts in doubt. All belong to one channel. */
async function search(texts: Texts, tools: Tools) {
  const { dispatch, getState } = tools;
  const [first] = texts;
  if (!first) return;
  attendTo(texts);
  try {
    // Include all texts without a copy: with equal texts, a copy could otherwise be matched to the wrong one.
    const unseen = [...takenTexts(getState()), ...outbox(getState())].filter(
      ({ channel_id, after, copy }) =>
        channel_id === first.channel_id && after !== undefined && copy === undefined,
    );
    const oldest = Math.min(...unseen.map(({ after = 0 }) => after));
    const messages = await messagesOf(first, oldest, tools);
    dispatch(textsSearched(first.channel_id, texts, messages));
  } catch (reason) {
    if (reason instanceof NotAdmitted) dispatch(textsOutOfReach(texts));
  } finally {
    leaveAlone(texts);
  }
}

const isHandedOver = ({ after }: UnconfirmedText) => after !== undefined;

/** One step per channel: search if any text is in doubt, otherwise send. This keeps the texts in order. */
async function takeStep(texts: Texts, tools: Tools) {
  const idle = groupsBy("channel_id", texts).filter(
    (channel) => !channel.some(({ key }) => attended.has(key)),
  );
  const inDoubt = idle.map((channel) => channel.filter(isHandedOver)).filter(({ length }) => length > 0);
  const next = idle.filter((channel) => !channel.some(isHandedOver)).flatMap(nextRequest);
  const together = next.filter((text) => !needsOwnRequest(text));
  const files = next.filter(hasFile);
  const refusedBefore = next.filter((text) => text.goesAlone && !hasFile(text));
  await Promise.all([
    ...groupsBy("project_id", together).map((project) => post(project, tools)),
    ...refusedBefore.map((text) => post([text], tools)),
    ...files.map((text) => bringFile(text, tools)),
    ...inDoubt.filter((channel) => channel.every(mayBeSearched)).map((channel) => search(channel, tools)),
  ]);
}

/**
 * Sends the waiting texts, one request per project, as long as there is progress. Resolves to whether sendable texts
 * are left.
 */
export const deliverOutbox = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  // Never send texts that another user has left on the device.
  const author = await signedInUserId();
  const unsent = () =>
    outbox(getState()).filter(({ user_id, refused }) => String(user_id) === author && !refused);
  for (let before = Number.POSITIVE_INFINITY; unsent().length > 0 && unsent().length < before; ) {
    before = unsent().length;
    await takeStep(unsent(), { dispatch, getState });
    // Second step: texts that the search didn't find can be sent now.
    await takeStep(unsent(), { dispatch, getState });
  }
  return unsent().length > 0;
};
