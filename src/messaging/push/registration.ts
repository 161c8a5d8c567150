import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { startPush } from "../../platform/push";
import { followPush } from "./followPush";

interface Registration {
  pushNotificationToken: string | null;
}

export const pushNotificationReducer: Slice<Registration> = sliceReducer(
  { pushNotificationToken: null },
  {
    PUSH_NOTIFICATION_SUCCESS: ({ token }: { token: { token: string } }) => ({
      pushNotificationToken: token.token,
    }),
  },
);

/** The device token that the server sends push notifications to. */
export const pushToken = (state: RootState) => state.pushNotificationReducer.pushNotificationToken;

/** Registers for push notifications and handles them. Idempotent. */
export const pushNotificationService = (): Thunk<Promise<void>> => async (dispatch) => {
  try {
    await startPush({
      name: Strings.APP_NOTICES.SPOKEN.NOTIFICATIONS,
      onToken(token) {
        dispatch({ type: "PUSH_NOTIFICATION_SUCCESS", token: { token } });
        deviceStorage.write("PUSH_TOKEN", token);
      },
      onNotification: (notification) => dispatch(followPush(notification)).catch(() => undefined),
    });
  } catch {
    // No permission or no push service: the app works without push notifications.
  }
};
