import { useWindowDimensions } from "react-native";

/** True if the font is so large that a line holds only a few words. */
export const useLargeLetters = () => useWindowDimensions().fontScale >= 1.5;

/** Maximum number of lines for truncated texts. Doubled with large fonts, or hardly a word would be left. */
export function useLines(): (usual: number) => number {
  const isLarge = useLargeLetters();
  return (usual) => (isLarge ? 2 * usual : usual);
}
