import type { ChatMessage, OpenChannel } from "../../records";

/** Only other people's messages that moderation hasn't judged yet. A `supportee` can't report anything. */
export function isReportable(message: ChatMessage, channel: OpenChannel, userId?: string): boolean {
  const listed = channel.messages.find(({ id }) => id === message.id);
  return listed?.state === "pending" && String(listed.user_id) !== userId && channel.userRole !== "supportee";
}

export type Press = "longPress" | "singlePress" | "key";

/**
 * A long press starts the selection, then each press toggles a message. Keyboards have no long press: a key always
 * toggles.
 */
export function withPressed(chosen: readonly ChatMessage[], press: Press, message: ChatMessage) {
  const isChoosing = chosen.length > 0;
  if (press !== "key" && isChoosing !== (press === "singlePress")) return chosen;
  const others = chosen.filter(({ id }) => id !== message.id);
  return others.length < chosen.length ? others : [...chosen, message];
}
