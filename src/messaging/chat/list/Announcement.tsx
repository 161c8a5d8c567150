import { useEffect, useRef } from "react";
import { Platform, StyleSheet, Text } from "react-native";
import { readOut } from "../../../components";
import { useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { currentChannel } from "../../messages/channelMessage";
import type { ChatMessage } from "../../records";
import { type Chat, useChat } from "../message";
import { messageKind } from "../message/kinds";
import { moderationOutcome } from "../message/moderation";
import { isFromOther } from "../message/viewpoint";

/** What a screen reader says of a new message. Text that moderation hides must not be read out. */
function spoken(message: ChatMessage, chat: Chat): string {
  const { is: kind } = messageKind(message, chat);
  if (kind === "team's word") return `${Strings.MESSAGE_SCREEN.TAVORA_TEAM}: ${message.body}`;
  if (!isFromOther(message, chat) || kind !== "written") return "";
  if (moderationOutcome(message, chat).shows !== "message") return "";
  return `${chat.authorOf(message.user_id).name ?? ""}: ${message.body ?? ""}`;
}

/** Live region that announces new messages to screen readers. */
export function Announcement() {
  const chat = useChat();
  const newest = useAppSelector((state) => currentChannel(state)?.messages[0]);
  const first = useRef(newest?.id);
  const text = newest?.new_message && newest.id !== first.current ? spoken(newest, chat) : "";
  const id = newest?.id;
  useEffect(() => {
    if (id && text) readOut(text);
  }, [id, text]);
  // Only browsers read out live regions. Phones are told through the accessibility API.
  if (Platform.OS !== "web") return null;
  return (
    <Text aria-live="polite" style={styles.unseen}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  unseen: { position: "absolute", width: 1, height: 1, overflow: "hidden", opacity: 0.01 },
});
