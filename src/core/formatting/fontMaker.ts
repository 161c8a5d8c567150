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

/** The text style of a weight word; nothing for an unknown one, which leaves the phone's own font. */
export function fontMaker(word: keyof typeof faces): TextStyle | undefined {
  const face = Object.hasOwn(faces, word) ? faces[word] : undefined;
  if (!face) return undefined;
  const { fontFamily, fontWeight } = face;
  if (Platform.OS === "ios") return face;
  // A browser thickens a bold face once more when it is asked for bold as well.
  return Platform.OS === "android" ? { fontFamily, fontWeight } : { fontFamily };
}
