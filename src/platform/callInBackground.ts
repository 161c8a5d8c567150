import { requireNativeModule } from "expo";
import { Platform } from "react-native";

interface NoticeService {
  startNotificationService(title: string, text: string): void;
  controlNotificationService(stops: boolean): void;
}
const service = () => requireNativeModule<NoticeService>("StopZoomServiceModule");

/**
 * Keeps a call running while the app is in the background. Android requires a foreground service with a notification,
 * which can only be started while the app is in the foreground; iOS needs nothing.
 */
export const callInBackground = {
  start(title: string, text: string) {
    if (Platform.OS === "android") service().startNotificationService(title, text);
  },
  stop() {
    if (Platform.OS === "android") service().controlNotificationService(true);
  },
};
