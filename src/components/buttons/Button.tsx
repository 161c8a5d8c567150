/*
 * Renders a label in the ink derived from the project's colour. Dimming is added after `style`, so
 * a disabled button fades even when the caller replaces the look.
 */
import { StyleSheet } from "react-native";
import CommonStyles from "../CommonStyles";
import { Label } from "../fields/Label";
import { inkOf, useProjectColour } from "../projectColour";
import { typography } from "../typography";
import { Touchable, type TouchableProps } from "./Touchable";

/** A plain button. `style` replaces the default style completely. */
export function Button({ style = CommonStyles.button, children, ...rest }: TouchableProps) {
  // `disabled` stays in `rest`, so that it reaches the `Touchable` as well as the style.
  const color = inkOf(useProjectColour());
  return (
    <Touchable {...rest} style={[style, rest.disabled && styles.disabled]}>
      <Label style={[typography.strong, typography.centred, { color }]}>{children}</Label>
    </Touchable>
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });
