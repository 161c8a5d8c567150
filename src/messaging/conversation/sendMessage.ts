import { logEventForAnalytics } from "../../core/analytics";
import type { StoredFile } from "../../core/attachments";
import { isOnline } from "../../core/connectivity";
import { membership, userId } from "../../core/project";
import { pause } from "../../core/running";
import { checkSession } from "../../core/session/lossOfAccess";
import type { RootState, Thunk } from "../../core/state";
import { currentChannel } from "../messages/channelMessage";
import { attended, deliverOutbox } from "../outbox/delivery";
import {
  isSeen,
  nextSequence,
  outbox,
  refusalsForgotten,
  textsHandedOver,
  textWritten,
} from "../outbox/outbox";
import { asShout, newText, type UnconfirmedText } from "../outbox/outboxMessage";
import { showTakenTexts } from "./history";
import { type Conversation, reachable } from "./joined";

/**
 * Sends to the open channel. A text shows at once and waits in the outbox until it can be sent. Returns false if the
 * message can't be accepted: a file needs a connection.
 */
export const sendMessage =
  ({ text, file }: { text: string; file?: StoredFile }): Thunk<boolean> =>
  (dispatch, getState) => {
    const state = getState();
    const channel = currentChannel(state);
    const projectId = membership(state)?.attributes?.project_id;
    const author = userId(state);
    const body = text.trim();
    if (!channel || !projectId || !author || !(body || file) || (file && !isOnline(state))) return false;

    const written = newText({
      channel,
      body,
      userId: Number(author),
      projectId: Number(projectId),
      sequence: nextSequence(state),
      file,
    });
    dispatch(textWritten(written));
    logEventForAnalytics("message_send");
    const conversation = reachable(channel.channelId);
    const isUpToDate = conversation?.topic?.isUpToDate && isSeen(state, channel.channelId);
    if (isUpToDate && isNext(written, conversation, getState())) dispatch(push(conversation, written));
    else dispatch(sendTexts());
    return true;
  };

/** Keeps the order: a text may be pushed only if all earlier ones were pushed over the same connection. */
const isNext = (written: UnconfirmedText, { pushed }: Conversation, state: RootState) =>
  outbox(state).every(
    ({ key, channel_id, refused }) =>
      channel_id !== written.channel_id || key === written.key || refused || pushed.has(key),
  );

const patience = 10;

/** Pushes over the live connection. The server then sends the stored copy to all members, including the author. */
const push =
  (conversation: Conversation, text: UnconfirmedText): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(textsHandedOver([text], conversation.topic?.silentSince));
    attended.add(text.key);
    conversation.pushed.add(text.key);
    // No answer: the connection is being replaced, which already handles its texts.
    if (!(await conversation.topic?.push("shout", asShout(text)))) return;
    await pause(patience);
    const awaitsCopy = outbox(getState()).some(({ key }) => key === text.key);
    if (!awaitsCopy || !conversation.pushed.has(text.key)) return;
    // The server answered but never sent the copy: treat the text as lost.
    strand(conversation);
    dispatch(sendTexts());
  };

/**
 * Marks pushed texts without a copy as in doubt, so that the outbox looks for them. Returns false if there are none.
 */
export function strand({ pushed }: Conversation): boolean {
  const keys = [...pushed];
  pushed.clear();
  for (const key of keys) attended.delete(key);
  return keys.length > 0;
}

const longestPause = 10_000;
const triesBeforeDoubt = 4;
let nextTry: ReturnType<typeof setTimeout> | undefined;
let tries = 0;

/**
 * Sends the waiting texts and loads their stored copies into the open channel. Retries with exponential backoff while
 * online. Resolves to whether texts are left.
 */
export const sendTexts = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  clearTimeout(nextTry);
  if (!isOnline(getState())) return false;
  const isLeft = await dispatch(deliverOutbox());
  clearTimeout(nextTry);
  if (isLeft) nextTry = setTimeout(() => dispatch(sendTexts()), Math.min(longestPause, 300 * 2 ** tries++));
  else tries = 0;
  // The live connection gives no reason for a refusal, so check whether the session has expired. Repeated, since the
  // check itself may fail.
  if (isLeft && tries % triesBeforeDoubt === 0) dispatch(checkSession());
  await dispatch(showTakenTexts());
  return isLeft;
};

export const sendAgain =
  (text: UnconfirmedText): Thunk =>
  (dispatch) => {
    dispatch(refusalsForgotten([text]));
    dispatch(sendTexts());
  };

/** Resets the backoff and retries refused texts too. */
export const sendAllTexts = (): Thunk<Promise<boolean>> => (dispatch, getState) => {
  tries = 0;
  dispatch(refusalsForgotten(outbox(getState())));
  return dispatch(sendTexts());
};
