import { projectFlag } from "../../core/project";
import type { RootState, Thunk } from "../../core/state";
import type { CalledChannel, CallStatus, ServiceProvider } from "../records";

export const callStatus = (state: RootState) => state.tokenPayload.callStatus;
/** The conversation that the last call belongs to. */
export const called = (state: RootState) => state.tokenPayload.called;

/** A call is under way, or about to be. */
export const isCalling = (state: RootState) =>
  callStatus(state) === "connecting" || callStatus(state) === "connected";

/** Nothing else can begin: a call is under way, or has just ended and its user is asked how it was. */
export const isCallShown = (state: RootState) => isCalling(state) || callStatus(state) === "disconnected";

/** The service through which people of the current project call each other. */
const projectProvider = (state: RootState): ServiceProvider =>
  projectFlag("zoom_video_call_enabled")(state) ? "Zoom" : "twilio";

const setServiceProvider = (serviceProvider: ServiceProvider) => ({
  type: "SET_SERVICE_PROVIDER",
  serviceProvider,
});

/** The only way to change the state of the call. The store holds it when this returns. */
export const checkVideoCallStatus =
  (callStatus: CallStatus | null): Thunk<Promise<CallStatus | null>> =>
  async (dispatch) => {
    dispatch({ type: "IS_CALL_CONNECTED", callStatus });
    return callStatus;
  };

/** The root of the app then draws the call. There is one at a time. */
export const beginCall =
  ({ channelId, channelName }: CalledChannel): Thunk =>
  (dispatch, getState) => {
    if (isCallShown(getState())) return;
    dispatch(setServiceProvider(projectProvider(getState())));
    dispatch({ type: "CALL_BEGUN", called: { channelId, channelName } });
    dispatch(checkVideoCallStatus("connecting"));
  };
