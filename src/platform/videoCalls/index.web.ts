import { browser } from "./browser";

export type { CallEvent, CallService, ConnectService, OtherPicture, RoomToJoin } from "./service";

/** In a browser the local service brings both sides together, whichever call service the project has chosen. */
export const callServices = { twilio: browser, Zoom: browser };
