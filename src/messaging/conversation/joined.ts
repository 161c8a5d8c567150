import type { ChatTopic, PageOutcome } from "../socket/ChatTopic";

/** The conversation that the user has open, as far as it is connected. */
export interface Conversation {
  topic?: ChatTopic;
  /** Keys of texts that went over this connection; their copies come the same way. */
  pushed: Set<string>;
  /** The newest messages are on their way, at first and after each lost connection. */
  newest?: Promise<PageOutcome>;
  older?: Promise<PageOutcome>;
  /** When all of the history that the user sees was last brought up to date. */
  renewedAt?: number;
}

// One at a time: messages are pushed into this one and no other.
let joined: Conversation | undefined;

export const joinedConversation = () => joined;

/** Takes the place of the one before, which is given back. */
export function replaceJoined(conversation: Conversation | undefined): Conversation | undefined {
  const left = joined;
  joined = conversation;
  return left;
}

/** The conversation, when something can be pushed into this channel now. */
export const reachable = (channelId: number) =>
  joined?.topic?.channelId === channelId && joined.topic.isJoined ? joined : undefined;
