/*
 * Draws a text field with a line under it and, if `icon` is given, an icon before it. The focus
 * and blur handlers set `focused`, which picks one colour for both the icon and the line. The text
 * itself isn't kept here: value and change handler pass through to the TextInput with the other
 * props.
 */
import FontAwesome from "@expo/vector-icons/FontAwesome";
import { type Ref, useState } from "react";
import { StyleSheet, TextInput, type TextInputProps, View } from "react-native";
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { useColumnWidth } from "../columnWidth";
import { fontSize } from "../spacing";
import type { Field } from "./field";

interface IconButtonProps extends TextInputProps {
  icon?: keyof typeof FontAwesome.glyphMap;
  iconSize?: number;
  iconAccessibilityLabel?: string;
  ref?: Ref<Field>;
}

/** Despite its name a line of text, with an icon before it. */
export function IconButton({ icon, iconSize = 22, iconAccessibilityLabel, style, ...rest }: IconButtonProps) {
  // 80% of the window's width, counted up to 600: a window of 400 gives 320, one of 1000 gives
  // 480. `flexShrink` lets the field give up some of that to the icon.
  const width = useColumnWidth(0.8);
  const [focused, setFocused] = useState(false);
  // Darker while the field has the focus.
  const color = focused ? "#A9A9A9" : "#ccc";
  return (
    <View style={styles.row}>
      {icon && <FontAwesome name={icon} size={iconSize} color={color} aria-label={iconAccessibilityLabel} />}
      <TextInput
        aria-label={rest.placeholder}
        placeholderTextColor={Colors.PLACEHOLDER}
        autoCapitalize="none"
        spellCheck
        autoCorrect
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.field, { width, borderBottomColor: color }, style]}
        {...rest}
      />
    </View>
  );
}

/**
 * `style` is merged after `field` and can override it piece by piece. The remaining props are
 * spread last on the TextInput, so each one replaces the default of the same name.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", marginBottom: 20 },
  field: {
    ...fontMaker("regular"),
    flexShrink: 1,
    minHeight: 50,
    paddingLeft: 15,
    borderBottomWidth: 1,
    color: Colors.BLACK,
    fontSize: fontSize.s,
  },
});
