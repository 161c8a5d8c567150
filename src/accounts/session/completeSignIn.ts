import { logEventForAnalytics } from "../../core/analytics";
import { setBugsnagMetaData } from "../../core/crashReports";
import { Abandoned } from "../../core/http";
import { showToast } from "../../core/messages";
import { navigationRef } from "../../core/navigation";
import { projectSwitcher, userId } from "../../core/project";
import { rememberedSignIn, userSignInInfo } from "../../core/session/rememberedSignIn";
import { type SignInDocument, sessionUser, signedInUserId } from "../../core/session/signInDocument";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { sendAllTexts, socketDisconnect } from "../../messaging/data";
import { dropAdmission } from "../signUp/admission";
import { agreesToSignOut } from "./agreesToSignOut";
import { type Credentials, signIn } from "./signIn";
import { endSession, forgetUser } from "./signOut";

const notTheUsers = ["ENGLISH", "PUSH_TOKEN"] as const;

/** Clears the previous user's data. It is kept if the same user signs in again after a lost session. */
const makeRoomFor =
  (session: SignInDocument): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Deep links can open the sign-in screen while a user is signed in.
    const present = await signedInUserId();
    // A lost session leaves the data and unsent texts of its user on the device.
    const last = present ?? (await deviceStorage.read("LAST_USER")) ?? userId(getState());
    if (!last || last === sessionUser(session)?.id) return;
    if (present) {
      if (!(await agreesToSignOut("ANOTHER_USER"))) throw new Abandoned("The user stays signed in");
      await dispatch(endSession()).catch(() => undefined);
    }
    const userData = rememberedSignIn(getState());
    const kept = await Promise.all(notTheUsers.map((key) => deviceStorage.read(key)));
    dispatch(forgetUser());
    await deviceStorage.clear();
    // After the cleanup above, which also removes this persisted data.
    dispatch(userSignInInfo(userData));
    for (const [place, key] of notTheUsers.entries()) {
      const value = kept[place];
      if (value) await deviceStorage.write(key, value);
    }
  };

/** How the user has signed in. */
type Way = "password" | "new profile" | "link";

/**
 * Opens the project that the user was in last. After signing in by link, another user's remembered password is removed.
 */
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

/** Stores the new session and starts the app with it. */
export const completeSignIn =
  (session: SignInDocument, way: Way = "password"): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(makeRoomFor(session));
    const isRenewal = (await signedInUserId()) !== undefined;
    const isStored =
      (await deviceStorage.write("USER_DATA", session)) && (await deviceStorage.write("LOGGED_IN", "true"));
    if (!isStored) {
      // Rollback: a partly stored session would fail on every request.
      await deviceStorage.remove("USER_DATA", "LOGGED_IN");
      showToast(Strings.APP_NOTICES.SOMETHING_WENT_WRONG, { long: true });
      throw new Abandoned("The phone cannot keep the sign-in");
    }
    await dispatch(noteNewcomer(session, way));
    if (way === "password") logEventForAnalytics("signIn");
    await setBugsnagMetaData();
    if (isRenewal) {
      // The live connection and the chosen project belong to the replaced session.
      await deviceStorage.remove("PROJECT_SWITCHER_DATA");
      socketDisconnect();
      // The switch would add the name and picture of the replaced session.
      const remembered = rememberedSignIn(getState());
      dispatch(projectSwitcher());
      dispatch(userSignInInfo(remembered));
    } else navigationRef.reset("SplashScreen");
    // Used up. The next person to sign in on this phone may be somebody else.
    dispatch(dropAdmission());
    dispatch(sendAllTexts());
  };

/** Signs in with username and password and opens the app, even if the user has left the form meanwhile. */
export const enter =
  (who: Credentials, way?: Way): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(completeSignIn(await dispatch(signIn(who)), way));
    } catch (reason) {
      // The form has stored the new user's credentials. Under the name of a user who stays signed in, they would open
      // the other account with one tap.
      if (await signedInUserId()) dispatch(userSignInInfo({}));
      throw reason;
    }
  };
