import { Linking } from "react-native";

/** Links into the app and out of it. */
export const links = {
  launchLink: async (): Promise<string | null> => (await Linking.getInitialURL()) ?? null,
  onLink: (receive: (address: string) => void): (() => void) => {
    const subscription = Linking.addEventListener("url", ({ url }) => receive(url));
    return () => subscription.remove();
  },
  canOpen: (address: string): Promise<boolean> => Linking.canOpenURL(address),
  open: (address: string): Promise<unknown> => Linking.openURL(address),
  openAppSettings: (): Promise<void> => Linking.openSettings(),
};
