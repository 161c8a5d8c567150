import { membership, projectFlag } from "../../core/project";
import type { RootState, Thunk } from "../../core/state";
import { isBegun } from "../../core/written";
import type { CalledChannel, CallStatus, ServiceProvider } from "../records";

export const callStatus = (state: RootState) => state.tokenPayload.callStatus;
/** The conversation that the last call belongs to. */
export const called = (state: RootState) => state.tokenPayload.called;

/** A call is under way, or about to be. */
export const isCalling = (state: RootState) =>
  callStatus(state) === "connecting" || callStatus(state) === "connected";

/** What the user says of a call that has just ended, one at a time. */
export const feedbackForm = "feedback on a call";
/** The user is asked how the call was. Who has begun to answer finds the form again when the app has ended. */
export const isFeedbackDue = (state: RootState) =>
  callStatus(state) === "disconnected" ||
  (!isCalling(state) && membership(state) !== undefined && isBegun(feedbackForm)(state));

/** Nothing else can begin. */
export const isCallShown = (state: RootState) => isCalling(state) || isFeedbackDue(state);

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
