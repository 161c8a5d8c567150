import { StyleSheet, View } from "react-native";
import { Label } from "../controls/Label";
import { Touchable } from "../controls/Touchable";
import { space } from "../spacing";
import { typography } from "../typography";

export interface DialogButton {
  text: string;
  onPress: () => void;
  disabled?: boolean;
}

/** The foot of a dialog: one button, or two side by side; words too long for that stand below each other. */
export const DialogButtons = ({ buttons }: { buttons: DialogButton[] }) => (
  <View style={styles.row}>
    {buttons.map(({ text, onPress, disabled }, place) => (
      <Touchable
        key={text}
        onPress={onPress}
        disabled={disabled}
        style={[styles.button, place > 0 && styles.divided, disabled && styles.disabled]}
      >
        <Label style={[typography.strong, typography.centred]}>{text}</Label>
      </Touchable>
    ))}
  </View>
);

const line = "#E5E5E5";

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap" },
  button: {
    flexGrow: 1,
    minWidth: "50%",
    minHeight: 52,
    padding: space.s,
    borderTopWidth: 1,
    borderColor: line,
  },
  divided: { borderLeftWidth: 1 },
  disabled: { opacity: 0.4 },
});
