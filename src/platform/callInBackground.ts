import { requireNativeModule } from "expo";
import { Platform } from "react-native";

interface NoticeService {
  startNotificationService(title: string, text: string): void;
  controlNotificationService(stops: boolean): void;
}
const service = () => requireNativeModule<NoticeService>("StopZoomServiceModule");

/**
 * Lets a call go on while the user looks at another app. Android wants a notice for it, and lets only an app that is on
 * the screen begin; an iPhone allows it as it is.
 */
export const callInBackground = {
  start(title: string, text: string) {
    if (Platform.OS === "android") service().startNotificationService(title, text);
  },
  stop() {
    if (Platform.OS === "android") service().controlNotificationService(true);
  },
};
