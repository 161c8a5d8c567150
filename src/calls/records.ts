import type { ListDocument, RecordDocument } from "../core/http";
import type { RemoteState } from "../core/remote";
import type { LinkedAnswer } from "./appointments/link";

export type ServiceProvider = "twilio" | "Zoom";

/** What the server gives for one call. */
export interface CallToken {
  access_token?: string;
  room_name?: string;
  room_id?: string | number;
  schedule_call_id?: string | number | null;
}

/** Null without a call; "only" and "missed-call" end one in which nobody else was seen. */
export type CallStatus = "connecting" | "connected" | "disconnected" | "only" | "missed-call";

/** Whom a call is with. It stays so, whichever conversation is opened meanwhile. */
export interface CalledChannel {
  channelId: number;
  /** Begins with the other one's first name. */
  channelName: string;
}

interface CallState {
  fetching: boolean;
  tokenPayload: CallToken | null;
  callStatus: CallStatus | null;
  /** That of the last call, a new object for each. */
  called: CalledChannel | null;
  error?: string;
}

export interface Appointment {
  channel_id: number;
  project_id: string | number;
  title: string;
  description: string;
  created_by_id: string | number;
  /** UTC, with the length in seconds. */
  scheduled_at: { started_at?: string; duration?: number };
  state: "pending" | "accepted" | "declined" | "canceled";
  decline_reason: string;
}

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
