import type { Ref } from "react";
import { createContext, useContext } from "react";
import { type TextInputProps as PlainProps, TextInput as PlainTextInput } from "react-native";
import type { Field } from "./field";

/** The form is being sent. Fields are disabled, because later changes would be lost. */
export const IsOnItsWay = createContext(false);

export interface TextInputProps extends PlainProps {
  ref?: Ref<Field>;
}

/** The native text field, disabled while its form is being sent. */
export function TextInput({ editable = true, ...rest }: TextInputProps) {
  const isOnItsWay = useContext(IsOnItsWay);
  return <PlainTextInput {...rest} editable={editable && !isOnItsWay} />;
}
