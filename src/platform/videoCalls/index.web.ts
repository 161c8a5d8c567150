import { browser } from "./browser";

export type { CallEvent, CallService, ConnectService, OtherPicture, RoomToJoin } from "./service";

/** In browsers all calls use the local service, whichever call service the project has. */
export const callServices = { twilio: browser, Zoom: browser };
