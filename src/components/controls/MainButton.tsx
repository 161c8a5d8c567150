import { ActivityIndicator, StyleSheet } from "react-native";
import { inkOn, useProjectColour } from "../projectColour";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { Label } from "./Label";
import { Touchable, type TouchableProps } from "./Touchable";

interface MainButtonProps extends TouchableProps {
  /** What it started still runs: it shows that and takes no press. */
  busy?: boolean;
  /** In place of the project's colour; six digits. */
  color?: string;
}

/** The one thing that a screen is for, in the project's colour. */
export function MainButton({ busy = false, color, disabled, style, children, ...rest }: MainButtonProps) {
  const projectColour = useProjectColour();
  const backgroundColor = color ?? projectColour;
  const ink = inkOn(backgroundColor);
  return (
    <Touchable
      {...rest}
      aria-busy={busy}
      disabled={disabled || busy}
      style={[styles.button, { backgroundColor }, disabled && styles.disabled, style]}
    >
      {/* The words keep their place, so that the button keeps its size and its name. */}
      <Label style={[typography.strong, typography.centred, { color: ink }, busy && styles.hidden]}>
        {children}
      </Label>
      {busy && <ActivityIndicator aria-hidden color={ink} style={StyleSheet.absoluteFill} />}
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
