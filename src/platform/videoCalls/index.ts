// Common interface for all video call services. Each SDK is loaded with its first call (lazy).
import type { ConnectService } from "./service";

export type { CallEvent, CallService, ConnectService, OtherPicture } from "./service";

export const callServices: Record<"twilio" | "Zoom", ConnectService> = {
  twilio: (...call) => (require("./twilio") as typeof import("./twilio")).twilio(...call),
  Zoom: (...call) => (require("./zoom") as typeof import("./zoom")).zoom(...call),
};
