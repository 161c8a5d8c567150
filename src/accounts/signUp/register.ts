import { isFailure, isNoReply } from "../../core/http";
import { errorHandler } from "../../core/messages";
import { navigationRef } from "../../core/navigation";
import { rememberedSignIn, userSignInInfo } from "../../core/session/rememberedSignIn";
import type { Thunk } from "../../core/state";
import { enter } from "../session/completeSignIn";
import { asksForConfirmation } from "../session/signIn";
import { type NewUser, signUp } from "./registration";

/** True if no account has this username and password. Other errors, such as a timeout, don't tell. */
const isRefused = (reason: unknown) =>
  isFailure(reason) && reason.status !== undefined && reason.status >= 400 && reason.status < 500;

/**
 * Creates the account and signs in. If the project requires a confirmed e-mail address, a page asks for it, and signing
 * in succeeds only after that.
 */
export const register =
  (user: NewUser, { confirmsAddress }: { confirmsAddress: boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Turns off one-tap sign-in for the remembered user: the phone is about to have a new owner.
    const { username, password, image, fullName } = rememberedSignIn(getState());
    dispatch(userSignInInfo({ username, password, image, fullName, rememberMe: false }));

    const { email_or_phone_number, project_code_id, project_invitation_id } = user;
    const credentials = { email_or_phone_number, password: user.password };
    let isAsked = false;
    const askToConfirm = () => {
      // Only once: the user may have left that page meanwhile.
      if (!isAsked) navigationRef.navigate("VerificationPendingScreen");
      isAsked = true;
    };
    const signIn = () =>
      dispatch(enter({ ...credentials, project_code_id, project_invitation_id }, "new profile")).catch(
        (reason) => {
          // Invitations don't include whether the project requires a confirmed address.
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
      // The response to an earlier attempt may have been lost. Then the account exists, and this password signs in.
      return signIn().catch((reason) => {
        if (isRefused(reason) && !asksForConfirmation(reason)) sayRefusal();
        throw reason;
      });
    }
    if (confirmsAddress) askToConfirm();
    await signIn();
  };
