import { formatDate } from "../core/formatting/dates";
import type { ListDocument } from "../core/http";
import { flag, list, needed, number, type Of, oneOf, orNull, record, text, time } from "../core/incoming";

const file = record("file", {
  attachment_id: text,
  attachment_filename: text,
  attachment_content_type: text,
  attachment_size: number,
});
export interface AttachedFile extends Of<typeof file> {}

export const chatMessage = record("message", {
  /** -1 for a text that the server hasn't confirmed yet. */
  id: needed(number),
  body: needed(text),
  user_id: needed(number),
  inserted_at: needed(text),
  /** The day that the phone's owner had then. */
  date: needed(time),
  channel_id: needed(number),
  state: oneOf("pending", "approved", "flagged", "declined"),
  reported_user_id: orNull(number),
  declined_reason: orNull(text),
  automated: orNull(flag),
  files: list(file),
  new_message: flag,
  last_message: flag,
  last_page: flag,
});
export interface ChatMessage extends Of<typeof chatMessage> {}

/** What the server has sent as a message of this channel; nothing for a record that is none. */
export function messageFrom(
  { last_message, ...payload }: Partial<ChatMessage>,
  channel_id: number,
): ChatMessage | undefined {
  const date = formatDate(payload.inserted_at ?? "", "YYYY-MM-DD");
  return chatMessage({ ...payload, body: payload.body ?? "", date, channel_id });
}

export type ChannelType = "mentoring" | "group" | "support";

/** One conversation of the user, as lists and headers show it. */
export interface ChannelItem {
  channelId: number;
  channelType?: ChannelType;
  /** The role of the other member in a mentoring channel, else the user's own. */
  userRole?: string;
  /** Unread messages; missing until the server has counted them. */
  notificationCount?: number;
  channelName: string;
  /** When the other member of a mentoring channel last read it. */
  lastReadAt?: string | null;
}

/** A conversation with what is known of its history, newest first. */
export interface OpenChannel extends ChannelItem {
  messages: ChatMessage[];
}

/** The user's own row in a channel; in a mentoring channel role, name, picture and time are the other member's. */
export interface ChannelUserAttributes {
  channel_id: number;
  role: string;
  display_name: string;
  avatar_id: string;
  group_name: string | null;
  last_read_at: string | null;
}
export type ChannelUsersDocument = ListDocument<ChannelUserAttributes>;

/** Somebody in a channel, as the others see them. */
export interface ChannelMember {
  channel_id: number;
  role: string;
  user_id: number;
  project_user_id: number;
  display_name: string;
  avatar_id: string;
  communication_preference: string;
  is_archived: boolean;
}
export type ChannelsDocument = ListDocument<{ channel_type: ChannelType }>;
