import AntDesign from "@expo/vector-icons/AntDesign";
import Entypo from "@expo/vector-icons/Entypo";
import FontAwesome from "@expo/vector-icons/FontAwesome";
import Ionicons from "@expo/vector-icons/Ionicons";
import MaterialCommunityIcons from "@expo/vector-icons/MaterialCommunityIcons";
import MaterialIcons from "@expo/vector-icons/MaterialIcons";
import { StyleSheet, View, type ViewProps } from "react-native";

// Lazy loading: each set is a table with thousands of names.
const sets = {
  ionic: () => Ionicons,
  awesome: () => FontAwesome,
  materialCommunity: () => MaterialCommunityIcons,
  material: () => MaterialIcons,
  entypo: () => Entypo,
  ant: () => AntDesign,
};

export type IconSet = keyof typeof sets;
export type IconName<Set extends IconSet = "ionic"> = keyof ReturnType<(typeof sets)[Set]>["glyphMap"];

export interface IconProps<Set extends IconSet> extends Omit<ViewProps, "children"> {
  name: IconName<Set>;
  /** The icon set. Prefer the first two, which are loaded at startup anyway. */
  set?: Set;
  size: number;
  color?: string;
}

/**
 * An icon in a square of fixed size, which avoids a layout shift when the font loads. Hidden from screen readers unless
 * it has an `aria-label`.
 */
export function Icon<Set extends IconSet = "ionic">({
  name,
  set,
  size,
  color,
  style,
  ...rest
}: IconProps<Set>) {
  const Glyph = sets[set ?? "ionic"]() as typeof Ionicons;
  const spoken = rest["aria-label"] ? ({ accessible: true, role: "img" } as const) : { "aria-hidden": true };
  return (
    <View {...spoken} {...rest} style={[styles.box, { width: size, height: size }, style]}>
      {/* Centred, because some glyphs are wider than the square. */}
      <Glyph
        name={name as IconName}
        size={size}
        color={color}
        style={[styles.glyph, { width: size * 1.3 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center" },
  glyph: { textAlign: "center" },
});
