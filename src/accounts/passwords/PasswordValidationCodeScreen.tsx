import { useState } from "react";
import { Keyboard } from "react-native";
import { Constants } from "../../core/Constants";
import { navigationRef, useIsHere, useParams } from "../../core/navigation";
import { useNewPayload } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { OneFieldForm } from "../form/OneFieldForm";
import { TextLink } from "../form/TextLink";
import { forgotPassword, passwordValidationCode } from "./passwordReset";

/** Takes the code from the text message. */
export function PasswordValidationCodeScreen() {
  const dispatch = useAppDispatch();
  const { username = "" } = useParams<"PasswordValidationCodeScreen">();
  const { fetching, validationCodePayload } = useAppSelector((state) => state.passwordValidationCode);
  const resending = useAppSelector((state) => state.forgotPassword.fetching);
  const busy = fetching || resending;
  const [code, setCode] = useState("");
  const isHere = useIsHere();

  const resend = () => {
    Keyboard.dismiss();
    if (!busy) dispatch(forgotPassword(username));
  };

  useNewPayload(validationCodePayload, ({ data }) => {
    if (!isHere()) return;
    navigationRef.navigate("ResetPasswordScreen", { resetPasswordInfo: data ?? undefined, token: code });
  });

  const { LINK_TEXT, RESEND_CODE, SEND } = Strings.FORGOT_PASSWORD_SCREEN;
  return (
    <OneFieldForm
      busy={busy}
      explanation={LINK_TEXT}
      placeholder={Strings.PLACEHOLDERS.VALIDATION_CODE}
      aria-label={Constants.PLACEHOLDER.VALIDATION_CODE}
      inputMode="numeric"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      maxLength={5}
      value={code}
      onChangeText={setCode}
      sendLabel={SEND}
      check={(text) => (text ? null : Strings.VALIDATION_MESSAGES.VALIDATION_CODE_ERROR)}
      onSend={() => dispatch(passwordValidationCode(code))}
    >
      <TextLink onPress={resend}>{RESEND_CODE}</TextLink>
    </OneFieldForm>
  );
}
