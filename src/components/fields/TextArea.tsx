import type { Ref } from "react";
import CommonStyles from "../CommonStyles";
import { FaultText, faultStyle, spokenFault } from "./FaultText";
import type { Field } from "./field";
import { TextInput, type TextInputProps } from "./TextInput";
import { useName } from "./useName";

export interface TextAreaProps extends TextInputProps {
  inputRef?: Ref<Field>;
  placeholder: string;
  /** Error message. */
  fault?: string;
}

/** A text field that grows with its content up to a limit, then scrolls. All default properties can be overridden. */
export function TextArea({ inputRef, fault, style = CommonStyles.textAreaStyle, ...rest }: TextAreaProps) {
  const { name, placeholder } = useName(rest.placeholder);
  return (
    <>
      {name}
      <TextInput
        ref={inputRef}
        aria-label={rest.placeholder}
        spellCheck
        autoCorrect
        placeholderTextColor="#CBCBCB"
        style={[style, faultStyle(fault)]}
        autoCapitalize="sentences"
        underlineColorAndroid="transparent"
        multiline
        submitBehavior="newline"
        enablesReturnKeyAutomatically
        {...rest}
        placeholder={placeholder}
        {...spokenFault(fault)}
      />
      <FaultText>{fault}</FaultText>
    </>
  );
}
