import type { ChatMessage } from "../../records";
import { messageKind } from "./kinds";
import { moderationOutcome } from "./moderation";
import { isFromOther, type Viewpoint } from "./viewpoint";

/** How a message stands among its neighbours. */
export interface Place {
  /** The first one of its day. */
  startsDay: boolean;
  /** The first of several messages that one person wrote in one go. */
  startsRun: boolean;
  /** Nothing above shows who wrote it, and when. */
  needsHeading: boolean;
  /** The user's last word to the support team, which nobody has answered yet. */
  awaitsSupport: boolean;
}

/** Lists are newest first. */
type Messages = readonly ChatMessage[];

const minute = 60_000;

/** People write several messages in one go when less than six minutes lie between each two. */
function startsRun(messages: Messages, index: number): boolean {
  const [message, older] = [messages[index], messages[index + 1]];
  if (!message || !older || older.user_id !== message.user_id || older.date !== message.date) return true;
  const minutes = Math.floor((Date.parse(message.inserted_at) - Date.parse(older.inserted_at)) / minute);
  return minutes < -1 || minutes > 5;
}

type Trace = "none" | "own bubble" | "somebody else's look";

/** What a message leaves on the screen for the one below it to lean on. */
function traceOf(messages: Messages, index: number, viewpoint: Viewpoint): Trace {
  const message = messages[index] as ChatMessage;
  const { is: kind } = messageKind(message, viewpoint);
  if (kind === "written") {
    return moderationOutcome(message, viewpoint).shows === "nothing" ? "none" : "own bubble";
  }
  if (kind === "nothing" || (kind === "remark" && !startsRun(messages, index))) return "none";
  return kind === "call" ? "own bubble" : "somebody else's look";
}

function needsHeading(messages: Messages, index: number, viewpoint: Viewpoint): boolean {
  if (startsRun(messages, index)) return true;
  const trace = traceOf(messages, index + 1, viewpoint);
  return trace === "none" ? needsHeading(messages, index + 1, viewpoint) : trace !== "own bubble";
}

/**
 * What shows nothing begins no day. The clocks of phone and server may disagree on the date around midnight: a day
 * that is over doesn't begin again.
 */
function startsDay(messages: Messages, index: number, viewpoint: Viewpoint): boolean {
  const isShown = (place: number) => traceOf(messages, place, viewpoint) !== "none";
  if (!isShown(index)) return false;
  let older = index + 1;
  while (older < messages.length && !isShown(older)) older++;
  const [message, before] = [messages[index] as ChatMessage, messages[older]];
  return !before || message.date > before.date;
}

function awaitsSupport(messages: Messages, index: number, viewpoint: Viewpoint): boolean {
  const message = messages[index];
  if (viewpoint.channelType !== "support" || !message || message.id === -1) return false;
  const isNewest = index === 0 || messages[index - 1]?.id === -1;
  return isNewest && !isFromOther(message, viewpoint);
}

/** Looks at the neighbours only, so that it costs the same in a list of any length. */
export const placeInRun = (messages: Messages, index: number, viewpoint: Viewpoint): Place => ({
  startsDay: startsDay(messages, index, viewpoint),
  startsRun: startsRun(messages, index),
  needsHeading: needsHeading(messages, index, viewpoint),
  awaitsSupport: awaitsSupport(messages, index, viewpoint),
});
