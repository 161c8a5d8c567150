import type { ReactNode } from "react";
import { type StyleProp, Text, type TextStyle } from "react-native";

/** What a button shows: a plain text gets the button's own letters, anything else stays as it is. */
export const Label = ({ children, style }: { children: ReactNode; style: StyleProp<TextStyle> }) =>
  typeof children === "string" || typeof children === "number" ? (
    <Text style={style}>{children}</Text>
  ) : (
    children
  );
