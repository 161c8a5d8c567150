import { Linking } from "react-native";

/** Deep links opened while the app is running. Returns the cleanup function. */
export function onLink(receive: (address: string) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => receive(url));
  return () => subscription.remove();
}
