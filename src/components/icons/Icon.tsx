import AntDesign from "@expo/vector-icons/AntDesign";
import Entypo from "@expo/vector-icons/Entypo";
import FontAwesome from "@expo/vector-icons/FontAwesome";
import Ionicons from "@expo/vector-icons/Ionicons";
import MaterialCommunityIcons from "@expo/vector-icons/MaterialCommunityIcons";
import MaterialIcons from "@expo/vector-icons/MaterialIcons";
import { StyleSheet, View, type ViewProps } from "react-native";

// A set is a table of thousands of names: as functions, each is read when its first icon is drawn.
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
  /** Where the name is from. The first two are there when the app starts: prefer them. */
  set?: Set;
  size: number;
  color?: string;
}

/**
 * One glyph in a square of its size. The square is there before the font has loaded, so that nothing around it moves
 * when the glyph comes. Screen readers pass over it, unless it has an `aria-label`.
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
      {/* Some glyphs are wider than high: they reach over both sides alike. */}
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
