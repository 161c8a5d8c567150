// Video calls, one way for all services. Each one's library is read when the first call through it begins.
import type { ConnectService } from "./service";

export type { CallEvent, CallService, ConnectService, OtherPicture } from "./service";

export const callServices: Record<"twilio" | "Zoom", ConnectService> = {
  twilio: (...call) => (require("./twilio") as typeof import("./twilio")).twilio(...call),
  Zoom: (...call) => (require("./zoom") as typeof import("./zoom")).zoom(...call),
};
