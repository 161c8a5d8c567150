import { StyleSheet } from "react-native";
import { Icon, type IconName } from "../icons/Icon";
import { Touchable, type TouchableProps } from "./Touchable";

export interface GlyphButtonProps extends TouchableProps {
  "aria-label": string;
  glyph: IconName;
  color?: string;
}

/** An icon button, for example to edit or delete what a card shows. */
export const GlyphButton = ({ glyph, color = "#1A5CB5", style, ...rest }: GlyphButtonProps) => (
  <Touchable {...rest} style={[styles.button, style]}>
    <Icon name={glyph} size={20} color={color} />
  </Touchable>
);

const styles = StyleSheet.create({ button: { alignItems: "center" } });
