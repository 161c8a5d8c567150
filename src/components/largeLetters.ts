import { useWindowDimensions } from "react-native";

/** Whether the phone's owner needs letters so large that a line holds only a few words. */
export const useLargeLetters = () => useWindowDimensions().fontScale >= 1.5;

/** The lines of a text that is cut short: with large letters twice as many, or hardly a word would be left of it. */
export function useLines(): (usual: number) => number {
  const isLarge = useLargeLetters();
  return (usual) => (isLarge ? 2 * usual : usual);
}
