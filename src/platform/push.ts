import * as Notifications from "expo-notifications";
import { Platform } from "react-native";

/** A push notification with its data from the server. */
export interface PushNotification {
  platform: "ios" | "android" | "web";
  data: Record<string, unknown>;
  wasTapped: boolean;
}

interface Push {
  /** Name of the notification channel in Android's settings. */
  name: string;
  onToken(token: string): void;
  onNotification(notification: PushNotification): void;
}

Notifications.setNotificationHandler({
  // In the foreground the app shows notifications itself.
  handleNotification: async () => ({
    shouldShowBanner: false,
    shouldShowList: true,
    shouldPlaySound: false,
    shouldSetBadge: false,
  }),
});

function received({ request }: Notifications.Notification, wasTapped: boolean): PushNotification {
  const trigger = request.trigger as Partial<Notifications.PushNotificationTrigger> | null;
  const data = trigger?.payload ?? trigger?.remoteMessage?.data ?? request.content.data ?? {};
  return { platform: Platform.OS as "ios" | "android", data, wasTapped };
}

let stopListening: (() => void) | undefined;

/**
 * Requests permission, registers for push and listens for notifications. A second call replaces the first. The
 * notification that launched the app (cold start) is delivered once.
 */
export async function startPush({ name, onToken, onNotification }: Push): Promise<void> {
  stopListening?.();
  const tapped = ({ notification }: Notifications.NotificationResponse) => {
    Notifications.clearLastNotificationResponse();
    onNotification(received(notification, true));
  };
  const subscriptions = [
    Notifications.addPushTokenListener(({ data }) => onToken(String(data))),
    Notifications.addNotificationReceivedListener((each) => onNotification(received(each, false))),
    Notifications.addNotificationResponseReceivedListener(tapped),
  ];
  stopListening = () => {
    for (const subscription of subscriptions) subscription.remove();
  };
  const launch = Notifications.getLastNotificationResponse();
  if (launch) tapped(launch);

  // Android 13 shows the permission dialog only after a notification channel exists.
  if (Platform.OS === "android") {
    const importance = Notifications.AndroidImportance.HIGH;
    await Notifications.setNotificationChannelAsync("messages", { name, importance });
  }
  await Notifications.requestPermissionsAsync();
  onToken(String((await Notifications.getDevicePushTokenAsync()).data));
}
