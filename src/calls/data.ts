/*
 * Holds the state of calls in four slices: the chosen service, the current call with its token,
 * the scheduled calls and the feedback. The cases of the remote actions come from `remoteCases`,
 * and the few written out here belong to plain actions. Each of these returns only the fields it
 * changes, and the others keep their values.
 */
import { type Reducers, remoteCases, sliceReducer } from "../core/remote";
import type { LinkedAnswer } from "./appointments/link";
import {
  acceptScheduleCall,
  cancelScheduleCall,
  declineScheduleCall,
  getScheduleCall,
  scheduleCall,
  updateScheduleCall,
} from "./appointments/requests";
import { tokenCheck, updateRoomStatus } from "./call/requests";
import { videoFeedback } from "./feedback/videoFeedback";
import type { CalledChannel, CallStatus, CallsState, ServiceProvider } from "./records";

export const callsReducers: Reducers<CallsState> = {
  serviceProvider: sliceReducer(
    { serviceProvider: null },
    {
      SET_SERVICE_PROVIDER: ({ serviceProvider }: { serviceProvider: ServiceProvider }) => ({
        serviceProvider,
      }),
    },
  ),
  tokenPayload: sliceReducer(
    { fetching: false, tokenPayload: null, callStatus: null, called: null },
    {
      ...remoteCases(tokenCheck),
      // The channel and the token outlast the end of a call, because the feedback form reads both
      // after the status has become "disconnected".
      IS_CALL_CONNECTED: ({ callStatus }: { callStatus: CallStatus | null }) => ({ callStatus }),
      // Clear the previous call's token: feedback must not refer to it.
      CALL_BEGUN: ({ called }: { called: CalledChannel }) => ({ called, tokenPayload: null }),
    },
  ),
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
      ...remoteCases(scheduleCall),
      ...remoteCases(updateScheduleCall),
      ...remoteCases(cancelScheduleCall),
      ...remoteCases(acceptScheduleCall),
      ...remoteCases(declineScheduleCall),
      ...remoteCases(updateRoomStatus),
      // Null takes the linked answer away again.
      ANSWER_LINKED: ({ answer }: { answer: LinkedAnswer | null }) => ({ linkedAnswer: answer }),
    },
  ),
  videoFeedbackReducer: sliceReducer({ fetching: false, feedbackPayload: null }, remoteCases(videoFeedback)),
};

export { answerLinked, readAnswer } from "./appointments/link";
export { callMayBegin } from "./call/callMayBegin";
export { isCalling, isCallShown } from "./call/status";
export { callsRecords } from "./records";
