import { useEffect } from "react";
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { Container, fontSize, space, typography } from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { Constants } from "../../core/Constants";
import { useParams } from "../../core/navigation";
import { useSingleRun } from "../../core/running";
import { rememberedSignIn, userSignInInfo } from "../../core/session/rememberedSignIn";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { pushNotificationService } from "../../messaging/data";
import { MovingView, useReducedMotion } from "../../platform/views/Moving";
import { Logo } from "../form/Logo";
import { applyChosenLanguage } from "../language/languageChoice";
import { enter } from "../session/completeSignIn";
import { isSigningIn } from "../session/signIn";
import { Entrances, OtherEntrances } from "./Entrances";
import { LanguageToggle } from "./LanguageToggle";
import { PolicyNotice } from "./PolicyNotice";
import { RememberedUser } from "./RememberedUser";

export function WelcomeScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const { projectCode = "" } = useParams<"WelcomeScreen">();
  const remembered = useAppSelector(rememberedSignIn);
  const { username = "", password = "", image, fullName, rememberMe, userId } = remembered;
  const signingIn = useAppSelector(isSigningIn);
  const { height } = useWindowDimensions();
  const still = useReducedMotion();

  useEffect(() => {
    applyChosenLanguage();
    dispatch(pushNotificationService());
  }, [dispatch]);

  const [signInAgain, busy] = useSingleRun(() => {
    dispatch(userSignInInfo({ username, password, image, fullName, rememberMe, userId }));
    return dispatch(enter({ email_or_phone_number: username, password, project_code_id: projectCode }));
  });

  const { ENTRY_TEXT, SECOND_TEXT, THIRD_TEXT } = Strings.WELCOME_SCREEN;
  return (
    <Container fetching={busy || signingIn}>
      <ScrollView contentContainerStyle={styles.column} bounces={false}>
        <View style={styles.top}>
          <MovingView style={[styles.logo, !still && fadingIn]}>
            <Logo share={0.63} />
          </MovingView>
          <LanguageToggle />
        </View>
        <View style={styles.middle}>
          <Picture
            of={Images.HOMESCREEN_IMG}
            label={Constants.ACCESSIBILITY.TAVORA_LOGO.accessibilityLabel}
            style={[styles.scene, { height: height * 0.3 }]}
          />
          <Text style={[typography.body, styles.tagline]}>
            {ENTRY_TEXT}
            <Text style={styles.strong}>{SECOND_TEXT}</Text>
            {THIRD_TEXT}
          </Text>
        </View>
        {rememberMe && fullName && password ? (
          <>
            <RememberedUser user={remembered} onPress={signInAgain} />
            <OtherEntrances />
          </>
        ) : (
          <Entrances />
        )}
        <PolicyNotice />
      </ScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "space-between",
    gap: space.m,
    padding: space.m,
  },
  top: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: space.s,
    alignSelf: "stretch",
  },
  // The logo shrinks when large fonts need the space.
  logo: { flexShrink: 1 },
  middle: { flexGrow: 1, alignSelf: "stretch", justifyContent: "center", gap: space.m },
  scene: { alignSelf: "stretch" },
  tagline: { color: "#666", fontSize: fontSize.l, textAlign: "center" },
  strong: { ...StyleSheet.flatten(typography.strong), color: "#000", fontSize: fontSize.l },
});

const fadingIn = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: "2s",
} as const;
