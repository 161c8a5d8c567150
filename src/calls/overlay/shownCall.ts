import { StyleSheet } from "react-native";
import type { Call, CallView } from "../call/Call";
import type { CalledChannel, ServiceProvider } from "../records";

/** What both sizes of a call are drawn from. */
export interface ShownCall {
  call: Call;
  view: CallView;
  channel: CalledChannel;
  provider: ServiceProvider;
  onMinimise: () => void;
}

/** The other one as their camera shows them; null while it doesn't. A face that stands still says nothing. */
export const otherPicture = ({ call, view }: Pick<ShownCall, "call" | "view">) =>
  view.other === "here" && !view.isLineBroken && typeof view.picture === "object"
    ? call.service.otherPicture(view.picture.id, StyleSheet.absoluteFill)
    : null;
