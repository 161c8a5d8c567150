import type { ReactNode } from "react";
import { type StyleProp, Text, type TextStyle } from "react-native";

/** Styles a plain text like the button. Other content is rendered unchanged. */
export const Label = ({ children, style }: { children: ReactNode; style: StyleProp<TextStyle> }) =>
  typeof children === "string" || typeof children === "number" ? (
    <Text style={style}>{children}</Text>
  ) : (
    children
  );
