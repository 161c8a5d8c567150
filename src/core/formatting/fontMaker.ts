import { Platform, type TextStyle } from "react-native";
import { Constants } from "../Constants";

const { regular, bold, semiBold, italic } = Constants.FONTS;

const faces = {
  regular,
  normal: regular,
  bold,
  semibold: semiBold,
  semiBold,
  "semi-bold": semiBold,
  "sem-bold": semiBold,
  italic,
} as const;

/** Font style for a weight name. Undefined for an unknown name: the system font is the fallback. */
export function fontMaker(word: keyof typeof faces): TextStyle | undefined {
  const face = Object.hasOwn(faces, word) ? faces[word] : undefined;
  if (!face) return undefined;
  const { fontFamily, fontWeight } = face;
  if (Platform.OS === "ios") return face;
  // With a `fontWeight`, browsers would embolden the bold face a second time.
  return Platform.OS === "android" ? { fontFamily, fontWeight } : { fontFamily };
}
