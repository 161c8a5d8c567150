import { useState } from "react";
import { Keyboard, StyleSheet, Text } from "react-native";
import { AuthButton, PasswordInput, space, typography, useFields } from "../../components";
import { navigationRef, useParams } from "../../core/navigation";
import { useNewPayload } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { validate } from "../../core/validation";
import { AccountForm, spokenAction } from "../form/AccountForm";
import { resetPassword } from "./passwordReset";

/** The last step of a password reset, by link or by code. */
export function ResetPasswordScreen() {
  const dispatch = useAppDispatch();
  const { resetPasswordInfo, token = "" } = useParams<"ResetPasswordScreen">();
  const { fetching, resetPasswordPayload } = useAppSelector((state) => state.resetPassword);
  const [password, setPassword] = useState("");
  const { field, refuse } = useFields({ password });

  const send = () => {
    Keyboard.dismiss();
    if (fetching) return;
    const problem = validate("password", password);
    if (problem) return refuse({ field: "password", text: problem });
    dispatch(resetPassword({ id: resetPasswordInfo?.[0]?.id ?? "", token, password }));
  };

  useNewPayload(resetPasswordPayload, () => {
    // This screen may stay mounted below the next one: clear the password.
    setPassword("");
    navigationRef.navigate("LoginScreen");
  });

  const { RESET_YOUR_PASSWORD, RESET_PASSWORD, SEND } = Strings.FORGOT_PASSWORD_SCREEN;
  return (
    <AccountForm busy={fetching}>
      <Text role="heading" style={[typography.heading, styles.heading]}>
        {RESET_YOUR_PASSWORD}
      </Text>
      <PasswordInput
        {...field("password")}
        placeholder={RESET_PASSWORD}
        autoComplete="new-password"
        textContentType="newPassword"
        returnKeyType="go"
        value={password}
        onChangeText={(text) => setPassword(text.trim())}
        onSubmitEditing={send}
      />
      <AuthButton aria-label={spokenAction(!!password, SEND)} disabled={!password} onPress={send}>
        {SEND}
      </AuthButton>
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  heading: { marginVertical: space.l, paddingHorizontal: space.m, textAlign: "center" },
});
