import type { Ref } from "react";
import { TextInput, type TextInputProps } from "react-native";
import CommonStyles from "../CommonStyles";
import type { Field } from "./field";

/** A plain line of text. Each of its settings can be replaced. */
export const Input = ({ inputRef, ...rest }: TextInputProps & { inputRef?: Ref<Field> }) => (
  <TextInput
    ref={inputRef}
    style={CommonStyles.inputStyle}
    underlineColorAndroid="transparent"
    spellCheck
    autoCorrect
    autoCapitalize="none"
    placeholderTextColor="#828B99"
    submitBehavior="submit"
    returnKeyType="next"
    {...rest}
  />
);
