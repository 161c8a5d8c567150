/*
 * Connects a call to the app: builds the object through which a `Call` reaches the store, the
 * server, the messages and the device, and picks the service and its rules by provider. The
 * service gets `tell` to report its events to the call. The functions read the store when the call
 * uses them, not when it is created, so the name and the token request are up to date.
 */
import { Config } from "../../core/Config";
import { reportProblem } from "../../core/crashReports";
import { Abandoned, mayHaveArrived } from "../../core/http";
import { errorHandler, showToast } from "../../core/messages";
import type { AppDispatch, RootState } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { watchAppState } from "../../platform/appState";
import { callInBackground } from "../../platform/callInBackground";
import { links } from "../../platform/links";
import { systemAlert } from "../../platform/systemAlert";
import { callServices } from "../../platform/videoCalls";
import type { CalledChannel, ServiceProvider } from "../records";
import { Call, type Outside } from "./Call";
import { callName, tokenCheck, tokenExpiry, tokenRequest, updateRoomStatus } from "./requests";
import { rulesOf } from "./rules";
import { called, checkVideoCallStatus } from "./status";

// In milliseconds. An alert opened while the call screen closes would be dismissed with it.
const afterClosing = (open: () => void) => void setTimeout(open, 50);

/**
 * Only the first button leads to the settings. The call doesn't learn which one was pressed.
 */
function explainAccess() {
  const { PERMISSION_REQUIRED_TO_START_CALL } = Strings.ALERT_MESSAGES;
  const { SETTINGS } = Strings.CALL_NOTICES;
  afterClosing(() =>
    systemAlert("", PERMISSION_REQUIRED_TO_START_CALL, [
      { text: SETTINGS, onPress: () => void links.openAppSettings() },
      { text: Strings.CODE_OF_CONDUCT.OK },
    ]),
  );
}

const expiry: Outside["expiry"] = {
  read: tokenExpiry,
  keep: (seconds) => void deviceStorage.write("expTime", String(seconds)),
  forget: () => void deviceStorage.remove("expTime"),
};

/** Creates a call that is connected to the store and the device. Doesn't start it. */
export const createCall =
  (channel: CalledChannel, provider: ServiceProvider) =>
  (dispatch: AppDispatch, getState: () => RootState): Call => {
    // The leading slash makes "/rooms" replace a path in the base URL instead of extending it.
    const settings = {
      signalling: new URL("/rooms", Config.SOCKET_BASE_URL).href,
      domain: Config.ZOOM_DOMAIN,
      appGroupId: Config.APP_GROUP_ID,
      writesLogs: Config.VIDEO_SDK_LOGGING,
    };
    return new Call((tell) => callServices[provider](tell, settings), rulesOf[provider], {
      requestToken() {
        const ask = () => dispatch(tokenCheck(tokenRequest(getState(), channel.channelId)));
        // Retry after a lost answer: the room may be open already, with the other person invited. It stays the same.
        return ask().catch((reason) => {
          // There is one retry at most: an abandoned request, or one that surely didn't arrive,
          // fails at once, and a second failure goes to the caller.
          if (reason instanceof Abandoned || !mayHaveArrived(reason)) throw reason;
          return ask();
        });
      },
      reportMissed: (roomId) => dispatch(updateRoomStatus(roomId)),
      setStatus: (status) => void dispatch(checkVideoCallStatus(status)),
      // Compares the objects, not their ids. `beginCall` stores a new object for every call, so a
      // second call to the same channel also makes this one outdated. `channel` must therefore be
      // the object from the store, not a copy.
      isLatest: () => called(getState()) === channel,
      callName: () => callName(getState()),
      say: (text) => showToast(text, { long: true }),
      reportProblem: (reason) => reportProblem(reason),
      explainAccess,
      explainRefusal(device) {
        const { ALLOW_CAMERA, ALLOW_MICROPHONE } = Strings.CALL_NOTICES;
        dispatch(errorHandler(device === "camera" ? ALLOW_CAMERA : ALLOW_MICROPHONE));
      },
      watchForeground: watchAppState,
      stayInBackground: {
        start: () =>
          callInBackground.start(Strings.MESSAGE_SCREEN.VIDEO_CALL, Strings.SCHEDULE_SCREEN.CALL_IN_PROGRESS),
        stop: () => callInBackground.stop(),
      },
      expiry,
    });
  };
