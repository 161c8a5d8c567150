import { type StyleProp, Text, type ViewStyle } from "react-native";
import { detectHTMLTags } from "../../core/markedText";
import { typography } from "../typography";
import { HtmlRenderer } from "./HtmlRenderer";

interface MaybeHtmlProps {
  text: string;
  /** Applies to plain text only. */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** For texts that some authors write as plain text and others as HTML. Centred. */
export const MaybeHtml = ({ text, numberOfLines, style }: MaybeHtmlProps) =>
  detectHTMLTags(text) ? (
    <HtmlRenderer html={text} tagsStyles={centred} containerStyle={style} />
  ) : (
    <Text numberOfLines={numberOfLines} style={[typography.body, typography.centred, style]}>
      {text}
    </Text>
  );

const centred = { p: { textAlign: "center" } } as const;
