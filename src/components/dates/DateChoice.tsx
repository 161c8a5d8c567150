/*
 * Shows a date picker in a modal panel and reports to the caller through two callbacks. Each turn
 * of the picker goes into `shown`, which feeds the field again, and is reported at once. The done
 * button reports `shown` once more and closes, while cancel, back and a press outside only call
 * `onClose`.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { fontMaker } from "../../core/formatting";
import { Strings, useLanguage } from "../../core/texts";
import { DateField } from "../../platform/views/DateField";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { Backdrop } from "../dialogs/Backdrop";
import { ScreenModal } from "../dialogs/ScreenModal";
import { fontSize, space } from "../spacing";

export interface DateChoiceProps {
  value: Date;
  maximumDate: Date;
  /** Called for each change while the picker is open, not only for the final date. */
  onChoose: (date: Date) => void;
  /**
   * The caller has to unmount the component here, as it has no visibility property of its own.
   */
  onClose: () => void;
}

/** The native date picker in a panel at the bottom. */
export function DateChoice({ value, maximumDate, onChoose, onClose }: DateChoiceProps) {
  useLanguage();
  // Takes `value` only when mounted. Later changes of `value` don't move an open picker.
  const [shown, setShown] = useState(value);
  const turn = (date: Date) => {
    setShown(date);
    onChoose(date);
  };
  // Reports even if the picker was never turned, so that accepting the starting date also counts
  // as a choice.
  const finish = () => {
    onChoose(shown);
    onClose();
  };
  return (
    <ScreenModal animationType="slide" aria-label={Strings.PLACEHOLDERS.DOB} onRequestClose={onClose}>
      <Backdrop onPress={onClose} style={styles.outside} />
      <View style={styles.panel}>
        <View style={styles.buttons}>
          <Touchable onPress={onClose}>
            <Text style={styles.button}>{Strings.MESSAGE_SCREEN.CANCEL}</Text>
          </Touchable>
          <Touchable onPress={finish}>
            <Text style={styles.button}>{Strings.ALERT_MESSAGES.DONE}</Text>
          </Touchable>
        </View>
        <DateField value={shown} maximumDate={maximumDate} onValueChange={turn} />
      </View>
    </ScreenModal>
  );
}

const styles = StyleSheet.create({
  outside: { flex: 1 },
  panel: {
    height: 260,
    backgroundColor: Colors.WHITE,
    boxShadow: "0 -4px 24px rgba(0, 0, 0, 0.2)",
  },
  buttons: { flexDirection: "row", justifyContent: "space-between", paddingHorizontal: space.m },
  button: { ...fontMaker("regular"), color: Colors.LOGO, fontSize: fontSize.m },
});
