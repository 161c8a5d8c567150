/*
 * Wraps the app's `TextInput` with a name, an error message and room for content on top. `useName`
 * splits the placeholder into a separate name element and the text left in the field, while
 * `fault` drives the style, the spoken error and the message below.
 */
import type { ReactNode, Ref } from "react";
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from "react-native";
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { useColumnWidth } from "../columnWidth";
import { fontSize } from "../spacing";
import { FaultText, faultStyle, spokenFault } from "./FaultText";
import type { Field } from "./field";
import { fieldFrame } from "./fieldFrame";
import { TextInput, type TextInputProps } from "./TextInput";
import { useName } from "./useName";

/**
 * Any non-empty `autoComplete`, even "off", also turns off spell check and autocorrect.
 */
export interface AuthTextInputProps extends Omit<TextInputProps, "style" | "children"> {
  inputRef?: Ref<Field>;
  /** Error message. */
  fault?: string;
  /**
   * Applied last, so it wins over the error style.
   */
  textStyle?: StyleProp<TextStyle>;
  /** Rendered on top of the field. */
  children?: ReactNode;
}

/** Text field of the sign-in and registration screens. */
export function AuthTextInput({ inputRef, fault, textStyle, children, ...rest }: AuthTextInputProps) {
  // Scales the gap between fields: a window 800 high gives 24.
  const { height } = useWindowDimensions();
  const width = useColumnWidth(0.8);
  const { name, placeholder } = useName(rest.placeholder);
  // No autocorrect for names, addresses and codes.
  const takesProse = !rest.autoComplete;
  // Props after `rest` can't be overridden by callers, such as `autoCapitalize`; the `aria-label`
  // before it can.
  return (
    <View style={{ width, marginBottom: height * 0.03 }}>
      {name}
      <View>
        <TextInput
          aria-label={rest.placeholder}
          {...rest}
          placeholder={placeholder}
          {...spokenFault(fault)}
          ref={inputRef}
          placeholderTextColor={Colors.PLACEHOLDER}
          style={[styles.field, faultStyle(fault), textStyle]}
          autoCapitalize="none"
          spellCheck={takesProse}
          autoCorrect={takesProse}
        />
        {children}
      </View>
      <FaultText>{fault}</FaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    ...fieldFrame,
    ...fontMaker("regular"),
    color: Colors.BLACK,
    fontSize: fontSize.s,
  },
});
