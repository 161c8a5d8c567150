import type { Ref } from "react";
import { createContext, useContext } from "react";
import { type TextInputProps as PlainProps, TextInput as PlainTextInput } from "react-native";
import type { Field } from "./field";

/** Whether what stands in the fields is on its way to the server: what is typed then would be lost. */
export const IsOnItsWay = createContext(false);

export interface TextInputProps extends PlainProps {
  ref?: Ref<Field>;
}

/** The phone's own text field, which waits with its form. */
export function TextInput({ editable = true, ...rest }: TextInputProps) {
  const isOnItsWay = useContext(IsOnItsWay);
  return <PlainTextInput {...rest} editable={editable && !isOnItsWay} />;
}
