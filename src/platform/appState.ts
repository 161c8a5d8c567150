import { AppState } from "react-native";

/** Reports when the app comes to the foreground or goes to the background. Returns the cleanup function. */
export const watchAppState = (report: (inForeground: boolean) => void): (() => void) => {
  const subscription = AppState.addEventListener("change", (state) => report(state === "active"));
  // Tests run without a window: there is nothing to watch.
  return () => subscription?.remove();
};
