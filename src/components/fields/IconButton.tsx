import FontAwesome from "@expo/vector-icons/FontAwesome";
import { type Ref, useState } from "react";
import { StyleSheet, TextInput, type TextInputProps, View } from "react-native";
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { useColumnWidth } from "../columnWidth";
import { fontSize, space } from "../spacing";
import { FaultText, faultStyle, spokenFault } from "./FaultText";
import type { Field } from "./field";

interface IconButtonProps extends TextInputProps {
  icon?: keyof typeof FontAwesome.glyphMap;
  iconSize?: number;
  iconAccessibilityLabel?: string;
  inputRef?: Ref<Field>;
  /** What is wrong with the text. */
  fault?: string;
}

/** Despite its name a line of text, with an icon before it. */
export function IconButton({
  icon,
  iconSize = 22,
  iconAccessibilityLabel,
  inputRef,
  fault,
  style,
  ...rest
}: IconButtonProps) {
  const width = useColumnWidth(0.8);
  const [focused, setFocused] = useState(false);
  const color = focused ? "#A9A9A9" : "#ccc";
  // A phone that is told what belongs here must not put other words in its place.
  const takesProse = !rest.autoComplete;
  return (
    <View style={iconLine.row}>
      {icon && (
        <View style={iconLine.icon}>
          <FontAwesome name={icon} size={iconSize} color={color} aria-label={iconAccessibilityLabel} />
        </View>
      )}
      <View style={[iconLine.place, { width }]}>
        <TextInput
          aria-label={rest.placeholder}
          placeholderTextColor={Colors.PLACEHOLDER}
          autoCapitalize="none"
          spellCheck={takesProse}
          autoCorrect={takesProse}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[
            iconLine.field,
            { borderBottomColor: color },
            rest.multiline && iconLine.lines,
            faultStyle(fault),
            style,
          ]}
          {...rest}
          {...spokenFault(fault)}
          ref={inputRef}
        />
        <FaultText>{fault}</FaultText>
      </View>
    </View>
  );
}

/** The look of every line with an icon before it. */
export const iconLine = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", marginBottom: space.m },
  icon: { width: 30, height: 50, alignItems: "center", justifyContent: "center" },
  place: { flexShrink: 1 },
  field: {
    ...fontMaker("regular"),
    minHeight: 50,
    paddingHorizontal: space.s,
    borderBottomWidth: 1,
    borderBottomColor: "#ccc",
    color: Colors.BLACK,
    fontSize: fontSize.m,
  },
  // The first line stands beside the icon.
  lines: { paddingVertical: 13, lineHeight: 24, textAlignVertical: "top" },
});
