/*
 * Runs a call through the Twilio component, which must be mounted because commands go through its
 * ref. `join` and the device switches wait for the promise `room`, which the first mount fulfils,
 * and handlers on the component translate its events into `tell`. `leave` doesn't wait: it uses
 * `current` and sets `isOver`, so it works before and after mounting.
 */
import {
  type TrackEventCbArgs,
  TwilioVideo,
  TwilioVideoLocalView,
  TwilioVideoParticipantView,
} from "@twilio/video-react-native-sdk";
import { permissions } from "../permissions";
import type { ConnectService } from "./service";

export const twilio: ConnectService = (tell) => {
  let mounted: (room: TwilioVideo) => void;
  const room = new Promise<TwilioVideo>((resolve) => {
    mounted = resolve;
  });
  let current: TwilioVideo | null = null;
  let isOver = false;
  // React passes null when the component unmounts. Keeping the last one lets `leave` still reach
  // it.
  const hold = (component: TwilioVideo | null) => {
    if (component) mounted(component);
    current = component ?? current;
  };
  // A video track is identified by the participant's id and its own.
  const show = ({ participant, track }: TrackEventCbArgs) =>
    tell({ is: "picture", picture: track.enabled ? { id: `${participant.sid} ${track.trackSid}` } : "off" });

  return {
    room: (
      <TwilioVideo
        ref={hold}
        // The list of participants includes the user.
        onRoomDidConnect={({ participants, localParticipant }) =>
          tell({ is: "joined", others: participants.some(({ sid }) => sid !== localParticipant.sid) })
        }
        onRoomDidDisconnect={({ error }) => tell({ is: "left", isFault: Boolean(error) })}
        onRoomDidFailToConnect={() => tell({ is: "failed" })}
        onRoomIsReconnecting={() => tell({ is: "line", isBroken: true })}
        onRoomDidReconnect={() => tell({ is: "line", isBroken: false })}
        onRoomParticipantDidConnect={() => tell({ is: "other", here: true })}
        onRoomParticipantDidDisconnect={() => tell({ is: "other", here: false })}
        onParticipantAddedVideoTrack={show}
        onParticipantEnabledVideoTrack={({ participant, track }) =>
          show({ participant, track: { ...track, enabled: true } })
        }
        onParticipantDisabledVideoTrack={() => tell({ is: "picture", picture: "off" })}
        onParticipantRemovedVideoTrack={() => tell({ is: "picture", picture: "none" })}
      />
    ),
    ownPicture: (style) => <TwilioVideoLocalView enabled applyZOrder scaleType="fill" style={style} />,
    otherPicture(id, style) {
      // Takes apart the id built in `show`: "PA1 MT2" gives participant PA1 and track MT2. The key
      // mounts a new view when either changes.
      const [participantSid = "", videoTrackSid = ""] = id.split(" ");
      return (
        <TwilioVideoParticipantView
          key={id}
          trackIdentifier={{ participantSid, videoTrackSid }}
          scaleType="fill"
          style={style}
        />
      );
    },
    async askForAccess() {
      const isGranted = await permissions.calls();
      if (isGranted) tell({ is: "own", microphone: true, camera: true });
      return isGranted;
    },
    async join({ name, token }) {
      const entrance = await room;
      // The user may have left while this waited for mounting, and `leave` would not run again to
      // end the connection.
      if (!isOver) entrance.connect({ roomName: name, accessToken: token });
    },
    // Before mounting there is nothing to disconnect; `isOver` then stops a waiting `join`.
    leave() {
      isOver = true;
      current?.disconnect();
    },
    // Tells the state that the library returns, not the one requested.
    setMicrophone: async (on) => tell({ is: "own", microphone: await (await room).setLocalAudioEnabled(on) }),
    setCamera: async (on) => tell({ is: "own", camera: await (await room).setLocalVideoEnabled(on) }),
    switchCamera: async () => (await room).flipCamera(),
  };
};
