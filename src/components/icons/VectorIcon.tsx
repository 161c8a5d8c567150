import type AntDesign from "@expo/vector-icons/AntDesign";
import type Entypo from "@expo/vector-icons/Entypo";
import type Ionicons from "@expo/vector-icons/Ionicons";
import type MaterialCommunityIcons from "@expo/vector-icons/MaterialCommunityIcons";
import type MaterialIcons from "@expo/vector-icons/MaterialIcons";
import type { TextProps } from "react-native";

interface Sets {
  material: typeof MaterialIcons;
  ant: typeof AntDesign;
  ionic: typeof Ionicons;
  entypo: typeof Entypo;
  materialCommunity: typeof MaterialCommunityIcons;
}

// A set is a table of thousands of names: each is read when its first icon is drawn, not when the app starts.
const sets: { [Type in keyof Sets]: () => Sets[Type] } = {
  material: () => require("@expo/vector-icons/MaterialIcons").default,
  ant: () => require("@expo/vector-icons/AntDesign").default,
  ionic: () => require("@expo/vector-icons/Ionicons").default,
  entypo: () => require("@expo/vector-icons/Entypo").default,
  materialCommunity: () => require("@expo/vector-icons/MaterialCommunityIcons").default,
};

type VectorIconProps<Type extends keyof Sets> = TextProps & {
  iconName: keyof Sets[Type]["glyphMap"];
  /** The set that the name is from. */
  iconType?: Type;
  iconSize?: number;
  color?: string;
};

/** One icon of five sets. */
export function VectorIcon<Type extends keyof Sets = "material">({
  iconName,
  iconType,
  iconSize = 25,
  color = "#000",
  ...rest
}: VectorIconProps<Type>) {
  const Icon = sets[iconType ?? "material"]() as Sets["material"];
  return (
    <Icon {...rest} name={iconName as keyof Sets["material"]["glyphMap"]} size={iconSize} color={color} />
  );
}
