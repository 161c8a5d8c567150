import { Platform, type StyleProp, Text, type TextStyle } from "react-native";
import { beginning, type Mark, markedPieces } from "../core/markedText";

interface MarkedTextProps {
  children: string;
  /** What is looked for and how it is drawn; `writtenMarks` gives those of messages and posts. */
  marks: readonly Mark<StyleProp<TextStyle>>[];
  /** Shows no more than so many letters, as they were typed. */
  room?: number;
}

/** What people wrote, with its marked words and its links. It stands in a `Text`, which gives it its letters. */
export const MarkedText = ({ children, marks, room = Number.POSITIVE_INFINITY }: MarkedTextProps) =>
  beginning(markedPieces(children, marks), room).map(({ text, match, mark }, place) =>
    mark ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: a piece is nothing but its place in the text
      <Text key={place} style={mark.style} {...(mark.press && pressed(() => mark.press?.(match)))}>
        {text}
      </Text>
    ) : (
      text
    ),
  );

/** Makes a stretch of a text a link, for keyboards in a browser too. */
export const pressed = (press: () => void) => ({
  role: "link" as const,
  onPress: press,
  ...(Platform.OS === "web" && {
    onKeyDown: ({ nativeEvent }: { nativeEvent: { key: string } }) => nativeEvent.key === "Enter" && press(),
  }),
});
