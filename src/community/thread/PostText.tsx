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
  /** Truncates long texts, with a button to expand them. */
  cut?: boolean;
}

export function PostText({ children: text, cut = false }: PostTextProps) {
  const [isOpen, setOpen] = useState(false);
  const isCut = cut && !isOpen && text.length > mostAtFirst;
  return (
    <Text style={typography.body}>
      {/* In the app's own announcements, the characters around a title aren't formatting. */}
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
