import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** The other person's video: its id, camera off, or not known yet. */
export type OtherPicture = { id: string } | "off" | "none";

/** Events of a call service. They may arrive late, twice or never. */
export type CallEvent =
  | { is: "joined"; others: boolean }
  /** The call has ended on this phone. */
  | { is: "left"; isFault: boolean }
  | { is: "failed" }
  /** Connection quality: while broken, the service reconnects by itself. */
  | { is: "line"; isBroken: boolean }
  | { is: "other"; here: boolean }
  | { is: "picture"; picture: OtherPicture }
  /** Actual state of the user's own microphone and camera. */
  | { is: "own"; microphone?: boolean; camera?: boolean }
  | { is: "refused"; device: "camera" | "microphone" };

export interface RoomToJoin {
  name: string;
  token: string;
  userName: string;
}

/** One call. Events after `leave` are ignored. */
export interface CallService {
  /** Component that must stay mounted during the call; it renders nothing visible. */
  room?: ReactElement;
  ownPicture(style: StyleProp<ViewStyle>): ReactElement;
  otherPicture(id: string, style: StyleProp<ViewStyle>): ReactElement;
  /** Requests camera and microphone permission if needed. */
  askForAccess(): Promise<boolean>;
  join(room: RoomToJoin): Promise<unknown>;
  /** Leaves the call and releases camera and microphone. Safe to call at any time, even while joining. */
  leave(): void;
  setMicrophone(on: boolean): unknown;
  setCamera(on: boolean): unknown;
  switchCamera(): unknown;
  /** Only some services can record calls and blur the background. */
  record?(): Promise<unknown>;
  blurBackground?(): Promise<unknown>;
}

export interface ServiceSettings {
  /** URL of the signalling server for calls between browsers. */
  signalling: string;
  domain: string;
  appGroupId: string;
  writesLogs: boolean;
}

export type ConnectService = (tell: (event: CallEvent) => void, settings: ServiceSettings) => CallService;
