import { StyleSheet } from "react-native";
import { fontMaker } from "../core/formatting";
import Colors from "./Colors";
import { fontSize } from "./spacing";

/** The faces of the app's texts. Sizes grow with the phone's own font setting. */
export const typography = StyleSheet.create({
  title: { ...fontMaker("bold"), fontSize: fontSize.xl, lineHeight: 30, color: Colors.TITLE_TEXT },
  heading: { ...fontMaker("semibold"), fontSize: fontSize.l, lineHeight: 26, color: Colors.TITLE_TEXT },
  body: { ...fontMaker("regular"), fontSize: fontSize.m, lineHeight: 24, color: Colors.BLACK },
  strong: { ...fontMaker("semibold"), fontSize: fontSize.m, lineHeight: 24, color: Colors.BLACK },
  small: { ...fontMaker("regular"), fontSize: fontSize.s, lineHeight: 20, color: Colors.SUBTITLE_TEXT },
  centred: { textAlign: "center" },
});
