// Push notifications.
import { emitFromExpo, type Fake, idle } from "./modules.ts";
import { permissionAnswer } from "./permissions.ts";

/**
 * Works once `install` has registered the emitter module. It reaches the listeners the app has
 * added by then, and leaves `lastTapped` alone.
 */
export const tapNotification = (response: object) =>
  emitFromExpo("ExpoNotificationsEmitter", "onDidReceiveNotificationResponse", response);

export const push: Fake = (launch) => {
  // The notification that the app was launched from, if any. The app can read it repeatedly until
  // it clears it, after which the answer is null for the rest of this launch.
  let lastTapped = launch.notification ?? null;
  return {
    expoModules: {
      ExpoNotificationPermissionsModule: {
        requestPermissionsAsync: permissionAnswer(launch),
        getPermissionsAsync: permissionAnswer(launch),
      },
      ExpoPushTokenManager: { getDevicePushTokenAsync: async () => "push-token" },
      ExpoNotificationsEmitter: {
        getLastNotificationResponse: () => lastTapped,
        // Written as a closure over `lastTapped`, so the change is seen by the getter above.
        clearLastNotificationResponse() {
          lastTapped = null;
        },
      },
      ...idle(
        "ExpoBackgroundNotificationTasksModule",
        "ExpoBadgeModule",
        "ExpoNotificationCategoriesModule",
        "ExpoNotificationChannelGroupManager",
        "ExpoNotificationChannelManager",
        "ExpoNotificationPresenter",
        "ExpoNotificationScheduler",
        "ExpoNotificationsHandlerModule",
        "ExpoTopicSubscriptionModule",
        "NotificationsServerRegistrationModule",
      ),
    },
  };
};
