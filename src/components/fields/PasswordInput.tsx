import { useState } from "react";
import { StyleSheet } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { touchSize } from "../spacing";
import { AuthTextInput, type AuthTextInputProps } from "./AuthTextInput";

/** Password field of the sign-in screens, with a button to show the password. */
export function PasswordInput(props: AuthTextInputProps) {
  useLanguage();
  const [shown, setShown] = useState(false);
  const { SHOW_PASSWORD, HIDE_PASSWORD } = Strings.APP_NOTICES.SPOKEN;
  const eye = shown ? "eye" : "eye-with-line";
  return (
    <AuthTextInput
      autoComplete="current-password"
      textContentType="password"
      {...props}
      secureTextEntry={!shown}
      textStyle={[styles.field, props.textStyle]}
    >
      {/* Labelled after the icon. The hint describes the action. */}
      <Touchable
        aria-label={`${eye} icon`}
        accessibilityHint={shown ? HIDE_PASSWORD : SHOW_PASSWORD}
        onPress={() => setShown(!shown)}
        style={styles.eye}
      >
        <Icon name={shown ? "eye" : "eye-off"} size={20} color={Colors.GRAY} />
      </Touchable>
    </AuthTextInput>
  );
}

const styles = StyleSheet.create({
  field: { paddingRight: touchSize + 4 },
  eye: { position: "absolute", top: 0, right: 0, bottom: 0, width: touchSize + 4, alignItems: "center" },
});
