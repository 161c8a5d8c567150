import { dropAdmission, fetchUserDataById, lookUpMessage, projectCode } from "../../accounts/data";
import { firstTitle } from "../../core/http";
import { showToast, tell, tellFailure } from "../../core/messages";
import { navigationRef, resetNavigation } from "../../core/navigation";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { verifyEmail, verifyPhoneNumber } from "./confirmations";
import { followChannelLink } from "./followChannelLink";
import type { Link } from "./readLink";
import { followInvitation, followSessionLink } from "./replaceSession";

interface Situation {
  isSignedIn: boolean;
}

const underWay = new Map<string, Promise<boolean>>();

/**
 * Follows a deep link. Returns whether the session was replaced or ended. Duplicate presses share one run, so that the
 * user isn't asked twice.
 */
export const followLink =
  (link: Link, situation: Situation): Thunk<Promise<boolean>> =>
  (dispatch) => {
    const key = JSON.stringify(link);
    const following =
      underWay.get(key) ?? dispatch(follow(link, situation)).finally(() => underWay.delete(key));
    underWay.set(key, following);
    return following;
  };

const follow =
  (link: Link, { isSignedIn }: Situation): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    switch (link.asksFor) {
      case "invitation":
        return dispatch(followInvitation(link.token));
      case "session":
        return dispatch(followSessionLink(link.id));
      case "channel":
        await dispatch(followChannelLink(link.id, link.appointment));
        return false;
      case "new password":
        await dispatch(followResetLink(link.token));
        return false;
      case "confirmed phone":
        dispatch(confirmPhone(link.id));
        navigationRef.navigate("LoginScreen");
        return false;
    }
    if (!isSignedIn) {
      dispatch(dropAdmission());
      resetNavigation("WelcomeScreen");
    }
    switch (link.asksFor) {
      case "confirmed e-mail":
        await dispatch(confirmEmail(link.id));
        break;
      case "sign-up":
        await dispatch(followAccessCode(link.code));
        break;
      case "sign-in page":
        navigationRef.navigate("LoginScreen");
        break;
      case "explanation":
        dispatch(tell(Strings.APP_NOTICES.SIGN_IN_LINK_NOT_USABLE));
    }
    return false;
  };

const followResetLink =
  (token: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const resetPasswordInfo = await dispatch(fetchUserDataById(token));
      if (resetPasswordInfo[0]?.id) {
        navigationRef.navigate("ResetPasswordScreen", { resetPasswordInfo, token });
      } else navigationRef.navigate("ForgotPasswordScreen", { showToastMessage: true });
    } catch (reason) {
      resetNavigation("WelcomeScreen");
      dispatch(tellFailure(reason, lookUpMessage));
    }
  };

const confirmEmail =
  (id: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const address = await dispatch(verifyEmail(id));
      showToast(Strings.APP_NOTICES.EMAIL_VERIFIED);
      const userEmailAddress = address?.data?.attributes?.email_address;
      navigationRef.navigate("LoginScreen", { userEmailAddress });
    } catch (reason) {
      const text = firstTitle(reason);
      if (!text) return;
      showToast(text);
      navigationRef.navigate("LoginScreen");
    }
  };

const confirmPhone =
  (id: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(verifyPhoneNumber(id));
      showToast(Strings.APP_NOTICES.PHONE_VERIFIED);
    } catch (reason) {
      dispatch(tellFailure(reason));
    }
  };

const followAccessCode =
  (code: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    const found = await dispatch(projectCode(code)).catch(() => undefined);
    if (found?.data?.attributes) navigationRef.navigate("SignUpScreen");
  };
