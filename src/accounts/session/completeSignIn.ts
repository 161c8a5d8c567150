import { logEventForAnalytics } from "../../core/analytics";
import { setBugsnagMetaData } from "../../core/crashReports";
import { navigationRef } from "../../core/navigation";
import type { SignInDocument } from "../../core/session/signInDocument";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { type Credentials, signIn } from "./signIn";

/** Makes the device a signed-in one and starts the app with the new session. */
export async function completeSignIn(session: SignInDocument, { counted = true } = {}) {
  await deviceStorage.write("USER_DATA", session);
  await deviceStorage.write("LOGGED_IN", "true");
  if (counted) logEventForAnalytics("signIn");
  await setBugsnagMetaData();
  navigationRef.reset("SplashScreen");
}

/** Signs in with name and password and opens the app, whichever screen shows by then. */
export const enter =
  (who: Credentials, options?: { counted?: boolean }): Thunk<Promise<void>> =>
  async (dispatch) =>
    completeSignIn(await dispatch(signIn(who)), options);
