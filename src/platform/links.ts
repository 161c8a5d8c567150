import { Linking } from "react-native";
import { onLink } from "./arrivingLinks";

// The phone tells of a link once, whether anybody can follow it yet or not.
const waiting: string[] = [];
const wait = (address: string): void => void waiting.push(address);
let receive = wait;

/** Links into the app and out of it. */
export const links = {
  launchLink: async (): Promise<string | null> => (await Linking.getInitialURL()) ?? null,
  /** Keeps the links that are opened before somebody follows them. To be called as early as possible. */
  keep: () => void onLink((address) => receive(address)),
  /** Follows the links that are opened while the app runs. Gives the way to stop. */
  follow(open: (address: string) => void): () => void {
    receive = open;
    for (const address of waiting.splice(0)) open(address);
    return () => {
      receive = wait;
    };
  },
  open: (address: string): Promise<unknown> => Linking.openURL(address),
  openAppSettings: (): Promise<void> => Linking.openSettings(),
};
