import { isFailure, isNoReply } from "../../core/http";
import { errorHandler } from "../../core/messages";
import { navigationRef } from "../../core/navigation";
import { rememberedSignIn, userSignInInfo } from "../../core/session/rememberedSignIn";
import type { Thunk } from "../../core/state";
import { enter } from "../session/completeSignIn";
import { asksForConfirmation } from "../session/signIn";
import { type NewUser, signUp } from "./registration";

/** Nobody has an account with this name and password; anything else says nothing of them. */
const isRefused = (reason: unknown) =>
  isFailure(reason) && reason.status !== undefined && reason.status >= 400 && reason.status < 500;

/**
 * Creates the account and signs its owner in. Where the project has addresses confirmed first, a page says so,
 * and the sign-in succeeds only if that has happened.
 */
export const register =
  (user: NewUser, { confirmsAddress }: { confirmsAddress: boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The phone has a new owner soon: nobody else is offered a sign-in with one tap.
    const { username, password, image, fullName } = rememberedSignIn(getState());
    dispatch(userSignInInfo({ username, password, image, fullName, rememberMe: false }));

    const { email_or_phone_number, project_code_id, project_invitation_id } = user;
    const credentials = { email_or_phone_number, password: user.password };
    let isAsked = false;
    const askToConfirm = () => {
      // Whoever has left that page meanwhile isn't led back to it.
      if (!isAsked) navigationRef.navigate("VerificationPendingScreen");
      isAsked = true;
    };
    const signIn = () =>
      dispatch(enter({ ...credentials, project_code_id, project_invitation_id }, "new profile")).catch(
        (reason) => {
          // An invitation doesn't say whether its project has addresses confirmed.
          if (asksForConfirmation(reason)) askToConfirm();
          throw reason;
        },
      );
    try {
      await dispatch(signUp(user));
    } catch (refusal) {
      const sayRefusal = () => dispatch(errorHandler(getState().signUp.error));
      if (!isFailure(refusal) || isNoReply(refusal)) {
        sayRefusal();
        throw refusal;
      }
      // An earlier answer may have been lost on its way. Then the account is there, and this password opens it.
      return signIn().catch((reason) => {
        if (isRefused(reason) && !asksForConfirmation(reason)) sayRefusal();
        throw reason;
      });
    }
    if (confirmsAddress) askToConfirm();
    await signIn();
  };
