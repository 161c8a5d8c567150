import MaterialCommunityIcons from "@expo/vector-icons/MaterialCommunityIcons";
import { StyleSheet, Text } from "react-native";
import { space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

/** Whether this phone may offer a sign-in without typing next time. */
export const RememberMe = ({ checked, onPress }: { checked: boolean; onPress: () => void }) => (
  <Touchable
    role="checkbox"
    aria-checked={checked}
    aria-label={`Remember Me checkbox ${checked ? "checked" : "unchecked"}`}
    onPress={onPress}
    style={styles.row}
  >
    <MaterialCommunityIcons
      name={checked ? "checkbox-marked" : "checkbox-blank-outline"}
      size={24}
      color={checked ? Colors.LIKE_STATUS_COLOR : "#000"}
    />
    <Text style={[typography.body, styles.words]}>{Strings.LOGIN_SCREEN.REMEMBER_ME}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "flex-start", gap: space.s },
  words: { flexShrink: 1, color: Colors.GRAY },
});
