import { Linking } from "react-native";

/** Links that are opened while the app runs. Gives the way to stop listening. */
export function onLink(receive: (address: string) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => receive(url));
  return () => subscription.remove();
}
