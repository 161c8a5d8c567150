import { StyleSheet } from "react-native";
import type { Call, CallView } from "../call/Call";
import type { CalledChannel, ServiceProvider } from "../records";

export interface ShownCall {
  call: Call;
  view: CallView;
  channel: CalledChannel;
  provider: ServiceProvider;
  onMinimise: () => void;
}

/** The other person's video. Null while their camera is off or the connection is interrupted. */
export const otherPicture = ({ call, view }: Pick<ShownCall, "call" | "view">) =>
  view.other === "here" && !view.isLineBroken && typeof view.picture === "object"
    ? call.service.otherPicture(view.picture.id, StyleSheet.absoluteFill)
    : null;
