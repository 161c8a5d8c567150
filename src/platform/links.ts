import { Linking } from "react-native";
import { onLink } from "./arrivingLinks";

// The phone tells of a link once, whether anybody can follow it yet or not.
const waiting: string[] = [];
const wait = (address: string): void => void waiting.push(address);
let receive = wait;
let latest: string | undefined;
let launch: Promise<string | null | undefined> | undefined;

/** Links into the app and out of it. */
export const links = {
  async launchLink(): Promise<string | null> {
    const address = await (launch ?? Linking.getInitialURL());
    launch = undefined;
    // Android names the latest link, also one that the running app has been told of.
    return address && address !== latest ? address : null;
  },
  /** Keeps the links that are opened before somebody follows them. To be called as early as possible. */
  keep() {
    launch = Linking.getInitialURL().catch(() => null);
    onLink((address) => {
      latest = address;
      receive(address);
    });
  },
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
