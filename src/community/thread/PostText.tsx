import { useState } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle } from "react-native";
import { typography } from "../../components";
import Colors from "../../components/Colors";
import { MarkedText, pressed } from "../../components/MarkedText";
import { Constants } from "../../core/Constants";
import { fontMaker } from "../../core/formatting";
import { linkAddress, writtenMarks } from "../../core/markedText";
import { openLink } from "../../core/openLink";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";

const mostAtFirst = 200;

/** Where the app itself has announced something, the signs of a title are no marks. */
const isMarked = (text: string) => /[*_]/.test(text) && !text.includes(Constants.I_HAVE_COMPLETED);

interface PostTextProps {
  children: string;
  /** Shows the beginning of a long text, until the reader asks for the rest. */
  cut?: boolean;
}

/** What somebody has written in the forum, with bold and italic words and with links. */
export function PostText({ children: text, cut = false }: PostTextProps) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const isCut = cut && !isOpen && text.length > mostAtFirst;
  const link = { style: styles.link, press: (address: string) => dispatch(openLink(linkAddress(address))) };
  const marks = writtenMarks<StyleProp<TextStyle>>(isMarked(text) ? { link, ...emphasis } : { link });
  return (
    <Text style={typography.body}>
      <MarkedText marks={marks} room={isCut ? mostAtFirst : undefined}>
        {text}
      </MarkedText>
      {isCut && "... "}
      {isCut && (
        <Text style={styles.more} {...pressed(() => setOpen(true))}>
          {Strings.ACTIVITIES_SCREEN.MORE}
        </Text>
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { color: Colors.LINK, textDecorationLine: "underline" },
  more: { ...fontMaker("semibold"), color: Colors.BODER_COLOR },
});
const emphasis = {
  boldItalic: { style: { ...fontMaker("bold"), fontStyle: "italic" } },
  bold: { style: fontMaker("bold") },
  italic: { style: fontMaker("italic") },
} as const;
