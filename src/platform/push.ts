import * as Notifications from "expo-notifications";
import { Platform } from "react-native";

/** A push notification with whatever the server put into it. */
export interface PushNotification {
  platform: "ios" | "android" | "web";
  data: Record<string, unknown>;
  wasTapped: boolean;
}

interface Push {
  /** How the phone's settings name the app's notifications. */
  name: string;
  onToken(token: string): void;
  onNotification(notification: PushNotification): void;
}

Notifications.setNotificationHandler({
  // The app itself shows what arrives while it is open.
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
 * Asks the user's permission, registers the phone and listens; a second call takes the place of the first. A
 * notification that launched the app is handed over once.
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

  // Android 13 asks for permission only once there is something to permit.
  if (Platform.OS === "android") {
    const importance = Notifications.AndroidImportance.HIGH;
    await Notifications.setNotificationChannelAsync("messages", { name, importance });
  }
  await Notifications.requestPermissionsAsync();
  onToken(String((await Notifications.getDevicePushTokenAsync()).data));
}
