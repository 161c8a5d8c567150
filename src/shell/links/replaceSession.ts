import {
  agreesToSignOut,
  checkProjectToken,
  completeSignIn,
  dropAdmission,
  hasExpired,
  type InvitationDocument,
  invitedTo,
  logOut,
  magicLinkGetData,
} from "../../accounts/data";
import { Constants } from "../../core/Constants";
import { showToast, tellFailure } from "../../core/messages";
import { navigationRef, resetNavigation } from "../../core/navigation";
import { isSessionOver } from "../../core/session/lossOfAccess";
import { sessionUser, signedInUserId } from "../../core/session/signInDocument";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";

/** Resolves to whether the session or screen has changed. If not, nothing has been touched. */
type HasMoved = Thunk<Promise<boolean>>;

/** True if the signed-in user has already accepted this invitation. */
async function isSettled({ data }: InvitationDocument): Promise<boolean> {
  const { state, email, existing_user_id } = data?.attributes ?? {};
  const user = sessionUser(await deviceStorage.read("USER_DATA"));
  const isOwn =
    String(existing_user_id) === user?.id || (!!email && sameAddress(email, user?.attributes?.email));
  return state === "accepted" && isOwn;
}
const sameAddress = (one: string, other = "") => one.toLowerCase() === other.toLowerCase();

/** Checks the invitation first: the user is signed out only for a valid one, and only after confirming. */
export const followInvitation =
  (token: string): HasMoved =>
  async (dispatch) => {
    try {
      const invitation = await dispatch(checkProjectToken(token));
      const screen = invitedTo(invitation);
      if (await deviceStorage.has("LOGGED_IN")) {
        if ((await isSettled(invitation)) || !(await agreesToSignOut("INVITATION"))) {
          dispatch(dropAdmission());
          return false;
        }
        await dispatch(logOut(undefined, { screen, invitationData: invitation }));
      } else resetNavigation("WelcomeScreen");
      navigationRef.navigate(screen);
      return true;
    } catch (reason) {
      dispatch(dropAdmission());
      dispatch(tellFailure(reason));
      return false;
    }
  };

/** Loads the new session first: the present one ends only if that succeeds and the user confirms. */
export const followSessionLink =
  (sessionId: string): HasMoved =>
  async (dispatch) => {
    try {
      const session = await dispatch(magicLinkGetData(sessionId));
      const present = await signedInUserId();
      if (present && present === sessionUser(session)?.id) {
        // The session is kept while it is valid. The link may even be the one that this user signed in with.
        if (!(await isSessionOver())) return false;
      } else if (present) {
        if (!(await agreesToSignOut("ANOTHER_USER"))) return false;
        await dispatch(logOut(Constants.SIGN_IN_SESSION_OUT_MESSAGE));
      }
      await dispatch(completeSignIn(session, "link"));
      return true;
    } catch (reason) {
      if (hasExpired(reason)) {
        showToast(Strings.TOAST_MESSAGES.YOUR_LINK_HAS_EXPIRED_PLEASE_LOG_IN_AGAIN, { long: true });
      }
      return false;
    }
  };
