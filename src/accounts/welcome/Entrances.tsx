import { StyleSheet, Text, View } from "react-native";
import { fontSize, radius, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { useColumnWidth } from "../../components/columnWidth";
import { navigateToScreen, type PlainRoute } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { PillButton } from "../form/PillButton";
import { dropAdmission } from "../signUp/admission";

/** Whoever begins here may be another person than the one whom an earlier form was for. */
function useEntrances() {
  const dispatch = useAppDispatch();
  const open = (screen: PlainRoute) => () => {
    dispatch(dropAdmission());
    navigateToScreen(screen);
  };
  return { logIn: open("LoginScreen"), signUp: open("ProjectCodeScreen") };
}

/** The ways in, for somebody whom this phone does not know. */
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

/** The same below the card of a remembered user, for everybody else who holds this phone. */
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
