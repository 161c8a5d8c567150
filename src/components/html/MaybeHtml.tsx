import { type StyleProp, Text, type ViewStyle } from "react-native";
import { detectHTMLTags } from "../../core/markedText";
import { typography } from "../typography";
import { HtmlRenderer } from "./HtmlRenderer";

interface MaybeHtmlProps {
  text: string;
  /** Of plain text only, which needs no more lines than this. */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** For texts that some authors write plain and others as HTML. Centred, as on the landing pages. */
export const MaybeHtml = ({ text, numberOfLines, style }: MaybeHtmlProps) =>
  detectHTMLTags(text) ? (
    <HtmlRenderer html={text} tagsStyles={centred} containerStyle={style} />
  ) : (
    <Text numberOfLines={numberOfLines} style={[typography.body, typography.centred, style]}>
      {text}
    </Text>
  );

const centred = { p: { textAlign: "center" } } as const;
