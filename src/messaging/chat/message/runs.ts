import type { ChatMessage } from "../../records";
import { messageKind } from "./kinds";
import { moderationOutcome } from "./moderation";
import { isFromOther, type Viewpoint } from "./viewpoint";

/** A message's position relative to its neighbours. */
export interface Place {
  startsDay: boolean;
  /** First of several messages that one person wrote in a row. */
  startsRun: boolean;
  /** No message above already shows the author and the time. */
  needsHeading: boolean;
  /** The newest message in a support channel is the user's own, without an answer yet. */
  awaitsSupport: boolean;
}

/** Newest first. */
type Messages = readonly ChatMessage[];

const minute = 60_000;

/** Messages belong together when less than six minutes lie between neighbours. */
function startsRun(messages: Messages, index: number): boolean {
  const [message, older] = [messages[index], messages[index + 1]];
  if (!message || !older || older.user_id !== message.user_id || older.date !== message.date) return true;
  const minutes = Math.floor((Date.parse(message.inserted_at) - Date.parse(older.inserted_at)) / minute);
  return minutes < -1 || minutes > 5;
}

type Trace = "none" | "own bubble" | "somebody else's look";

/** What a message shows, which decides whether the one below needs its own heading. */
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
 * Hidden messages don't start a day. Clock skew: the dates of phone and server can differ around midnight, so a day
 * that is over must not start again.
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

/** Reads only the neighbours, so the cost doesn't grow with the list. */
export const placeInRun = (messages: Messages, index: number, viewpoint: Viewpoint): Place => ({
  startsDay: startsDay(messages, index, viewpoint),
  startsRun: startsRun(messages, index),
  needsHeading: needsHeading(messages, index, viewpoint),
  awaitsSupport: awaitsSupport(messages, index, viewpoint),
});
