import { StyleSheet, Text, View } from "react-native";
import { fontSize, radius, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { useColumnWidth } from "../../components/columnWidth";
import { navigateToScreen, type PlainRoute } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { PillButton } from "../form/PillButton";
import { dropAdmission } from "../signUp/admission";

/** Clears data from earlier forms, which may belong to another person. */
function useEntrances() {
  const dispatch = useAppDispatch();
  const open = (screen: PlainRoute) => () => {
    dispatch(dropAdmission());
    navigateToScreen(screen);
  };
  return { logIn: open("LoginScreen"), signUp: open("ProjectCodeScreen") };
}

/** Buttons to sign in and up, when no user is remembered on this phone. */
export function Entrances() {
  const { logIn, signUp } = useEntrances();
  return (
    <View>
      <PillButton onPress={logIn}>{Strings.WELCOME_SCREEN.SIGN_IN}</PillButton>
      <Touchable onPress={signUp}>
        <Text style={[typography.strong, styles.signUp]}>{Strings.WELCOME_SCREEN.SIGN_UP}</Text>
      </Touchable>
    </View>
  );
}

/** The same below a remembered user, for anybody else who uses this phone. */
export function OtherEntrances() {
  const width = useColumnWidth(0.9);
  const { logIn, signUp } = useEntrances();
  return (
    <View style={[styles.bar, { width }]}>
      <Half onPress={signUp}>{Strings.WELCOME_SCREEN.SIGN_UP}</Half>
      <Half onPress={logIn}>{Strings.WELCOME_SCREEN.SWITCH_PROFILE}</Half>
    </View>
  );
}

const Half = ({ onPress, children }: { onPress: () => void; children: string }) => (
  <Touchable onPress={onPress} style={styles.half}>
    <Text style={[typography.strong, styles.words]}>{children}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  signUp: { color: Colors.LOGO, textAlign: "center" },
  bar: { flexDirection: "row", gap: 2, borderRadius: radius.m, overflow: "hidden" },
  half: { flex: 1, minHeight: 50, padding: space.s, backgroundColor: Colors.LOGO },
  words: { color: Colors.WHITE, fontSize: fontSize.l, textAlign: "center" },
});
