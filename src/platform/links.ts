import { Linking } from "react-native";
import { onLink } from "./arrivingLinks";

/** Links into the app and out of it. */
export const links = {
  launchLink: async (): Promise<string | null> => (await Linking.getInitialURL()) ?? null,
  onLink,
  canOpen: (address: string): Promise<boolean> => Linking.canOpenURL(address),
  open: (address: string): Promise<unknown> => Linking.openURL(address),
  openAppSettings: (): Promise<void> => Linking.openSettings(),
};
