/*
 * Runs calls through the Zoom SDK, whose one instance is kept in `setUp` and shared by successive
 * calls. The first call gets a `room` to mount, in which `HandOver` passes the SDK on; until then
 * `join` waits. Joining registers listeners, which translate SDK events into `tell` and ask the
 * session for the actual state of both people. `leave` removes them, so that they don't report on
 * the next call.
 */
import {
  Errors,
  EventType,
  SystemPermissionType,
  useZoom,
  VideoAspect,
  ZoomVideoSdkProvider,
  type ZoomVideoSdkUser,
  ZoomView,
} from "@zoom/react-native-videosdk";
import { useEffect } from "react";
import { permissions } from "../permissions";
import type { ConnectService, ServiceSettings } from "./service";

type Sdk = ReturnType<typeof useZoom>;

// The SDK can be initialised only once, by its provider component. It remains usable after the component has unmounted.
let setUp: Sdk | undefined;
/** Whether a call is in progress that should be connected to its session. */
let isWanted = false;

function prepare({ domain, appGroupId, writesLogs }: ServiceSettings) {
  // Later calls get no `room`, because the provider must not initialise the SDK again.
  if (setUp) return { sdk: Promise.resolve(setUp) };
  let ready = (_: Sdk) => {};
  const sdk = new Promise<Sdk>((resolve) => {
    ready = resolve;
  });
  const config = { appGroupId, enableLog: writesLogs, ...(domain && { domain }) };
  const room = (
    <ZoomVideoSdkProvider config={config}>
      <HandOver onReady={ready} />
    </ZoomVideoSdkProvider>
  );
  return { sdk, room };
}

/**
 * Must be rendered inside the provider, because `useZoom` reads its context.
 */
function HandOver({ onReady }: { onReady: (sdk: Sdk) => void }) {
  const given = useZoom();
  useEffect(() => {
    if (!setUp) {
      setUp = given;
      // Race condition: a session may still be joined after the user has left during joining.
      given.addListener(EventType.onSessionJoin, () => isWanted || given.leaveSession());
    }
    // Passes `setUp` rather than `given`, so that calls use the instance that has the listener
    // above. Repeated calls have no effect, as a promise resolves only once.
    onReady(setUp);
  }, [given, onReady]);
  return null;
}

/** The SDK returns most errors as a result instead of throwing them. */
function mustSucceed(what: string, outcome: Errors) {
  if (outcome !== Errors.Success) throw new Error(`${what}: ${outcome}`);
}

interface Details {
  remoteUsers?: unknown[];
  leftUsers?: unknown[];
  permissionType?: string;
}

export const zoom: ConnectService = (tell, settings) => {
  const { sdk, room } = prepare(settings);
  const listeners: { remove(): void }[] = [];
  let ownId = "";
  let isOver = false;
  // False until this call has joined: the "left" event of the previous call may still arrive.
  let isIn = false;

  // Also stores `ownId`, which muting and the user's own picture need; it is empty until the first
  // look.
  async function lookAtOwn({ session }: Sdk) {
    const me = await session.getMySelf();
    ownId = me.userId;
    const [isMuted, camera] = await Promise.all([me.audioStatus.isMuted(), me.videoStatus.isOn()]);
    tell({ is: "own", microphone: !isMuted, camera });
  }
  async function lookAtOther({ session }: Sdk) {
    const [other]: ZoomVideoSdkUser[] = await session.getRemoteUsers();
    // With nobody else in the session, there is no picture to tell.
    if (!other) return;
    const isOn = await other.videoStatus.isOn();
    tell({ is: "picture", picture: isOn ? { id: other.userId } : "off" });
  }

  function listen(given: Sdk) {
    // Requests to a call that has just ended fail: ignore these errors.
    const on = (event: EventType, hear: (details: Details) => unknown) =>
      listeners.push(
        given.addListener(event, (details = {}) => void (async () => hear(details))().catch(() => undefined)),
      );
    on(EventType.onSessionJoin, async () => {
      isIn = true;
      // A failed request counts as an empty room, so that `joined` is still told.
      const others = await given.session.getRemoteUsers().catch(() => []);
      tell({ is: "joined", others: others.length > 0 });
      await Promise.all([lookAtOwn(given), lookAtOther(given)]);
    });
    on(EventType.onSessionLeave, () => isIn && tell({ is: "left", isFault: false }));
    // The handler doesn't check whose video has changed, so it looks at both sides.
    on(EventType.onUserVideoStatusChanged, () => Promise.all([lookAtOwn(given), lookAtOther(given)]));
    on(EventType.onUserAudioStatusChanged, () => lookAtOwn(given));
    on(EventType.onUserJoin, ({ remoteUsers = [] }) => {
      if (remoteUsers.length === 0) return;
      tell({ is: "other", here: true });
      return lookAtOther(given);
    });
    on(EventType.onUserLeave, ({ remoteUsers = [], leftUsers = [] }) => {
      // If one person leaves and another remains, `here` is still true.
      if (leftUsers.length > 0) tell({ is: "other", here: remoteUsers.length > 0 });
    });
    // A permission other than the microphone's is told as the camera.
    on(EventType.onRequireSystemPermission, ({ permissionType }) =>
      tell({
        is: "refused",
        device: permissionType === SystemPermissionType.Microphone ? "microphone" : "camera",
      }),
    );
    on(EventType.onError, () => tell({ is: "failed" }));
  }

  const picture = { hasMultiCamera: false, multiCameraIndex: "0", sharing: false, preview: false };
  return {
    room,
    ownPicture: (style) => (
      <ZoomView {...picture} userId={ownId} videoAspect={VideoAspect.PanAndScan} style={style} />
    ),
    otherPicture: (id, style) => (
      <ZoomView
        {...picture}
        key={id}
        userId={id}
        fullScreen
        videoAspect={VideoAspect.Original}
        style={style}
      />
    ),
    askForAccess: () => permissions.calls(),
    async join({ name, token, userName }) {
      const given = await sdk;
      // The user may have left while the SDK was starting.
      if (isOver) return;
      // Must precede `joinSession`: the listener in `HandOver` leaves a session that is joined
      // while this is false.
      isWanted = true;
      // Registered before joining, so that `onSessionJoin` isn't missed.
      listen(given);
      await given.joinSession({
        sessionName: name,
        token,
        userName,
        audioOptions: { connect: true, mute: false, autoAdjustSpeakerVolume: false },
        videoOptions: { localVideoOn: true },
        sessionIdleTimeoutMins: 5,
      });
    },
    leave() {
      // The SDK is shared: a second `leave` of an old call would end the session of the next one.
      if (isOver) return;
      isOver = true;
      isWanted = false;
      // Removed before leaving, so that the `onSessionLeave` caused by the next step isn't told.
      for (const listener of listeners) listener.remove();
      setUp?.leaveSession();
    },
    setMicrophone: async (on) => {
      const { audioHelper } = await sdk;
      return on ? audioHelper.unmuteAudio(ownId) : audioHelper.muteAudio(ownId);
    },
    setCamera: async (on) => {
      const { videoHelper } = await sdk;
      return on ? videoHelper.startVideo() : videoHelper.stopVideo();
    },
    switchCamera: async () => (await sdk).videoHelper.switchCamera(),
    record: async () => mustSucceed("Recording", await (await sdk).recordingHelper.startCloudRecording()),
    blurBackground: async () =>
      mustSucceed("Blurring", await (await sdk).virtualBackgroundHelper.setVirtualBackgroundItem("Blur")),
  };
};
