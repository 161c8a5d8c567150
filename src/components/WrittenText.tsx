/*
 * Turns a plain string into styled pieces by passing `MarkedText` the marks that `writtenMarks`
 * builds. Links stay active even without emphasis.
 */
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { fontMaker } from "../core/formatting";
import { linkAddress, writtenMarks } from "../core/markedText";
import { openLink } from "../core/openLink";
import { useAppDispatch } from "../core/state";
import Colors from "./Colors";
import { MarkedText } from "./MarkedText";

interface WrittenTextProps {
  /**
   * A single string, because the patterns are matched against the whole text.
   */
  children: string;
  /** False: asterisks and underscores are shown as typed. */
  emphasis?: boolean;
  /** Maximum number of characters. */
  room?: number;
}

/** User-written text with links, bold and italics. Must be inside a `Text`. */
export function WrittenText({ children, emphasis = true, room }: WrittenTextProps) {
  const dispatch = useAppDispatch();
  // `MarkedText` calls `press` with the matched text. `linkAddress` converts it before `openLink`
  // is dispatched.
  const link = { style: styles.link, press: (address: string) => dispatch(openLink(linkAddress(address))) };
  const marks = writtenMarks<StyleProp<TextStyle>>(emphasis ? { link, ...markedWords } : { link });
  return (
    <MarkedText marks={marks} room={room}>
      {children}
    </MarkedText>
  );
}

const styles = StyleSheet.create({ link: { color: Colors.LINK, textDecorationLine: "underline" } });
/**
 * Spreads the bold font first and then adds the slant, so `boldItalic` keeps whatever `fontMaker`
 * returns for bold.
 */
export const markedWords = {
  bold: { style: fontMaker("bold") },
  italic: { style: fontMaker("italic") },
  boldItalic: { style: { ...fontMaker("bold"), fontStyle: "italic" } },
} as const;
