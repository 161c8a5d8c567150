import { StyleSheet, Text } from "react-native";
import { fontSize, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { Strings, useLanguage } from "../../core/texts";
import { chooseLanguage } from "../language/languageChoice";

export function LanguageToggle() {
  const english = useLanguage() === "en";
  return (
    <Touchable
      aria-label={Strings.DRAWER_HEADINGS.CHANGE_LANGUAGE}
      onPress={() => chooseLanguage(english ? "cy" : "en")}
    >
      <Text style={[typography.strong, styles.label]}>{english ? "Cymraeg" : "English"}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ label: { color: Colors.LOGO, fontSize: fontSize.m } });
