import { useState } from "react";
import { type StyleProp, Text, type TextStyle } from "react-native";
import Colors, { withAlpha } from "../../../components/Colors";
import { MarkedText, pressed } from "../../../components/MarkedText";
import { linkAddress, type Mark, writtenMarks } from "../../../core/markedText";
import { openLink } from "../../../core/openLink";
import type { AppDispatch } from "../../../core/state";
import { useAppDispatch } from "../../../core/state";
import { Strings } from "../../../core/texts";
import type { Line, Stretch } from "./lines";
import { MessageStyles } from "./MessageStyles";
import { openReview } from "./opening";

/** What a message says, line by line. */
export const MessageText = ({ lines }: { lines: readonly Line[] }) =>
  lines.map((line, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a line is nothing but its place in the text
    <Text key={place} style={MessageStyles.text} aria-label={spokenLine(line)}>
      {line.map((stretch, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: likewise
        <StretchText key={at} stretch={stretch} />
      ))}
    </Text>
  ));

/** Only where a part is covered: a screen reader would read the signs that fill it. */
function spokenLine(line: Line): string | undefined {
  if (!line.some((stretch) => "covered" in stretch)) return undefined;
  const { MODERATED_MESSAGE } = Strings.APP_NOTICES.SPOKEN;
  return line.map((stretch) => ("text" in stretch ? stretch.text.trim() : MODERATED_MESSAGE)).join(", ");
}

function StretchText({ stretch }: { stretch: Stretch }) {
  const dispatch = useAppDispatch();
  if ("covered" in stretch) return <Text style={MessageStyles.flaggedText}>{stretch.covered}</Text>;
  if ("reviewOf" in stretch) return <ReviewLink runId={stretch.reviewOf} />;
  return <MarkedText marks={marksFor(dispatch)}>{stretch.text}</MarkedText>;
}

let marks: { dispatch: AppDispatch; list: Mark<StyleProp<TextStyle>>[] } | undefined;

function marksFor(dispatch: AppDispatch) {
  if (marks?.dispatch !== dispatch) {
    const { linkStyle, boldItalicWord, boldWord, italicWord } = MessageStyles;
    const list = writtenMarks<StyleProp<TextStyle>>({
      link: { style: linkStyle, press: (link) => void dispatch(openLink(linkAddress(link))) },
      boldItalic: { style: boldItalicWord },
      bold: { style: boldWord },
      italic: { style: italicWord },
    });
    marks = { dispatch, list };
  }
  return marks.list;
}

function ReviewLink({ runId }: { runId: string }) {
  const dispatch = useAppDispatch();
  const [opening, setOpening] = useState(false);
  async function open() {
    setOpening(true);
    await dispatch(openReview(runId));
    setOpening(false);
  }
  const colour = opening ? withAlpha(Colors.LINK, "40") : Colors.LINK;
  return (
    <Text style={[MessageStyles.linkStyle, { color: colour }]} {...pressed(() => !opening && void open())}>
      {Strings.MESSAGE_SCREEN.REVIEW_IT_NOW.trim()}
    </Text>
  );
}
