import type { ReactNode } from "react";
import { Keyboard, StyleSheet, Text, View } from "react-native";
import {
  AuthButton,
  AuthTextInput,
  type AuthTextInputProps,
  space,
  typography,
  useFields,
} from "../../components";
import { useColumnWidth } from "../../components/columnWidth";
import { fontMaker } from "../../core/formatting";
import { plainDigits } from "../../core/validation";
import { AccountForm, spokenAction } from "./AccountForm";

/** Trims before truncating: a space pasted with a code must not cut off its last digit. */
export const shortened = (text: string, maxLength?: number) => plainDigits(text).trim().slice(0, maxLength);

interface OneFieldFormProps extends AuthTextInputProps {
  busy: boolean;
  explanation: string;
  /** Shown with the explanation. */
  children?: ReactNode;
  value: string;
  onChangeText: (text: string) => void;
  sendLabel: string;
  /** Returns the error message for an invalid text, which isn't sent then. */
  check: (text: string) => string | null;
  onSend: () => Promise<unknown>;
}

/** A form with a single field. The keyboard's return key submits it. */
export function OneFieldForm({
  busy,
  explanation,
  sendLabel,
  check,
  onSend,
  children,
  maxLength,
  ...rest
}: OneFieldFormProps) {
  const width = useColumnWidth(0.8);
  const { field, refuse, refusedFor } = useFields({ value: rest.value });
  const send = () => {
    Keyboard.dismiss();
    if (busy) return;
    const text = check(rest.value);
    if (text) refuse({ field: "value", text });
    else onSend().catch(refusedFor("value"));
  };
  return (
    <AccountForm busy={busy}>
      <View style={styles.top}>
        <Text style={[typography.body, styles.explanation, { width }]}>{explanation}</Text>
        {children}
      </View>
      <AuthTextInput
        returnKeyType="go"
        {...rest}
        {...field("value")}
        onChangeText={(text) => rest.onChangeText(shortened(text, maxLength))}
        onSubmitEditing={send}
      />
      <AuthButton aria-label={spokenAction(!!rest.value, "Send")} disabled={!rest.value} onPress={send}>
        {sendLabel}
      </AuthButton>
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  top: { marginVertical: space.l },
  explanation: { ...fontMaker("italic"), color: "#666", textAlign: "center" },
});
