import { navigationRef } from "../../core/navigation";
import { userSignInInfo } from "../../core/session/rememberedSignIn";
import type { Thunk } from "../../core/state";
import { enter } from "../session/completeSignIn";
import { type NewUser, signUp } from "./registration";

/**
 * Creates the account and signs its owner in. Where the project has addresses confirmed first, a page says so,
 * and the sign-in succeeds only if that has happened.
 */
export const register =
  (user: NewUser, { confirmsAddress }: { confirmsAddress: boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userSignInInfoReducer, signUp: before } = getState();
    const { username, password, image, fullName } = userSignInInfoReducer.userData;
    try {
      // Where only the sign-in has failed, the account is there and can't be created again.
      if (before.signedUpAs !== user.email_or_phone_number) await dispatch(signUp(user));
    } finally {
      // The phone has a new owner now, or soon: nobody else is offered a sign-in with one tap.
      dispatch(userSignInInfo({ username, password, image, fullName, rememberMe: false }));
    }
    if (confirmsAddress) navigationRef.navigate("VerificationPendingScreen");
    const { email_or_phone_number, project_code_id, project_invitation_id } = user;
    const credentials = { email_or_phone_number, password: user.password };
    await dispatch(enter({ ...credentials, project_code_id, project_invitation_id }, { counted: false }));
  };
