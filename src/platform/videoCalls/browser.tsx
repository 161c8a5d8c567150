/*
 * Runs a call between two browsers over WebRTC, with a WebSocket carrying the signalling as JSON.
 * The side that hears `arrived` makes the offer, the side that receives the offer answers, and
 * both exchange candidates. `hear` handles incoming words one at a time, `say` sends words, and
 * `tell` reports to the app. The methods share `own`, `socket`, `peer` and the stream `other`,
 * which stays the same object while connections are replaced.
 */
import { type CSSProperties, useCallback } from "react";
import { StyleSheet, View } from "react-native";
import type { ConnectService } from "./service";

/**
 * `entered`, `arrived` and `gone` are only received here; the other three travel in both
 * directions.
 */
type Word =
  | { is: "entered"; others: boolean }
  | { is: "arrived" }
  | { is: "gone" }
  | { is: "camera"; on: boolean }
  | { is: "description"; description: RTCSessionDescriptionInit }
  | { is: "candidate"; candidate: RTCIceCandidateInit };

/** WebRTC calls between two browsers. The local service relays the signalling; picture and sound go directly. */
export const browser: ConnectService = (tell, { signalling }) => {
  let own: MediaStream | undefined;
  let socket: WebSocket | undefined;
  let peer: RTCPeerConnection | undefined;
  let isOver = false;
  let isOtherCameraOn = true;
  const other = new MediaStream();
  const say = (word: Word) => socket?.readyState === WebSocket.OPEN && socket.send(JSON.stringify(word));
  const isCameraOn = () => own?.getVideoTracks()[0]?.enabled === true;

  // Tells nothing while the camera is on but no track delivers video yet. The last reported
  // picture then stays until `onunmute` calls this again.
  function showOther() {
    const [track] = other.getVideoTracks();
    if (!isOtherCameraOn) tell({ is: "picture", picture: "off" });
    else if (track && !track.muted) tell({ is: "picture", picture: { id: track.id } });
  }

  function closePeer() {
    peer?.close();
    peer = undefined;
    // Only the tracks are removed: the audio and video elements keep this stream object, and the
    // next connection fills it again.
    for (const track of other.getTracks()) other.removeTrack(track);
  }

  function connectPeer(): RTCPeerConnection {
    closePeer();
    const connection = new RTCPeerConnection();
    peer = connection;
    // Tracks must be added before `describe`, or the offer or answer would lack this side's
    // picture and sound.
    for (const track of own?.getTracks() ?? []) connection.addTrack(track);
    connection.onicecandidate = ({ candidate }) => {
      if (candidate) say({ is: "candidate", candidate: candidate.toJSON() });
    };
    connection.onconnectionstatechange = () => {
      const state = connection.connectionState;
      if (state !== "closed") tell({ is: "line", isBroken: state === "disconnected" || state === "failed" });
    };
    connection.ontrack = ({ track }) => {
      other.addTrack(track);
      // Remote tracks start muted and unmute when data arrives.
      track.onunmute = showOther;
      showOther();
    };
    return connection;
  }

  async function describe(connection: RTCPeerConnection) {
    // Without an argument, the browser creates what the state calls for: an answer after a remote
    // offer, otherwise an offer.
    await connection.setLocalDescription();
    if (connection.localDescription)
      say({ is: "description", description: connection.localDescription.toJSON() });
  }

  async function hear(word: Word) {
    if (word.is === "entered") {
      tell({ is: "joined", others: word.others });
      say({ is: "camera", on: isCameraOn() });
    } else if (word.is === "arrived") {
      tell({ is: "other", here: true });
      say({ is: "camera", on: isCameraOn() });
      await describe(connectPeer());
    } else if (word.is === "gone") {
      closePeer();
      tell({ is: "other", here: false });
    } else if (word.is === "camera") {
      isOtherCameraOn = word.on;
      showOther();
    } else if (word.is === "candidate") await peer?.addIceCandidate(word.candidate);
    else {
      // An offer starts a fresh connection, while an answer belongs to the one that made the
      // offer. After `gone` there is no peer, so a late answer does nothing.
      const connection = word.description.type === "offer" ? connectPeer() : peer;
      await connection?.setRemoteDescription(word.description);
      if (connection && word.description.type === "offer") await describe(connection);
    }
  }

  const letGo = (stream?: MediaStream) => stream?.getTracks().forEach((track) => void track.stop());
  return {
    room: <Sound stream={other} />,
    ownPicture: (style) => <Picture stream={own} style={style} isMirrored />,
    otherPicture: (_, style) => <Picture stream={other} style={style} />,
    async askForAccess() {
      const stream = await navigator.mediaDevices.getUserMedia({
        audio: true,
        video: { facingMode: "user" },
      });
      // If the user left while the browser was still asking, `leave` found no stream to stop, so
      // it is stopped here.
      if (isOver) letGo(stream);
      own = stream;
      tell({ is: "own", microphone: true, camera: true });
      return true;
    },
    join: ({ token }) =>
      new Promise<void>((resolve, reject) => {
        if (isOver) return;
        socket = new WebSocket(`${signalling}?token=${encodeURIComponent(token)}`);
        // Queue: signalling messages must be processed in order (an answer only after its offer).
        let heard: Promise<unknown> = Promise.resolve();
        socket.onmessage = ({ data }) => {
          // The catch keeps the queue going: without it, one failed word would make it skip all
          // later ones.
          heard = heard.then(() => (isOver ? undefined : hear(JSON.parse(data)))).catch(() => undefined);
        };
        socket.onopen = () => resolve();
        socket.onerror = reject;
        socket.onclose = () => tell({ is: "left", isFault: true });
      }),
    leave() {
      isOver = true;
      letGo(own);
      closePeer();
      socket?.close();
    },
    setMicrophone(on) {
      for (const track of own?.getAudioTracks() ?? []) track.enabled = on;
      tell({ is: "own", microphone: on });
    },
    setCamera(on) {
      for (const track of own?.getVideoTracks() ?? []) track.enabled = on;
      tell({ is: "own", camera: on });
      // A disabled track still sends black frames, so the other side must be told that the camera
      // is off.
      say({ is: "camera", on });
    },
    // Not supported: computers usually have one camera.
    switchCamera() {},
  };
};

/** Separate from the picture, so that sound plays while the camera is off. */
function Sound({ stream }: { stream: MediaStream }) {
  // biome-ignore lint/a11y/useMediaCaption: live calls have no captions
  return <audio autoPlay ref={usePlaying(stream)} />;
}

interface PictureProps {
  stream: MediaStream | undefined;
  style: Parameters<typeof View>[0]["style"];
  isMirrored?: boolean;
}

function Picture({ stream, style, isMirrored }: PictureProps) {
  return (
    <View style={[styles.frame, style]}>
      <video
        autoPlay
        muted
        playsInline
        ref={usePlaying(stream)}
        style={isMirrored ? { ...filling, transform: "scaleX(-1)" } : filling}
      />
    </View>
  );
}

/**
 * Memoised by stream: a new ref function on each render would make React detach and reattach it,
 * setting `srcObject` again. A new stream brings a new function, which React calls with the
 * mounted element.
 */
const usePlaying = (stream: MediaStream | undefined) =>
  useCallback(
    (element: HTMLMediaElement | null) => {
      if (element && stream) element.srcObject = stream;
    },
    [stream],
  );

const filling: CSSProperties = { width: "100%", height: "100%", objectFit: "cover" };
const styles = StyleSheet.create({ frame: { overflow: "hidden" } });
