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

const channelType = oneOf("mentoring", "group", "support");
export type ChannelType = Of<typeof channelType>;

/** One conversation of the user, as lists and headers show it. */
export const conversation = record("conversation", {
  channelId: needed(number),
  channelType,
  /** The role of the other member in a mentoring channel, else the user's own. */
  userRole: text,
  /** Unread messages; missing until the server has counted them. */
  notificationCount: number,
  channelName: needed(text),
  /** When the other member of a mentoring channel last read it. */
  lastReadAt: orNull(text),
});
export interface ChannelItem extends Of<typeof conversation> {}

/** A conversation with what is known of its history, newest first. */
export interface OpenChannel extends ChannelItem {
  messages: ChatMessage[];
}

/**
 * Somebody in a channel, as the others see them. In the list of the user's own channels: their own row; in a mentoring
 * channel role, name, picture and time are the other member's.
 */
const channel_users = record("channel_users", {
  channel_id: number,
  role: text,
  user_id: number,
  project_user_id: number,
  display_name: text,
  avatar_id: text,
  group_name: orNull(text),
  last_read_at: orNull(text),
  communication_preference: text,
  is_archived: flag,
});
export interface ChannelUser extends Of<typeof channel_users> {}
export type ChannelUsersDocument = ListDocument<ChannelUser>;

const channels = record("channels", { channel_type: channelType });
export interface Channel extends Of<typeof channels> {}
export type ChannelsDocument = ListDocument<Channel>;

const user_notifications = record("user_notifications", {
  notification_type: text,
  message: text,
  created_at: text,
  is_read: flag,
});
export interface Notification extends Of<typeof user_notifications> {}

/** What the server tells of conversations and notifications, by type. */
export const messagingRecords = { channel_users, channels, user_notifications };
