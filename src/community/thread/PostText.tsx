import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { typography, WrittenText } from "../../components";
import Colors from "../../components/Colors";
import { pressed } from "../../components/MarkedText";
import { Constants } from "../../core/Constants";
import { fontMaker } from "../../core/formatting";
import { Strings } from "../../core/texts";

const mostAtFirst = 200;

interface PostTextProps {
  children: string;
  /** Shows the beginning of a long text, until the reader asks for the rest. */
  cut?: boolean;
}

/** What somebody has written in the forum. */
export function PostText({ children: text, cut = false }: PostTextProps) {
  const [isOpen, setOpen] = useState(false);
  const isCut = cut && !isOpen && text.length > mostAtFirst;
  return (
    <Text style={typography.body}>
      {/* Where the app itself has announced something, the signs around a title are no marks. */}
      <WrittenText
        emphasis={!text.includes(Constants.I_HAVE_COMPLETED)}
        room={isCut ? mostAtFirst : undefined}
      >
        {text}
      </WrittenText>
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
  more: { ...fontMaker("semibold"), color: Colors.BODER_COLOR },
});
