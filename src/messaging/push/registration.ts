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

/** What the server reaches this phone by. */
export const pushToken = (state: RootState) => state.pushNotificationReducer.pushNotificationToken;

/** Registers the phone for push notifications and follows them. Screens may call it as often as they like. */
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
    // Without permission or the platform's service the app works, only quieter.
  }
};
