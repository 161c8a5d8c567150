/*
 * Gives `Button` an outlined look. Passing a style replaces the default of `Button`, so the shape,
 * padding and background are all defined here.
 */
import { StyleSheet } from "react-native";
import Colors from "../Colors";
import { inkOf, useProjectColour } from "../projectColour";
import { radius, space, touchSize } from "../spacing";
import { Button } from "./Button";
import type { TouchableProps } from "./Touchable";

/** Secondary action of a screen, or the action of a card. */
export function OutlinedButton({ style, ...rest }: TouchableProps) {
  // Derived in the same way as the label colour in `Button`, so border and text match.
  const borderColor = inkOf(useProjectColour());
  return <Button {...rest} style={[styles.button, { borderColor }, style]} />;
}

const styles = StyleSheet.create({
  button: {
    minHeight: touchSize,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderWidth: 1,
    borderRadius: radius.pill,
    backgroundColor: Colors.WHITE,
  },
});
