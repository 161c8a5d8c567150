import { formatDate, parseTime } from "../../../core/formatting";
import { Strings } from "../../../core/texts";
import type { ChatMessage } from "../../records";
import { isFromOther, type Viewpoint } from "./viewpoint";

/** How a message is rendered. The server also writes events, such as calls and badges, into the chat as messages. */
export type Kind =
  | { is: "written" }
  | { is: "nothing" }
  | { is: "badge"; badge: string }
  /** An automatic message in plain text. */
  | { is: "team's word" }
  /** A line across the conversation. Only the first one of a run is shown. */
  | { is: "remark"; text: string }
  /** The current state of an appointment, as a line across the conversation. */
  | { is: "notice"; text: string }
  | { is: "appointment"; start: number; seconds: number }
  | { is: "call"; state: "open" | "missed" | "ended"; seconds: number };

const written: Kind = { is: "written" };
const nothing: Kind = { is: "nothing" };

/** The number of the badge that an automatic message awards. */
export const awardedBadge = ({ body }: ChatMessage) =>
  /^Congratulations you have earned the badge ([1-9]|10)$/.exec(body?.trim() ?? "")?.[1];

const isActivityNotice = ({ automated, body }: ChatMessage) =>
  automated === true && !!body?.includes("just completed the");

export function messageKind(message: ChatMessage, viewpoint: Viewpoint): Kind {
  const { automated, body } = message;
  if (automated === false || automated === null || isActivityNotice(message)) return written;
  if (viewpoint.channelType !== "mentoring" || !body) return nothing;
  const badge = awardedBadge(message);
  if (badge) return viewpoint.hasBadges ? { is: "badge", badge } : nothing;
  if (!isData(message)) return { is: "team's word" };
  const isKnown = body.includes("video") || body.includes("schedule_call");
  return automated === true && isKnown ? eventOf(message, viewpoint) : nothing;
}

/** Events are JSON for the app. Other automatic messages are plain text for people. */
const isData = (message: ChatMessage) =>
  message.body.trimStart().startsWith("{") || eventIn(message) !== undefined;

interface CallEvent {
  started_at?: string;
  ended_at?: string | null;
  duration?: number;
  schedule_call_state?: string;
  scheduled_at?: { started_at?: string; duration?: number };
}

function eventOf(message: ChatMessage, viewpoint: Viewpoint): Kind {
  const { body } = message;
  const event = eventIn(message);
  if (!event) return nothing;
  const { duration: seconds = 0, scheduled_at } = event;
  if (body.includes("room_status")) {
    if (!body.includes("video_timestamp")) return nothing;
    if (body.includes("ended_at")) return { is: "call", state: "ended", seconds };
    return { is: "call", state: body.includes("missed-call") ? "missed" : "open", seconds };
  }
  if (body.includes("video_call")) {
    const start = parseTime(scheduled_at?.started_at ?? "").valueOf();
    // The server writes one message in each member's name: show only the other member's, or the appointment appears
    // twice.
    const isShown = isFromOther(message, viewpoint) && !Number.isNaN(start);
    return isShown ? { is: "appointment", start, seconds: scheduled_at?.duration ?? 0 } : nothing;
  }
  const isAnswer = body.includes("schedule_call");
  const text = isAnswer ? answerText(event, message, viewpoint) : callText(event);
  return text ? { is: isAnswer ? "notice" : "remark", text } : nothing;
}

const events = new WeakMap<ChatMessage, CallEvent | undefined>();

/** Cached: a list asks for the kinds of all its messages on every change. */
function eventIn(message: ChatMessage): CallEvent | undefined {
  if (!events.has(message)) events.set(message, parsed(message.body));
  return events.get(message);
}

function parsed(body: string): CallEvent | undefined {
  try {
    const event: unknown = JSON.parse(body);
    return event && typeof event === "object" ? event : undefined;
  } catch {
    return undefined;
  }
}

function callText({ started_at, ended_at, duration = 0 }: CallEvent): string {
  const { CALL_STARTED_AT, CALL_ENDED_AT } = Strings.SCHEDULE_SCREEN;
  if (started_at) return CALL_STARTED_AT + formatDate(started_at, "HH:mm");
  if (!ended_at) return "";
  return `${CALL_ENDED_AT} ${formatDate(ended_at, "HH:mm")} - ${Math.floor(duration / 60)}m ${duration % 60}sec`;
}

function answerText(event: CallEvent, message: ChatMessage, viewpoint: Viewpoint): string {
  const texts = Strings.SCHEDULE_SCREEN;
  const answers = new Map([
    ["pending", isFromOther(message, viewpoint) ? texts.INVITATION_RECEIVED : texts.INVITATION_SENT],
    ["declined", texts.INVITATION_DECLINED],
    ["accepted", texts.INVITATION_ACCEPTED],
    ["canceled", texts.MEETING_CANCELLED],
  ]);
  const answer = answers.get(event.schedule_call_state ?? "");
  return answer ? `${answer} - ${formatDate(message.inserted_at, "HH:mm")}` : "";
}
