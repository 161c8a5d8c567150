import { Linking } from "react-native";
import { onLink } from "./arrivingLinks";

/** Links into the app and out of it. */
export const links = {
  launchLink: async (): Promise<string | null> => (await Linking.getInitialURL()) ?? null,
  onLink,
  open: (address: string): Promise<unknown> => Linking.openURL(address),
  openAppSettings: (): Promise<void> => Linking.openSettings(),
};
