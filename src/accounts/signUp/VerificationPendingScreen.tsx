import { ScrollView, StyleSheet, Text } from "react-native";
import { AuthButton, BackButton, Container, fontSize, Icon, space, typography } from "../../components";
import Colors from "../../components/Colors";
import { resetStackAndNavigate, useBackPress } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";

const leave = () => resetStackAndNavigate("WelcomeScreen");

/** Asks a new user to confirm their e-mail address. Going back skips the sign-up form, which is done. */
export function VerificationPendingScreen() {
  useLanguage();
  useBackPress(() => {
    leave();
    return true;
  });
  const {
    CHECK_YOUR_EMAIL,
    TO_CONFIRM_YOUR_EMAIL_ADDRESS_TAP_THE_LINK_WE_SENT_TO_YOU: TAP_THE_LINK,
    BACK_TO_WELCOME_SCREEN,
  } = Strings.SIGN_UP_SCREEN;
  return (
    <Container>
      <BackButton goBack={leave} />
      <ScrollView contentContainerStyle={styles.column}>
        <Text role="heading" style={[typography.title, styles.title]}>
          {CHECK_YOUR_EMAIL}
        </Text>
        <Icon set="materialCommunity" name="email" size={140} color={Colors.LOGO} />
        <Text style={[typography.body, typography.centred]}>{TAP_THE_LINK}</Text>
        <AuthButton aria-label="Go back" onPress={leave}>
          {BACK_TO_WELCOME_SCREEN}
        </AuthButton>
      </ScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: space.l, padding: space.l },
  title: { fontSize: fontSize.xxl, lineHeight: 36, textAlign: "center" },
});
