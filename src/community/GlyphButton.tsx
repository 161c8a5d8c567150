import Ionicons from "@expo/vector-icons/Ionicons";
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { Touchable, type TouchableProps } from "../components";
import { forumBlue } from "./CommunityStyles";

interface GlyphButtonProps extends TouchableProps {
  "aria-label": string;
  glyph: ComponentProps<typeof Ionicons>["name"];
}

/** What can be done with a card by those who look after it. */
export const GlyphButton = ({ glyph, style, ...rest }: GlyphButtonProps) => (
  <Touchable {...rest} style={[styles.button, style]}>
    <Ionicons name={glyph} size={20} color={forumBlue} />
  </Touchable>
);

const styles = StyleSheet.create({ button: { alignItems: "center" } });
