import { Platform, type StyleProp, Text, type TextStyle } from "react-native";
import { beginning, type Mark, markedPieces } from "../core/markedText";

interface MarkedTextProps {
  children: string;
  /** Patterns and their styles. `writtenMarks` returns those of messages and posts. */
  marks: readonly Mark<StyleProp<TextStyle>>[];
  /** Maximum number of characters, including the markup. */
  room?: number;
}

/** User-written text with formatting and links. Must be inside a `Text`, whose font it inherits. */
export const MarkedText = ({ children, marks, room = Number.POSITIVE_INFINITY }: MarkedTextProps) =>
  beginning(markedPieces(children, marks), room).map(({ text, match, mark }, place) =>
    mark ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no identity besides their position
      <Text key={place} style={mark.style} {...(mark.press && pressed(() => mark.press?.(match)))}>
        {text}
      </Text>
    ) : (
      text
    ),
  );

/** Makes part of a text a link, which can be focused by keyboard in browsers. */
export const pressed = (press: () => void) => ({
  role: "link" as const,
  onPress: press,
  ...(Platform.OS === "web" && {
    onKeyDown: ({ nativeEvent }: { nativeEvent: { key: string } }) => nativeEvent.key === "Enter" && press(),
  }),
});
