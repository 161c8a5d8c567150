import { StyleSheet, Text } from "react-native";
import { Icon, space, Touchable, type TouchableProps, typography } from "../../components";
import Colors from "../../components/Colors";

interface SettingRowProps extends Pick<TouchableProps, "role"> {
  title: string;
  /** Accessibility label in place of the title. */
  label?: string;
  disabled?: boolean;
  onPress: () => void;
}

export const SettingRow = ({ title, label, role = "button", disabled, onPress }: SettingRowProps) => (
  <Touchable
    role={role}
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, disabled && styles.disabled]}
  >
    <Text style={[typography.strong, styles.title]}>{title}</Text>
    <Icon name="chevron-forward" size={22} color={Colors.GRAY} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    minHeight: 52,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.SEPARATOR_COLOR,
  },
  title: { flex: 1 },
  disabled: { opacity: 0.5 },
});
