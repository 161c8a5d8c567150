/*
 * Renders a message in the form that its moderation outcome prescribes: open, covered, in a box
 * with a status, or as a refusal. `WrittenMessage` works out the outcome once, decides on author
 * and time for the heading, and hands the rest to `Content`, which picks the component. The
 * outcome travels along as a narrowed type, so that each component sees just the fields of its own
 * case. Covered and boxed messages tell the time themselves, and therefore the heading leaves it
 * out.
 */
import { type StyleProp, Text, type TextStyle, View } from "react-native";
import { formatChannelDate } from "../../../core/formatting";
import { Strings } from "../../../core/texts";
import type { ChatMessage } from "../../records";
import { Attachment } from "./Attachment";
import { attachmentOf } from "./attachments";
import { cover, linesOf } from "./lines";
import { MessageStyles, widestInBox } from "./MessageStyles";
import { MessageText } from "./MessageText";
import { moderationOutcome, type Outcome } from "./moderation";
import { Bubble, type RowPress, Said } from "./Said";
import { isUnconfirmed, RefusedText, Uncovered, WaitingClock } from "./UnsentText";
import type { Chat } from "./useChat";
import { isFromOther } from "./viewpoint";
import { Words } from "./Words";

interface WrittenMessageProps {
  message: ChatMessage;
  chat: Chat;
  needsHeading: boolean;
  press?: RowPress;
}

/** A message written by a person, as far as moderation lets it be seen. */
export function WrittenMessage({ needsHeading, ...rest }: WrittenMessageProps) {
  const { message, chat } = rest;
  const outcome = moderationOutcome(message, chat);
  // Nothing is drawn at all here, not even a heading. `Content` relies on this and has no case for
  // it.
  if (outcome.shows === "nothing") return null;
  const isOwn = !isFromOther(message, chat);
  // Messages under moderation always show their author. Their time appears beside the moderation status.
  const hasHeading = needsHeading || outcome.shows !== "message";
  // With a cover the time is in the label, in a box it is in the status line. A refusal has
  // neither, so its heading keeps the time.
  const tellsTime = outcome.shows === "box" || outcome.shows === "cover";
  return (
    <Said
      by={chat.authorOf(message.user_id)}
      isOwn={isOwn}
      press={rest.press}
      heading={hasHeading ? { time: tellsTime ? undefined : message.inserted_at } : undefined}
    >
      <Content {...rest} isOwn={isOwn} outcome={outcome} />
    </Said>
  );
}

/**
 * Picks the member of `Outcome` that belongs to one value of `shows`: `Showing<"box">` has
 * `status` and `footer`, for example, but no `coversFile`. A new outcome needs its own case in
 * `Content`.
 */
type Showing<Shows extends Outcome["shows"]> = Omit<WrittenMessageProps, "needsHeading"> & {
  isOwn: boolean;
  outcome: Extract<Outcome, { shows: Shows }>;
};

function Content({ outcome, ...rest }: Showing<Exclude<Outcome["shows"], "nothing">>) {
  switch (outcome.shows) {
    case "message":
      return <Open {...rest} outcome={outcome} />;
    case "cover":
      return <Covered {...rest} outcome={outcome} />;
    case "box":
      return <Boxed {...rest} outcome={outcome} />;
    case "refusal":
      return (
        <Bubble>
          <Text style={MessageStyles.refusal}>{Strings.VALIDATION_MESSAGES[outcome.text]}</Text>
        </Bubble>
      );
  }
}

/**
 * The clock sits inside the bubble when there are words, and below the attachment when there are
 * none. The two conditions on `lines.length` are opposites, so it never appears twice. `Uncovered`
 * has to be a child of the bubble because it fills its parent.
 */
function Open({ message, chat, isOwn, outcome, press }: Showing<"message">) {
  const lines = linesOf(message, chat);
  const attachment = attachmentOf(message);
  const unsent = isUnconfirmed(message) ? message : undefined;
  return (
    <>
      {outcome.label && <Label of={outcome.label} message={message} style={MessageStyles.approvedText} />}
      {lines.length > 0 && (
        <Words lines={lines} isOwn={isOwn} press={press}>
          {unsent && <Uncovered />}
          {unsent && <WaitingClock text={unsent} />}
        </Words>
      )}
      {attachment && <Attachment attachment={attachment} press={press} />}
      {unsent && lines.length === 0 && <WaitingClock text={unsent} />}
      {unsent && <RefusedText text={unsent} />}
    </>
  );
}

function Covered({ message, chat, outcome, press }: Showing<"cover">) {
  const lines = linesOf(message, chat, true);
  // Only the name of the first file is shown, as asterisks of the same length: "cv.pdf" becomes
  // six. The attachment itself isn't rendered while the message is covered.
  const fileName = outcome.coversFile && message.files?.[0]?.attachment_filename;
  return (
    <>
      <Label of={outcome.label} message={message} style={MessageStyles.pendingText} />
      {lines.length > 0 && <Words lines={lines} press={press} />}
      {fileName && <Words lines={[[cover(fileName)]]} press={press} />}
    </>
  );
}

function Boxed({ message, chat, isOwn, outcome }: Showing<"box">) {
  // Without `hasContent`, the box holds just the status and perhaps a footer: neither words nor
  // attachment are drawn. With it, the words are readable, since `linesOf` is called without its
  // cover argument.
  const attachment = outcome.hasContent ? attachmentOf(message) : undefined;
  const status = `${Strings.VALIDATION_MESSAGES[outcome.status]} - ${formatChannelDate(message.inserted_at)}`;
  const { moderationBoxLeftContainer, moderationBoxRightContainer } = MessageStyles;
  // The right-hand style comes second, so that it overrides the left-hand one for the user's own
  // messages.
  return (
    <View style={[moderationBoxLeftContainer, isOwn && moderationBoxRightContainer]}>
      <Text style={MessageStyles.textModeration}>{status}</Text>
      {outcome.hasContent && <MessageText lines={linesOf(message, chat)} />}
      {attachment && <Attachment attachment={attachment} room={widestInBox} />}
      {!!outcome.footer && <Text style={MessageStyles.moderationText}>{outcome.footer}</Text>}
    </View>
  );
}

interface LabelProps {
  /**
   * The keys include PENDING_MESSAGE_FOOTER, whose value is an object of parts and not a text.
   * `Label` casts the value to a string, so pass only keys of plain texts.
   */
  of: keyof typeof Strings.VALIDATION_MESSAGES;
  message: ChatMessage;
  style: StyleProp<TextStyle>;
}

/** The moderation status above the bubble. */
const Label = ({ of: notice, message, style }: LabelProps) => (
  <Text style={style}>
    {Strings.VALIDATION_MESSAGES[notice] as string}
    <Text style={MessageStyles.textDate}>{`  ${formatChannelDate(message.inserted_at)}`}</Text>
  </Text>
);
