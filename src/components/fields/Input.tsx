import type { Ref } from "react";
import CommonStyles from "../CommonStyles";
import { FaultText, faultStyle, spokenFault } from "./FaultText";
import type { Field } from "./field";
import { TextInput, type TextInputProps } from "./TextInput";
import { useName } from "./useName";

interface InputProps extends TextInputProps {
  inputRef?: Ref<Field>;
  /** Error message. */
  fault?: string;
}

/** A single-line text field. All default properties can be overridden. */
export function Input({ inputRef, fault, style = CommonStyles.inputStyle, ...rest }: InputProps) {
  const { name, placeholder } = useName(rest.placeholder);
  return (
    <>
      {name}
      <TextInput
        ref={inputRef}
        style={[style, faultStyle(fault)]}
        underlineColorAndroid="transparent"
        spellCheck
        autoCorrect
        autoCapitalize="none"
        placeholderTextColor="#828B99"
        submitBehavior="submit"
        returnKeyType="next"
        aria-label={rest.placeholder}
        {...rest}
        placeholder={placeholder}
        {...spokenFault(fault)}
      />
      <FaultText>{fault}</FaultText>
    </>
  );
}
