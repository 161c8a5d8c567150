import type { ChatMessage, OpenChannel } from "../../records";

/** Other people's messages that nobody has judged yet; somebody who is being supported reports nothing. */
export function isReportable(message: ChatMessage, channel: OpenChannel, userId?: string): boolean {
  const listed = channel.messages.find(({ id }) => id === message.id);
  return listed?.state === "pending" && String(listed.user_id) !== userId && channel.userRole !== "supportee";
}

export type Press = "longPress" | "singlePress" | "key";

/** A long press begins a choice; from then on each press adds a message or takes it back. Keys can't be held: each does either. */
export function withPressed(chosen: readonly ChatMessage[], press: Press, message: ChatMessage) {
  const isChoosing = chosen.length > 0;
  if (press !== "key" && isChoosing !== (press === "singlePress")) return chosen;
  const others = chosen.filter(({ id }) => id !== message.id);
  return others.length < chosen.length ? others : [...chosen, message];
}
