import type { ComponentRef } from "react";
import type { TextInput } from "react-native";

/** Type for refs to text fields: `useRef<Field>(null)`, then `field.current?.focus()`. */
export type Field = ComponentRef<typeof TextInput>;
