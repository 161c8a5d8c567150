import { useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useSingleRun } from "../../core/running";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { Label } from "../fields/Label";
import { space } from "../spacing";
import { typography } from "../typography";

export interface DialogButton {
  text: string;
  /** Until the promise settles, the button shows a spinner and all buttons are disabled. */
  onPress: () => unknown;
  disabled?: boolean;
  /** What the button does instead while another one's action is running. Default: it is disabled. */
  onInterrupt?: () => void;
  /** Replaces the default colour. */
  color?: string;
}

/** Ensures that a dialog runs only one action at a time, including the back button. */
export function useSteps() {
  const [run, busy] = useSingleRun((step: (() => unknown) | undefined) => step?.());
  return { run, busy };
}

interface DialogButtonsProps extends ReturnType<typeof useSteps> {
  buttons: DialogButton[];
}

/** One button, or two side by side. They are stacked if the text is too long. */
export function DialogButtons({ buttons, run, busy }: DialogButtonsProps) {
  const [pressed, setPressed] = useState<string>();
  return (
    <View style={styles.row}>
      {buttons.map((button, place) => {
        const works = busy && button.text === pressed;
        const isLocked = button.disabled || (busy && !button.onInterrupt);
        return (
          <Touchable
            key={button.text}
            onPress={() => {
              if (busy) return button.onInterrupt?.();
              run(() => {
                setPressed(button.text);
                return button.onPress();
              });
            }}
            disabled={isLocked}
            aria-busy={works}
            style={[styles.button, place > 0 && styles.divided, isLocked && !works && styles.disabled]}
          >
            <Label
              style={[
                typography.strong,
                typography.centred,
                button.color !== undefined && { color: button.color },
                works && styles.hidden,
              ]}
            >
              {button.text}
            </Label>
            {works && <ActivityIndicator aria-hidden color={Colors.BLACK} style={StyleSheet.absoluteFill} />}
          </Touchable>
        );
      })}
    </View>
  );
}

const line = "#E5E5E5";

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap" },
  button: {
    flexGrow: 1,
    minWidth: "50%",
    maxWidth: "100%",
    minHeight: 52,
    padding: space.s,
    borderTopWidth: 1,
    borderColor: line,
  },
  divided: { borderLeftWidth: 1 },
  disabled: { opacity: 0.4 },
  hidden: { opacity: 0 },
});
