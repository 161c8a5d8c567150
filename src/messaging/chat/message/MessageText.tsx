/*
 * Draws each line of a message as its own text element and the stretches within it as a review
 * link, covered filler or written text. Which property a stretch has decides how it is drawn; the
 * lines arrive already split and covered. Pressing a review link dispatches the opening of that
 * review, and whether it is still opening is kept per link.
 */
import { useState } from "react";
import { Text } from "react-native";
import { WrittenText } from "../../../components";
import Colors, { withAlpha } from "../../../components/Colors";
import { pressed } from "../../../components/MarkedText";
import { useAppDispatch } from "../../../core/state";
import { Strings } from "../../../core/texts";
import type { Line, Stretch } from "./lines";
import { MessageStyles } from "./MessageStyles";
import { openReview } from "./opening";

export const MessageText = ({ lines }: { lines: readonly Line[] }) =>
  lines.map((line, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: lines have no identity besides their position
    <Text key={place} style={MessageStyles.text} aria-label={spokenLine(line)}>
      {line.map((stretch, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: likewise
        <StretchText key={at} stretch={stretch} />
      ))}
    </Text>
  ));

/**
 * Phones read out a line as a whole, including the filler characters of covered text. They need a label; browsers read
 * the parts.
 */
function spokenLine(line: Line): string | undefined {
  if (!line.some((stretch) => "covered" in stretch)) return undefined;
  const { MODERATED_MESSAGE } = Strings.APP_NOTICES.SPOKEN;
  // Whatever has no text counts as covered here, which holds because `linesOf` makes review links
  // only for uncovered text. For example "on ", "***", " now" is read out as "on", the moderation
  // notice and "now", separated by commas.
  return line.map((stretch) => ("text" in stretch ? stretch.text.trim() : MODERATED_MESSAGE)).join(", ");
}

function StretchText({ stretch }: { stretch: Stretch }) {
  if ("reviewOf" in stretch) return <ReviewLink runId={stretch.reviewOf} />;
  if ("covered" in stretch) {
    return (
      <Text
        role="img"
        aria-label={Strings.APP_NOTICES.SPOKEN.MODERATED_MESSAGE}
        style={MessageStyles.flaggedText}
      >
        {stretch.covered}
      </Text>
    );
  }
  return <WrittenText>{stretch.text}</WrittenText>;
}

function ReviewLink({ runId }: { runId: string }) {
  const dispatch = useAppDispatch();
  const [opening, setOpening] = useState(false);
  async function open() {
    setOpening(true);
    await dispatch(openReview(runId));
    setOpening(false);
  }
  // While the review is opening, the link is faded and `onPress` does nothing, so a second tap
  // doesn't dispatch twice.
  const colour = opening ? withAlpha(Colors.LINK, "40") : Colors.LINK;
  return (
    <Text style={[MessageStyles.linkStyle, { color: colour }]} {...pressed(() => !opening && void open())}>
      {Strings.MESSAGE_SCREEN.REVIEW_IT_NOW.trim()}
    </Text>
  );
}
