import { logEventForAnalytics } from "../../core/analytics";
import { setBugsnagMetaData } from "../../core/crashReports";
import { Abandoned } from "../../core/http";
import { showToast } from "../../core/messages";
import { navigationRef } from "../../core/navigation";
import { rememberedSignIn, userSignInInfo } from "../../core/session/rememberedSignIn";
import { type SignInDocument, sessionUser, signedInUserId } from "../../core/session/signInDocument";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { sendAllTexts } from "../../messaging/data";
import { dropAdmission } from "../signUp/admission";
import { agreesToSignOut } from "./agreesToSignOut";
import { type Credentials, signIn } from "./signIn";
import { endSession, forgetUser } from "./signOut";

const notTheUsers = ["ENGLISH", "PUSH_TOKEN"] as const;

/** Without a sign-out in between, the same user goes on where the session was lost; anybody else starts afresh. */
const makeRoomFor =
  (session: SignInDocument): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Links lead to the sign-in page also while somebody is signed in.
    const present = await signedInUserId();
    // A session may have been lost, and left behind what its user has written.
    const last = present ?? (await deviceStorage.read("LAST_USER"));
    if (!last || last === sessionUser(session)?.id) return;
    if (present) {
      if (!(await agreesToSignOut("ANOTHER_USER"))) {
        // The form has noted the newcomer's password, which must not stand for the present user's.
        dispatch(userSignInInfo({}));
        throw new Abandoned("The user stays signed in");
      }
      await dispatch(endSession()).catch(() => undefined);
    }
    const userData = rememberedSignIn(getState());
    const kept = await Promise.all(notTheUsers.map((key) => deviceStorage.read(key)));
    dispatch(forgetUser());
    await deviceStorage.clear();
    // Only now: what the store had saved before went with the rest.
    dispatch(userSignInInfo(userData));
    for (const [place, key] of notTheUsers.entries()) {
      const value = kept[place];
      if (value) await deviceStorage.write(key, value);
    }
  };

/** How somebody has come by the session. */
type Way = "password" | "new profile" | "link";

/** The app opens in the project that the user was in last. A link leaves nobody else's password behind. */
const noteNewcomer =
  (session: SignInDocument, way: Way): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id, attributes } = sessionUser(session) ?? {};
    if (id) await deviceStorage.write("LAST_USER", id);
    const project = attributes?.last_accessed_project_id;
    if (project) await deviceStorage.write("LAST_ACCESSED_PROJECT_ID", String(project));
    else if (way !== "link") await deviceStorage.remove("LAST_ACCESSED_PROJECT_ID");
    if (way === "link" && rememberedSignIn(getState()).userId !== id) dispatch(userSignInInfo({}));
  };

/** Makes the device a signed-in one and starts the app with the new session. */
export const completeSignIn =
  (session: SignInDocument, way: Way = "password"): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(makeRoomFor(session));
    const isStored =
      (await deviceStorage.write("USER_DATA", session)) && (await deviceStorage.write("LOGGED_IN", "true"));
    if (!isStored) {
      // Half a sign-in would only lead from one refusal to the next.
      await deviceStorage.remove("USER_DATA", "LOGGED_IN");
      showToast(Strings.APP_NOTICES.SOMETHING_WENT_WRONG, { long: true });
      throw new Abandoned("The phone cannot keep the sign-in");
    }
    await dispatch(noteNewcomer(session, way));
    if (way === "password") logEventForAnalytics("signIn");
    await setBugsnagMetaData();
    navigationRef.reset("SplashScreen");
    // Used up: the next sign-in on this phone may be somebody else's.
    dispatch(dropAdmission());
    dispatch(sendAllTexts());
  };

/** Signs in with name and password and opens the app, whichever screen shows by then. */
export const enter =
  (who: Credentials, way?: Way): Thunk<Promise<void>> =>
  async (dispatch) =>
    dispatch(completeSignIn(await dispatch(signIn(who)), way));
