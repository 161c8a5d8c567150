/*
 * Draws a pressable label on a gradient. The gradient view clips its rounded corners and carries
 * the bottom margin, while the `Touchable` inside sets the size, so a caller's `style` affects the
 * inner button and not the ground.
 */
import { StyleSheet } from "react-native";
import Colors from "../Colors";
import { useColumnWidth } from "../columnWidth";
import { LinearGradientBackground } from "../controls/LinearGradientBackground";
import { useKeptClear } from "../dialogs/keptClear";
import { Label } from "../fields/Label";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { Touchable, type TouchableProps } from "./Touchable";

/**
 * Points are fractions of the size: on a button of 300 by 50 the gradient runs from (30, 25) to
 * (180, 50). The first 30% of that way keeps the first colour.
 */
const gradient = {
  colors: [Colors.FAINT_LOGO, Colors.LOGO_DARK],
  locations: [0.3, 1],
  start: { x: 0.1, y: 0.5 },
  end: { x: 0.6, y: 1 },
} as const;

/** Main button of the sign-in and registration screens. */
export function AuthButton({ style, children, disabled, ...rest }: TouchableProps) {
  // Comes before `style` in the list below, so callers can override it.
  const width = useColumnWidth(0.8);
  return (
    <LinearGradientBackground {...gradient} style={[styles.ground, disabled && styles.disabled]}>
      <Touchable ref={useKeptClear()} {...rest} disabled={disabled} style={[styles.button, { width }, style]}>
        <Label style={styles.label}>{children}</Label>
      </Touchable>
    </LinearGradientBackground>
  );
}

const styles = StyleSheet.create({
  ground: { borderRadius: radius.s, marginBottom: 15, overflow: "hidden" },
  disabled: { opacity: 0.5 },
  button: { minHeight: 50, borderRadius: radius.s, justifyContent: "center", padding: space.s },
  label: { ...StyleSheet.flatten(typography.strong), textAlign: "center", color: Colors.WHITE },
});
