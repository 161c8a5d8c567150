import { AppState } from "react-native";

/** Tells when the app comes to the foreground and when it leaves it. */
export const watchAppState = (report: (inForeground: boolean) => void): (() => void) => {
  const subscription = AppState.addEventListener("change", (state) => report(state === "active"));
  // Without a window, as in tests, there is nothing to watch.
  return () => subscription?.remove();
};
