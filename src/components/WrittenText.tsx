import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { fontMaker } from "../core/formatting";
import { linkAddress, writtenMarks } from "../core/markedText";
import { openLink } from "../core/openLink";
import { useAppDispatch } from "../core/state";
import Colors from "./Colors";
import { MarkedText } from "./MarkedText";

interface WrittenTextProps {
  children: string;
  /** Off, stars and underscores stay as they were typed. */
  emphasis?: boolean;
  /** Shows no more than so many letters. */
  room?: number;
}

/** What somebody has written to others, within a `Text`: links open, marked words are bold and italic. */
export function WrittenText({ children, emphasis = true, room }: WrittenTextProps) {
  const dispatch = useAppDispatch();
  const link = { style: styles.link, press: (address: string) => dispatch(openLink(linkAddress(address))) };
  const marks = writtenMarks<StyleProp<TextStyle>>(emphasis ? { link, ...markedWords } : { link });
  return (
    <MarkedText marks={marks} room={room}>
      {children}
    </MarkedText>
  );
}

const styles = StyleSheet.create({ link: { color: Colors.LINK, textDecorationLine: "underline" } });
/** How marked words look everywhere. */
export const markedWords = {
  bold: { style: fontMaker("bold") },
  italic: { style: fontMaker("italic") },
  boldItalic: { style: { ...fontMaker("bold"), fontStyle: "italic" } },
} as const;
