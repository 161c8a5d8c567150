/*
 * A button whose label is either the name of the person to talk to or a fixed text for the user's
 * own mentor. The label is both drawn and read out.
 */
import { StyleSheet, Text, View } from "react-native";
import { Icon, inkOn, MainButton, space, typography } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

interface DashBoardButtonProps {
  /** The other person's name, unless it is the user's own mentor. */
  name?: string;
  handleOnPress: () => unknown;
}

/** Opens the conversation from a dashboard. */
export function DashBoardButton({ name, handleOnPress }: DashBoardButtonProps) {
  const { CHAT_TO, CHAT_WITH_MY_MENTOR } = Strings.DASHBOARD_SCREEN;
  // An empty name counts as no name. The parts are joined as they are, so any space between them
  // has to come from CHAT_TO.
  const label = name ? CHAT_TO + name : CHAT_WITH_MY_MENTOR;
  return (
    <MainButton aria-label={label} color={Colors.DASHBOARD_BTN} onPress={handleOnPress} style={styles.button}>
      <View style={styles.content}>
        <Text style={[typography.strong, { color: ink }]}>{label}</Text>
        <Icon name="arrow-forward" size={20} color={ink} />
      </View>
    </MainButton>
  );
}

/**
 * Derived from the button's fill, so text and icon follow when that colour changes.
 */
const ink = inkOn(Colors.DASHBOARD_BTN);
const styles = StyleSheet.create({
  button: { borderRadius: 6 },
  content: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
});
