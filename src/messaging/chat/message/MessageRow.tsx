import { memo } from "react";
import { Guard } from "../../../components";
import { pressedAt } from "../../../components/buttons/usePress";
import { Strings, useLanguage } from "../../../core/texts";
import type { ChatMessage } from "../../records";
import { AppointmentBubble } from "./AppointmentBubble";
import { BadgeAward } from "./BadgeAward";
import { CallBubble } from "./CallBubble";
import { messageKind } from "./kinds";
import { linesOf } from "./lines";
import { MessageText } from "./MessageText";
import type { Place } from "./runs";
import { Bubble, Remark, type RowPress, Said } from "./Said";
import { SupportReply } from "./SupportReply";
import type { Chat } from "./useChat";
import { isFromOther } from "./viewpoint";
import { WrittenMessage } from "./WrittenMessage";

export interface MessageRowProps extends Place {
  message: ChatMessage;
  chat: Chat;
  /** Chosen for a report. */
  isSelected?: boolean;
  /** Presses on other people's messages that could be reported. */
  onPress?: (message: ChatMessage, byKey: boolean) => void;
  onLongPress?: (message: ChatMessage) => void;
  /** A screen reader's own way to report one. */
  onReport?: (message: ChatMessage) => void;
  /** Asks for the rules of a call before it starts. */
  joinCall?: () => void;
  openBadge?: (badge: string) => void;
}

/**
 * One message of a conversation, whatever its kind. It is drawn again only when one of its properties changes,
 * so keep the functions the same from one drawing to the next.
 */
export const MessageRow = memo(function MessageRow(props: MessageRowProps) {
  useLanguage();
  return (
    <Guard instead={() => <Remark>{Strings.BROKEN.MESSAGE}</Remark>}>
      <Row {...props} />
    </Guard>
  );
});

function Row(props: MessageRowProps) {
  const { message, chat, startsRun, needsHeading, awaitsSupport, joinCall, openBadge } = props;
  const kind = messageKind(message, chat);
  const time = message.inserted_at;
  switch (kind.is) {
    case "nothing":
      return null;
    case "remark":
      return startsRun ? <Remark>{kind.text}</Remark> : null;
    case "notice":
      return <Remark>{kind.text}</Remark>;
    case "written":
      return (
        <>
          <WrittenMessage {...{ message, chat, needsHeading }} press={pressOf(props)} />
          {awaitsSupport && <SupportReply />}
        </>
      );
    case "badge":
      return <BadgeAward badge={kind.badge} {...{ time, chat, openBadge }} />;
    case "team's word":
      return (
        <Said by="team" heading={{ time }}>
          <Bubble>
            <MessageText lines={linesOf(message, chat)} />
          </Bubble>
        </Said>
      );
    case "appointment":
      return <AppointmentBubble appointment={kind} channelName={chat.channelName} {...{ time, joinCall }} />;
    case "call":
      return <CallBubble call={kind} {...{ message, chat, joinCall }} />;
  }
}

/** Somebody else's message that nobody has judged yet can be pressed as a whole, for a report. */
function pressOf({
  message,
  chat,
  isSelected,
  onPress,
  onLongPress,
  onReport,
}: MessageRowProps): RowPress | undefined {
  if (message.state !== "pending" || !isFromOther(message, chat)) return undefined;
  return {
    isSelected,
    // What presses without a finger can't hold anything down either.
    onPress: (event) => onPress?.(message, !pressedAt(event)),
    onLongPress: () => onLongPress?.(message),
    spoken: {
      accessibilityActions: [{ name: "report", label: Strings.HEADER_TEXTS.REPORT_MESSAGE }],
      onAccessibilityAction: () => onReport?.(message),
    },
  };
}
