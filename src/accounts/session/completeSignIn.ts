import { logEventForAnalytics } from "../../core/analytics";
import { setBugsnagMetaData } from "../../core/crashReports";
import { showToast } from "../../core/messages";
import { navigationRef } from "../../core/navigation";
import type { SignInDocument } from "../../core/session/signInDocument";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { type Credentials, signIn } from "./signIn";

/** Makes the device a signed-in one and starts the app with the new session. */
export async function completeSignIn(session: SignInDocument, { counted = true } = {}) {
  const isStored =
    (await deviceStorage.write("USER_DATA", session)) && (await deviceStorage.write("LOGGED_IN", "true"));
  if (!isStored) {
    // Half a sign-in would only lead from one refusal to the next.
    await deviceStorage.remove("USER_DATA", "LOGGED_IN");
    return showToast(Strings.APP_NOTICES.SOMETHING_WENT_WRONG, { long: true });
  }
  if (counted) logEventForAnalytics("signIn");
  await setBugsnagMetaData();
  navigationRef.reset("SplashScreen");
}

/** Signs in with name and password and opens the app, whichever screen shows by then. */
export const enter =
  (who: Credentials, options?: { counted?: boolean }): Thunk<Promise<void>> =>
  async (dispatch) =>
    completeSignIn(await dispatch(signIn(who)), options);
