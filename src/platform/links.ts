import { Linking } from "react-native";
import { onLink } from "./arrivingLinks";

// Deep links that arrived before the app was ready (cold start). The phone reports each link only once.
const waiting: string[] = [];
const wait = (address: string): void => void waiting.push(address);
let receive = wait;
let latest: string | undefined;
let launch: Promise<string | null | undefined> | undefined;

/** Deep links into the app, and links that open outside of it. */
export const links = {
  async launchLink(): Promise<string | null> {
    const address = await (launch ?? Linking.getInitialURL());
    launch = undefined;
    // Android returns the latest link here, even if the running app has already received it.
    return address && address !== latest ? address : null;
  },
  /** Queues deep links until `follow` is called. Call this as early as possible. */
  keep() {
    launch = Linking.getInitialURL().catch(() => null);
    onLink((address) => {
      latest = address;
      receive(address);
    });
  },
  /** Handles queued and new deep links. Returns the cleanup function. */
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
