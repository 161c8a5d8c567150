import { useEffect, useState } from "react";
import { showToast } from "../../core/messages";
import { navigationRef, useIsHere, useParams } from "../../core/navigation";
import { useNewPayload } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { validate } from "../../core/validation";
import { identifierField, identifierProblem } from "../form/identifier";
import { OneFieldForm } from "../form/OneFieldForm";
import { forgotPassword } from "./passwordReset";

/** Requests a password reset: a link for an e-mail address, a code for a phone number. */
export function ForgotPasswordScreen() {
  const dispatch = useAppDispatch();
  const params = useParams<"ForgotPasswordScreen">();
  const { fetching, forgotPasswordPayload } = useAppSelector((state) => state.forgotPassword);
  const [username, setUsername] = useState("");
  const isHere = useIsHere();

  // The screen may already be mounted when another reset link changes its parameters.
  useEffect(() => {
    if (!params.showToastMessage) return;
    showToast(Strings.VALIDATION_MESSAGES.PASSWORD_RESET_LINK_MESSAGE, { long: true });
  }, [params]);

  useNewPayload(forgotPasswordPayload, () => {
    // The link from the e-mail may have been opened before this answer came.
    if (!username || !isHere()) return;
    if (validate("email", username)) navigationRef.navigate("PasswordValidationCodeScreen", { username });
    else {
      showToast(Strings.ACCOUNT_NOTICES.RESET_LINK_SENT, { long: true });
      navigationRef.navigate("LoginScreen");
    }
    setUsername("");
  });

  return (
    <OneFieldForm
      {...identifierField}
      busy={fetching}
      explanation={Strings.FORGOT_PASSWORD_SCREEN.FORGOT_PASSWORD_LINE}
      placeholder={Strings.PLACEHOLDERS.USERNAME}
      value={username}
      onChangeText={setUsername}
      sendLabel={Strings.FORGOT_PASSWORD_SCREEN.SEND}
      check={identifierProblem}
      onSend={() => dispatch(forgotPassword(username))}
    />
  );
}
