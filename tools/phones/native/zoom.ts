// Zoom's call library. Every session can be joined.
import { emit, later } from "./host.ts";
import { type Fake, idle } from "./modules.ts";

const success = "ZoomVideoSDKError_Success";
const user = (userId: string) => ({ userId, userName: userId });

/** The others in the session; undefined outside of one. */
let others: object[] | undefined;

export function answerZoom(): void {
  // Outside of a session nobody can join. Inside, the list grows before the event goes out, so an
  // app that reacts by calling `getRemoteUsers` already finds the newcomer; the event itself
  // carries only an empty object.
  if (!others) return;
  others.push(user("other"));
  emit("onUserJoin", { remoteUsers: [{}] });
}

const RNZoomVideoSdk = {
  initSdk: async () => "ok",
  async joinSession() {
    // A fresh list for each session, so nobody from an earlier one is left in it. The app learns
    // of its entry from `onSessionJoin`, not from the returned null.
    others = [];
    later(() => emit("onSessionJoin", {}));
    return null;
  },
  async leaveSession() {
    // From here on `answerZoom` has no effect until the next `joinSession`.
    others = undefined;
    return 0;
  },
};

/** The library reads the methods of all its modules when it is loaded. */
const otherModules =
  `AnnotationHelper AudioHelper AudioSettingHelper BroadcastStreamingHelper BroadcastStreamingViewer
  ChatHelper CmdChannel CRCHelper LiveStreamHelper LiveTranscriptionHelper PhoneHelper RemoteCameraControlHelper
  SessionStatisticsInfo ShareHelper ShareStatisticInfo SubSession TestAudioDeviceHelper User UserHelper VideoHelper
  VideoStatisticInfo WhiteboardHelper`.split(/\s+/);

const views = ["RNZoomView", "RNZoomCameraShareView", "RNZoomWhiteboardView", "RNZoomBroadcastStreamingView"];

/**
 * `getRemoteUsers` reads `others` at the time of the call and gives an empty list outside of a
 * session. The phone's own user, `me`, is never in that list.
 */
export const zoom: Fake = ({ platform }) => ({
  asyncModules: {
    RNZoomVideoSdk,
    RNZoomVideoSdkSession: { getMySelf: async () => user("me"), getRemoteUsers: async () => others ?? [] },
    RNZoomVideoSdkAudioStatus: { isMuted: async () => false },
    RNZoomVideoSdkVideoStatus: { isOn: async () => true },
    RNZoomVideoSdkRecordingHelper: { startCloudRecording: async () => success },
    RNZoomVideoSdkVirtualBackgroundHelper: { setVirtualBackgroundItem: async () => success },
    ...idle(...otherModules.map((name) => `RNZoomVideoSdk${name}`)),
  },
  expoModules: platform === "android" ? idle("StopZoomServiceModule") : undefined,
  legacyViews: Object.fromEntries(views.map((name) => [name, ["userId"]])),
});
