import { Button, StyleSheet, Text, View } from "react-native";
import { navigateToScreen } from "../core/navigation";
import { Strings } from "../core/texts";

export function WelcomeScreen() {
  return (
    <View style={styles.screen}>
      <Text accessibilityRole="header">{Strings.WELCOME_SCREEN.ENTRY_TEXT}</Text>
      <Button title={Strings.WELCOME_SCREEN.SIGN_IN} onPress={() => navigateToScreen("LoginScreen")} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: "center", justifyContent: "center" } });
