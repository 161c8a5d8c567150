// Twilio's call library: a module on iOS, a view with numbered commands on Android. Every room can be entered.
import { emit, later } from "./host.ts";
import type { Fake } from "./modules.ts";
import { fire, onCommand } from "./views.ts";

const androidView = "RNCustomTwilioVideoView";
const connectCommand = "1";
const roomEvents = [
  "onRoomDidConnect",
  "onRoomDidDisconnect",
  "onRoomDidFailToConnect",
  "onRoomParticipantDidConnect",
  "onRoomParticipantDidDisconnect",
  "onParticipantAddedVideoTrack",
];
const videoViews = [
  "RNTwilioVideoPreview",
  "RNTwilioRemotePreview",
  "RNTwilioScreenSharePreview",
  "RCTTWLocalVideoView",
  "RCTTWRemoteVideoView",
  "RCTTWScreenShareView",
];

/** Sends an event of the room that was entered last. */
let tell: ((event: string, data: object) => void) | undefined;

/**
 * Replaces `tell` before the first event, so `answerTwilio` speaks to the room entered last. The
 * function passed in decides how an event is spelt and where it goes, which keeps the events
 * themselves alike on both platforms.
 */
function enter(room: NonNullable<typeof tell>) {
  tell = room;
  tell("RoomDidConnect", { participants: [{ sid: "me" }], localParticipant: { sid: "me" } });
}

export function answerTwilio(): void {
  const participant = { sid: "other" };
  // Does nothing until a room has been entered. Both events carry the same `sid`, which ties the
  // track to the participant announced just before.
  tell?.("RoomParticipantDidConnect", { participant });
  tell?.("ParticipantAddedVideoTrack", { participant, track: { trackSid: "camera", enabled: true } });
}

const TWVideoModule = {
  // The module's events begin in lower case: `RoomDidConnect` is emitted as `roomDidConnect`.
  connect: () =>
    later(() => enter((event, data) => emit(event.charAt(0).toLowerCase() + event.slice(1), data))),
  setLocalAudioEnabled: async (isOn: boolean) => isOn,
  setLocalVideoEnabled: async (isOn: boolean) => isOn,
};

export const twilio: Fake = ({ platform }) => {
  onCommand(({ tag, name }, command) => {
    // Listeners get the commands of all views, hence the check of the name. `tag` stays in the
    // closure, so later events reach this same view, `RoomDidConnect` as `topRoomDidConnect`.
    if (name === androidView && command === connectCommand)
      enter((event, data) => fire(tag, `top${event}`, data));
  });
  return {
    modules: platform === "ios" ? { TWVideoModule } : undefined,
    legacyViews: {
      [androidView]: roomEvents,
      ...Object.fromEntries(videoViews.map((name) => [name, ["trackSid", "trackIdentifier"]])),
    },
  };
};
