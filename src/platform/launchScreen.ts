import { hide, preventAutoHideAsync } from "expo-splash-screen";

/** The native splash screen, shown until the JavaScript has loaded. */
export const launchScreen = {
  /** Prevents the splash screen from hiding automatically. Call this as early as possible. */
  keep: () => void preventAutoHideAsync().catch(() => undefined),
  hide,
};
