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
  /** Selected for a report. */
  isSelected?: boolean;
  /** Called for other people's messages only. `byKey`: pressed by keyboard or screen reader. */
  onPress?: (message: ChatMessage, byKey: boolean) => void;
  onLongPress?: (message: ChatMessage) => void;
  /** Reports the message directly, from a screen reader's actions menu. */
  onReport?: (message: ChatMessage) => void;
  /** Shows the code of conduct, then starts the call. */
  joinCall?: () => void;
  openBadge?: (badge: string) => void;
}

/** One message of any kind. Memoised: pass stable functions, or all rows re-render. */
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

/** Makes other people's messages pressable, for a report. */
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
    // Keyboards and screen readers have no long press.
    onPress: (event) => onPress?.(message, !pressedAt(event)),
    onLongPress: () => onLongPress?.(message),
    spoken: {
      accessibilityActions: [{ name: "report", label: Strings.HEADER_TEXTS.REPORT_MESSAGE }],
      onAccessibilityAction: () => onReport?.(message),
    },
  };
}
