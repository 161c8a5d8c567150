import { membership, projectFlag } from "../../core/project";
import type { RootState, Thunk } from "../../core/state";
import { isBegun } from "../../core/written";
import type { CalledChannel, CallStatus, ServiceProvider } from "../records";

export const callStatus = (state: RootState) => state.tokenPayload.callStatus;
/** The channel of the latest call. */
export const called = (state: RootState) => state.tokenPayload.called;

export const isCalling = (state: RootState) =>
  callStatus(state) === "connecting" || callStatus(state) === "connected";

/** Name of the draft for the feedback on a call. */
export const feedbackForm = "feedback on a call";
/** True after a call. Also after a restart if the user had begun to fill in the form. */
export const isFeedbackDue = (state: RootState) =>
  callStatus(state) === "disconnected" ||
  (!isCalling(state) && membership(state) !== undefined && isBegun(feedbackForm)(state));

/** A call or its feedback form is shown: no other call can begin. */
export const isCallShown = (state: RootState) => isCalling(state) || isFeedbackDue(state);

const projectProvider = (state: RootState): ServiceProvider =>
  projectFlag("zoom_video_call_enabled")(state) ? "Zoom" : "twilio";

const setServiceProvider = (serviceProvider: ServiceProvider) => ({
  type: "SET_SERVICE_PROVIDER",
  serviceProvider,
});

/** All changes of the call status go through here. */
export const checkVideoCallStatus =
  (callStatus: CallStatus | null): Thunk<Promise<CallStatus | null>> =>
  async (dispatch) => {
    dispatch({ type: "IS_CALL_CONNECTED", callStatus });
    return callStatus;
  };

/** Starts a call unless there is one already. The app's root component shows it. */
export const beginCall =
  ({ channelId, channelName }: CalledChannel): Thunk =>
  (dispatch, getState) => {
    if (isCallShown(getState())) return;
    dispatch(setServiceProvider(projectProvider(getState())));
    dispatch({ type: "CALL_BEGUN", called: { channelId, channelName } });
    dispatch(checkVideoCallStatus("connecting"));
  };
