import Ionicons from "@expo/vector-icons/Ionicons";
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { Touchable, type TouchableProps } from "./Touchable";

export interface GlyphButtonProps extends TouchableProps {
  "aria-label": string;
  glyph: ComponentProps<typeof Ionicons>["name"];
  color?: string;
}

/** A sign that does something: on cards, for those who look after them. */
export const GlyphButton = ({ glyph, color = "#1A5CB5", style, ...rest }: GlyphButtonProps) => (
  <Touchable {...rest} style={[styles.button, style]}>
    <Ionicons name={glyph} size={20} color={color} />
  </Touchable>
);

const styles = StyleSheet.create({ button: { alignItems: "center" } });
