import { Dimensions, type ImageStyle, type TextStyle, type ViewStyle } from "react-native";

/** Type-checks each style and keeps the keys. */
export const sheet = <Group extends Record<string, ViewStyle | TextStyle | ImageStyle>>(group: Group) =>
  group;

export const startWindow = Dimensions.get("window");
