import { Dimensions, type ImageStyle, type TextStyle, type ViewStyle } from "react-native";

/** Keeps the names of a group of styles and checks each of them. */
export const sheet = <Group extends Record<string, ViewStyle | TextStyle | ImageStyle>>(group: Group) =>
  group;

export const startWindow = Dimensions.get("window");
