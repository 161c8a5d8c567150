import type { ChatTopic, PageOutcome } from "../socket/ChatTopic";

/** The open conversation and its connection. */
export interface Conversation {
  topic?: ChatTopic;
  /** Keys of texts pushed over this connection. Their stored copies arrive over the same connection. */
  pushed: Set<string>;
  /** The latest request for the newest page. There is one after each join. */
  newest?: Promise<PageOutcome>;
  older?: Promise<PageOutcome>;
  /** When the whole loaded history was last refreshed, in milliseconds. */
  renewedAt?: number;
}

// Only one conversation is joined at a time.
let joined: Conversation | undefined;

export const joinedConversation = () => joined;

/** Returns the conversation that was joined before. */
export function replaceJoined(conversation: Conversation | undefined): Conversation | undefined {
  const left = joined;
  joined = conversation;
  return left;
}

/** The joined conversation if it belongs to this channel and is connected. */
export const reachable = (channelId: number) =>
  joined?.topic?.channelId === channelId && joined.topic.isJoined ? joined : undefined;
