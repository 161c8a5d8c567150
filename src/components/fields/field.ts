import type { ComponentRef } from "react";
import type { TextInput } from "react-native";

/** What a reference to a text field holds: `useRef<Field>(null)`, then `field.current?.focus()`. */
export type Field = ComponentRef<typeof TextInput>;
