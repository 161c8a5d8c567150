import { hide, preventAutoHideAsync } from "expo-splash-screen";

/** The picture that the phone itself shows while the app's code loads. */
export const launchScreen = {
  /** It stays until it is told to go. To be called as early as possible. */
  keep: () => void preventAutoHideAsync().catch(() => undefined),
  hide,
};
