import { type Ref, useState } from "react";
import Colors from "../Colors";
import { FaultText, faultStyle, spokenFault } from "./FaultText";
import type { Field } from "./field";
import { IconLine, iconLine, type LineIcon } from "./IconLine";
import { TextInput, type TextInputProps } from "./TextInput";
import { useName } from "./useName";

interface IconButtonProps extends TextInputProps {
  icon?: LineIcon;
  iconSize?: number;
  iconAccessibilityLabel?: string;
  inputRef?: Ref<Field>;
  /** Error message. */
  fault?: string;
}

/** Despite its name, a text field with an icon. */
export function IconButton({
  icon,
  iconSize,
  iconAccessibilityLabel,
  inputRef,
  fault,
  style,
  ...rest
}: IconButtonProps) {
  const [focused, setFocused] = useState(false);
  const { name, placeholder } = useName(rest.placeholder);
  const color = focused ? "#A9A9A9" : Colors.SEPARATOR_COLOR;
  // No autocorrect for names, addresses and codes.
  const takesProse = !rest.autoComplete;
  return (
    <IconLine {...{ icon, iconSize, iconAccessibilityLabel, color }}>
      {name}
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
        placeholder={placeholder}
        {...spokenFault(fault)}
        ref={inputRef}
      />
      <FaultText>{fault}</FaultText>
    </IconLine>
  );
}
