import type { ListDocument, RecordDocument } from "../core/http";
import { number, type Of, oneOf, orNull, record, text } from "../core/incoming";
import type { RemoteState } from "../core/remote";
import type { LinkedAnswer } from "./appointments/link";

export type ServiceProvider = "twilio" | "Zoom";

/** Access to the room of one call. */
const tokens = record("tokens", {
  access_token: text,
  room_name: text,
  room_id: number,
  schedule_call_id: orNull(number),
});
export interface CallToken extends Of<typeof tokens> {}

/** Null without a call. "only" and "missed-call": ended before another person was seen. */
export type CallStatus = "connecting" | "connected" | "disconnected" | "only" | "missed-call";

/** Who the call is with. Doesn't change when another conversation is opened. */
export interface CalledChannel {
  channelId: number;
  /** Begins with the other person's first name. */
  channelName: string;
}

interface CallState {
  fetching: boolean;
  tokenPayload: CallToken | null;
  callStatus: CallStatus | null;
  /** The latest call. A new object for each call, so calls can be compared by identity. */
  called: CalledChannel | null;
  error?: string;
}

const schedule_calls = record("schedule_calls", {
  channel_id: number,
  project_id: number,
  title: text,
  description: text,
  created_by_id: number,
  /** `started_at` in UTC, `duration` in seconds. */
  scheduled_at: record("time of an appointment", { started_at: text, duration: number }),
  state: oneOf("pending", "accepted", "declined", "canceled"),
  decline_reason: text,
});
export interface Appointment extends Of<typeof schedule_calls> {}

export const callsRecords = { schedule_calls, tokens };

interface AppointmentsState {
  fetching: boolean;
  scheduleCallPayload: RecordDocument<Appointment> | null;
  updateScheduleCallPayload: RecordDocument<Appointment> | null;
  getScheduleCallPayload: ListDocument<Appointment> | null;
  linkedAnswer: LinkedAnswer | null;
  error?: string;
}

export interface CallsState {
  serviceProvider: { serviceProvider: ServiceProvider | null };
  tokenPayload: CallState;
  scheduleCallReducer: AppointmentsState;
  videoFeedbackReducer: RemoteState<"feedbackPayload", RecordDocument>;
}
