import { useContext } from "react";
import { ActivityIndicator, StyleSheet } from "react-native";
import { useSingleRun } from "../../core/running";
import { useKeptClear } from "../dialogs/keptClear";
import { Label } from "../fields/Label";
import { IsOnItsWay } from "../fields/TextInput";
import { inkOn, useProjectColour } from "../projectColour";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { Touchable, type TouchableProps } from "./Touchable";

export interface MainButtonProps extends Omit<TouchableProps, "onPress"> {
  /** The button shows a spinner and is disabled until the promise settles. */
  onPress?: () => unknown;
  /** Shows the spinner for another running task. */
  busy?: boolean;
  /** Replaces the project's colour. Six-digit hex. */
  color?: string;
  /** Text colour, if the automatic white or slate doesn't fit. */
  ink?: string;
}

/** The primary action of a screen, in the project's colour. */
export function MainButton({
  onPress,
  color,
  ink: givenInk,
  disabled,
  style,
  children,
  ...rest
}: MainButtonProps) {
  const projectColour = useProjectColour();
  const kept = useKeptClear();
  const [run, running] = useSingleRun(onPress);
  const busy = running || !!rest.busy;
  // The form shows its own spinner.
  const isFormBusy = useContext(IsOnItsWay);
  const showsIt = busy && !isFormBusy;
  const backgroundColor = color ?? projectColour;
  const ink = givenInk ?? inkOn(backgroundColor);
  return (
    <Touchable
      ref={kept}
      {...rest}
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={() => run()}
      style={[styles.button, { backgroundColor }, disabled && styles.disabled, style]}
    >
      {/* Hidden but still rendered, so that the button keeps its size and its accessible name. */}
      <Label style={[typography.strong, typography.centred, { color: ink }, showsIt && styles.hidden]}>
        {children}
      </Label>
      {showsIt && <ActivityIndicator aria-hidden color={ink} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 50,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderRadius: radius.pill,
  },
  disabled: { opacity: 0.5 },
  hidden: { opacity: 0 },
});
