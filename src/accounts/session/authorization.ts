import { checkNetwork } from "../../core/connectivity";
import { navigationRef, resetNavigation } from "../../core/navigation";
import { type Slice, sliceReducer } from "../../core/remote";
import { isSignedIn } from "../../core/session/authorization";
import type { Thunk } from "../../core/state";
import { updatePreservedMessageText } from "../../messaging/data";
import { readConnectivity } from "../../platform/connectivity";

const authorizationReducer: Slice<{ loggedInPayload: string | null }> = sliceReducer(
  { loggedInPayload: null },
  { USER_LOGGED_IN: ({ loggedInPayload }: { loggedInPayload: string }) => ({ loggedInPayload }) },
);
export default authorizationReducer;

/** Where the app begins, by whether somebody is signed in on this device and what is known of the connection. */
export function firstRoute(signedIn: boolean, online: boolean | null | undefined) {
  if (signedIn) return online === true || online === undefined ? "SplashScreen" : "DrawerNavigator";
  return online === true ? "WelcomeScreen" : "SplashScreen";
}

/** The check at every start: notes the connection, looks for a stored sign-in and shows the fitting screen. */
export const authorization = (): Thunk<Promise<void>> => async (dispatch) => {
  await dispatch(updatePreservedMessageText());
  const record = await readConnectivity().catch(() => null);
  if (!record) return;
  await dispatch(checkNetwork(record));
  const signedIn = await isSignedIn();
  dispatch(signedIn ? { type: "USER_LOGGED_IN", loggedInPayload: "true" } : { type: "USER_LOGGED_OUT" });
  if (navigationRef.currentRoute()) resetNavigation(firstRoute(signedIn, record.isConnected));
};
