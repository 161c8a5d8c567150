import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** The other person's camera: what to show of it, switched off, or not heard of yet. */
export type OtherPicture = { id: string } | "off" | "none";

/** What a call service tells, maybe late, twice or never. */
export type CallEvent =
  | { is: "joined"; others: boolean }
  /** The room is over for this phone. */
  | { is: "left"; isFault: boolean }
  | { is: "failed" }
  /** A bad line: the service tries to mend it by itself. */
  | { is: "line"; isBroken: boolean }
  | { is: "other"; here: boolean }
  | { is: "picture"; picture: OtherPicture }
  /** What the own devices really do, whoever changed it. */
  | { is: "own"; microphone?: boolean; camera?: boolean }
  | { is: "refused"; device: "camera" | "microphone" };

export interface RoomToJoin {
  name: string;
  token: string;
  userName: string;
}

/** One call at one of the call services. Whatever it does after `leave` is nobody's business any more. */
export interface CallService {
  /** Has to be mounted while the call lasts, and shows nothing. */
  room?: ReactElement;
  ownPicture(style: StyleProp<ViewStyle>): ReactElement;
  otherPicture(id: string, style: StyleProp<ViewStyle>): ReactElement;
  /** Asks for camera and microphone, where the user hasn't decided yet. */
  askForAccess(): Promise<boolean>;
  join(room: RoomToJoin): Promise<unknown>;
  /** Lets go of room, camera and microphone, at whatever stage. */
  leave(): void;
  setMicrophone(on: boolean): unknown;
  setCamera(on: boolean): unknown;
  switchCamera(): unknown;
  /** Only some services record calls, and hide what is behind the user. */
  record?(): Promise<unknown>;
  blurBackground?(): Promise<unknown>;
}

export interface ServiceSettings {
  /** Where the browsers of a call find each other. */
  signalling: string;
  domain: string;
  appGroupId: string;
  writesLogs: boolean;
}

export type ConnectService = (tell: (event: CallEvent) => void, settings: ServiceSettings) => CallService;
