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
 * Writes into the open channel. The message shows at once, and goes out as soon as there is a way. False when
 * it can't be taken: a file needs a connection.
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

/** Texts that still wait go first; those on the same way are ahead of it anyway. */
const isNext = (written: UnconfirmedText, { pushed }: Conversation, state: RootState) =>
  outbox(state).every(
    ({ key, channel_id, refused }) =>
      channel_id !== written.channel_id || key === written.key || refused || pushed.has(key),
  );

const patience = 10;

/** Over the live connection, on which the server sends the stored copy to everybody, the writer included. */
const push =
  (conversation: Conversation, text: UnconfirmedText): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(textsHandedOver([text], conversation.topic?.silentSince));
    attended.add(text.key);
    conversation.pushed.add(text.key);
    // Unheard, the connection is lost or about to be replaced, and the text stranded with it.
    if (!(await conversation.topic?.push("shout", asShout(text)))) return;
    await pause(patience);
    const awaitsCopy = outbox(getState()).some(({ key }) => key === text.key);
    if (!awaitsCopy || !conversation.pushed.has(text.key)) return;
    // The server has lost it.
    strand(conversation);
    dispatch(sendTexts());
  };

/** From now on somebody has to ask the server whether it got what was pushed. False when nothing was. */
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
 * Sends whatever waits, and shows it in the open channel as the server has stored it. While the phone is online,
 * what is left is tried again by itself. Tells whether something is left.
 */
export const sendTexts = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  clearTimeout(nextTry);
  if (!isOnline(getState())) return false;
  const isLeft = await dispatch(deliverOutbox());
  clearTimeout(nextTry);
  if (isLeft) nextTry = setTimeout(() => dispatch(sendTexts()), Math.min(longestPause, 300 * 2 ** tries++));
  else tries = 0;
  // The live connection doesn't say why it refuses somebody. The first question may get lost, too.
  if (isLeft && tries % triesBeforeDoubt === 0) dispatch(checkSession());
  await dispatch(showTakenTexts());
  return isLeft;
};

/** The author of a refused text wants it to go out all the same. */
export const sendAgain =
  (text: UnconfirmedText): Thunk =>
  (dispatch) => {
    dispatch(refusalsForgotten([text]));
    dispatch(sendTexts());
  };

/** There is new hope for what failed or was refused. */
export const sendAllTexts = (): Thunk<Promise<boolean>> => (dispatch, getState) => {
  tries = 0;
  dispatch(refusalsForgotten(outbox(getState())));
  return dispatch(sendTexts());
};
