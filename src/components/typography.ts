import { PixelRatio, StyleSheet } from "react-native";
import { fontMaker } from "../core/formatting";
import Colors from "./Colors";
import { fontSize } from "./spacing";

// Titles grow less than other text with the phone's font size: their words wouldn't fit on a small phone.
const letters = PixelRatio.getFontScale();
const upTo = (most: number, size: number) => size * Math.min(1, most / letters);

/** Text styles. They scale with the phone's font size. */
export const typography = StyleSheet.create({
  title: {
    ...fontMaker("bold"),
    fontSize: upTo(1.6, fontSize.xl),
    lineHeight: upTo(1.6, 30),
    color: Colors.TITLE_TEXT,
  },
  heading: {
    ...fontMaker("semibold"),
    fontSize: upTo(1.8, fontSize.l),
    lineHeight: upTo(1.8, 26),
    color: Colors.TITLE_TEXT,
  },
  body: { ...fontMaker("regular"), fontSize: fontSize.m, lineHeight: 24, color: Colors.BLACK },
  strong: { ...fontMaker("semibold"), fontSize: fontSize.m, lineHeight: 24, color: Colors.BLACK },
  small: { ...fontMaker("regular"), fontSize: fontSize.s, lineHeight: 20, color: Colors.SUBTITLE_TEXT },
  centred: { textAlign: "center" },
});
