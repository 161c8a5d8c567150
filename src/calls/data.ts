import type { ListDocument, RecordDocument } from "../core/http";
import { type Reducers, type RemoteState, remoteCases, sliceReducer } from "../core/remote";
import type { RootState } from "../core/state";
import type { LinkedAnswer } from "./appointmentLink";
import { acceptScheduleCall, declineScheduleCall, getScheduleCall } from "./appointments";

/** What the server gives for one call. */
interface CallToken {
  access_token?: string;
  room_name?: string;
  room_id?: string | number;
  schedule_call_id?: string | number | null;
}
/** Null without a call; "only" and "missed-call" end one in which nobody else was seen. */
export type CallStatus = "connecting" | "connected" | "disconnected" | "only" | "missed-call";

interface CallState {
  fetching: boolean;
  tokenPayload: CallToken | null;
  callStatus: CallStatus | null;
  error?: unknown;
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

interface CallsState {
  serviceProvider: { serviceProvider: "twilio" | "Zoom" | null };
  tokenPayload: CallState;
  scheduleCallReducer: AppointmentsState;
  videoFeedbackReducer: RemoteState<"feedbackPayload", RecordDocument>;
}

/** A call is under way, or about to be. */
export const isCalling = ({ tokenPayload: { callStatus } }: RootState) =>
  callStatus === "connecting" || callStatus === "connected";

// The last one: the user is being asked how the call was.
const shown: unknown[] = ["connecting", "connectingZoom", "connected", "reconnecting", "disconnected"];
/** No other call can be joined: one is under way, connects anew, or has just ended. */
export const isCallShown = (state: RootState) => shown.includes(state.tokenPayload.callStatus);

/** What video calls and appointments keep in the store. */
export const callsReducers: Reducers<CallsState> = {
  serviceProvider: sliceReducer({ serviceProvider: null }, {}),
  tokenPayload: sliceReducer({ fetching: false, tokenPayload: null, callStatus: null }, {}),
  scheduleCallReducer: sliceReducer(
    {
      fetching: false,
      scheduleCallPayload: null,
      updateScheduleCallPayload: null,
      getScheduleCallPayload: null,
      linkedAnswer: null,
    },
    {
      ...remoteCases(getScheduleCall),
      ...remoteCases(acceptScheduleCall),
      ...remoteCases(declineScheduleCall),
      ANSWER_LINKED: ({ answer }: { answer: LinkedAnswer | null }) => ({ linkedAnswer: answer }),
    },
  ),
  videoFeedbackReducer: sliceReducer({ fetching: false, feedbackPayload: null }, {}),
};

export { acceptAppointment, answerLinked, linkedAnswer, readAnswer } from "./appointmentLink";
export { getScheduleCall } from "./appointments";
