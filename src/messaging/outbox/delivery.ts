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

// The conversations wait for the answer. Without one the texts are looked for, so giving up early costs little.
const secondsForPost = 15;

const postOfflineMessage = remoteAction("OFFLINE_MESSAGE", {
  call: (texts: Texts) =>
    ApiClient.httpPost<unknown>(
      Endpoints.OFFLINE_MESSAGE,
      requestBody("offine_messages", { project_id: texts[0]?.project_id, messages: outboxGroups(texts) }),
      { secondsWithoutAnswer: secondsForPost },
    ),
  payload: "offlineMessagePayload",
  // The texts are sent whatever project the user looks at by then.
  outlivesStay: true,
});
export const postOfflineMessageReducer: Slice<RemoteState<"offlineMessagePayload", unknown>> =
  remoteReducer(postOfflineMessage);

export const isPosting = (state: RootState) => state.postOfflineMessage.fetching;

/** Keys of texts whose fate somebody waits to hear: a copy, the answer to a post, or what a search finds. */
export const attended = new Set<string>();
const attendTo = (texts: Texts) => texts.forEach(({ key }) => void attended.add(key));
const leaveAlone = (texts: Texts) => texts.forEach(({ key }) => void attended.delete(key));

const longestDelay = 30_000;

/**
 * What a broken line holds up can still arrive: the phone's system goes on sending it, waiting each time as long as
 * it has waited in all. So a text that isn't found is looked for once more after as long a silence again.
 */
function mayBeSearched({ handedOverAt = 0, missedAt }: UnconfirmedText): boolean {
  if (missedAt === undefined) return true;
  const waited = Date.now() - missedAt;
  // Negative when somebody has set the clock back.
  return waited < 0 || waited >= Math.min(longestDelay, missedAt - handedOverAt);
}

const hasFile = ({ attachment }: UnconfirmedText) => attachment !== undefined;
const needsOwnRequest = (text: UnconfirmedText) => text.goesAlone || hasFile(text);

/** As much of the line as one request can hold. */
function nextRequest(line: Texts): Texts {
  const end = line.findIndex(needsOwnRequest);
  return end < 0 ? line : line.slice(0, Math.max(end, 1));
}

function groupsBy(member: "project_id" | "channel_id", texts: Texts): Texts[] {
  const ids = new Set(texts.map((text) => text[member]));
  return [...ids].map((id) => texts.filter((text) => text[member] === id));
}

/**
 * The channel's messages back to this one. Who has signed out meanwhile begins anew: an old page would pass there for
 * the newest, and a message of the same words that came after it for a text's copy.
 */
async function messagesOf(text: UnconfirmedText, oldestId: number, { getState }: Tools) {
  const { stay } = getState();
  const messages = await visitChannel(conversationOf(text), messagesBackTo(oldestId));
  if (getState().stay !== stay) throw new Abandoned("The user has gone on");
  return messages;
}

/**
 * Once the newest messages of a channel are known, no old message of the same words is taken for a text's copy.
 * Rejects, and the texts wait, when they can't be had.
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
      // The server will refuse the text itself, too.
      if (!(reason instanceof NotAdmitted)) throw reason;
    }
  });
  await Promise.all(visits);
}

/** Hands texts to the server; without its word they are in doubt afterwards. */
async function handOver(texts: Texts, tools: Tools, send: () => Promise<unknown>): Promise<void> {
  attendTo(texts);
  try {
    await learnNewest(texts, tools);
    tools.dispatch(textsHandedOver(texts));
    // Should the app end now, it must know afterwards that the server may have them.
    await saveAtOnce();
    await send();
  } catch {
    // The server is asked after them next.
  } finally {
    leaveAlone(texts);
  }
}

const isRefusal = (reason: unknown) =>
  isFailure(reason) &&
  reason.status !== undefined &&
  reason.status >= 400 &&
  reason.status < 500 &&
  // Signed out elsewhere, too slow, too early, too often: the next try may go through.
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

/** Files can't be posted: they take the way of a live message, into a channel that is joined for that. */
const bringFile = (text: UnconfirmedText, tools: Tools) =>
  handOver([text], tools, () =>
    visitChannel(conversationOf(text), (topic) => topic.push("shout", asShout(text))),
  );

/** Finds out what became of texts in doubt, all of one channel. */
async function search(texts: Texts, tools: Tools) {
  const { dispatch, getState } = tools;
  const [first] = texts;
  if (!first) return;
  attendTo(texts);
  try {
    // An equal text whose copy hasn't been seen either could take the place of one of these.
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

/**
 * Each channel does its next step: looks for what is in doubt, else sends what waits. So its texts keep the order
 * in which they were written.
 */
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
 * Sends what waits, one request for each project, as long as that gets on. Tells whether something is left that
 * can still go.
 */
export const deliverOutbox = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  // Nobody's texts go out under another name, whatever the device has kept.
  const author = await signedInUserId();
  const unsent = () =>
    outbox(getState()).filter(({ user_id, refused }) => String(user_id) === author && !refused);
  for (let before = Number.POSITIVE_INFINITY; unsent().length > 0 && unsent().length < before; ) {
    before = unsent().length;
    await takeStep(unsent(), { dispatch, getState });
    // What was in doubt may turn out to be waiting still.
    await takeStep(unsent(), { dispatch, getState });
  }
  return unsent().length > 0;
};
