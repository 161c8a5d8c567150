import { useState } from "react";
import { Button, StyleSheet, TextInput, View } from "react-native";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings } from "../core/texts";
import { completeSignIn } from "./completeSignIn";
import { signIn } from "./signIn";

export function LoginScreen() {
  const dispatch = useAppDispatch();
  const busy = useAppSelector((state) => state.signIn.fetching);
  const [name, setName] = useState("");
  const [password, setPassword] = useState("");

  const submit = () =>
    dispatch(signIn({ email_or_phone_number: name, password }))
      .then((session) => completeSignIn(session))
      .catch(() => undefined);

  return (
    <View style={styles.screen}>
      <TextInput
        accessibilityLabel={Strings.LOGIN_SCREEN.PLACEHOLDERS.EMAIL}
        placeholder={Strings.LOGIN_SCREEN.PLACEHOLDERS.EMAIL}
        value={name}
        onChangeText={setName}
        autoCapitalize="none"
      />
      <TextInput
        accessibilityLabel={Strings.LOGIN_SCREEN.PLACEHOLDERS.PASSWORD}
        placeholder={Strings.LOGIN_SCREEN.PLACEHOLDERS.PASSWORD}
        value={password}
        onChangeText={setPassword}
        secureTextEntry
      />
      <Button title={Strings.WELCOME_SCREEN.SIGN_IN} onPress={submit} disabled={busy || !name || !password} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: "center", justifyContent: "center" } });
