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
  /** The local day of `inserted_at` on this phone. */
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

/** Validates a message from the server. Undefined if it is malformed. */
export function messageFrom(
  { last_message, ...payload }: Partial<ChatMessage>,
  channel_id: number,
): ChatMessage | undefined {
  const date = formatDate(payload.inserted_at ?? "", "YYYY-MM-DD");
  return chatMessage({ ...payload, body: payload.body ?? "", date, channel_id });
}

const channelType = oneOf("mentoring", "group", "support");
export type ChannelType = Of<typeof channelType>;

/** A conversation in the form that lists and headers use. */
export const conversation = record("conversation", {
  channelId: needed(number),
  channelType,
  /** In a mentoring channel the other member's role, otherwise the user's own. */
  userRole: text,
  /** Unread messages. Missing until the server has sent the counts. */
  notificationCount: number,
  channelName: needed(text),
  /** When the other member of a mentoring channel last read it. */
  lastReadAt: orNull(text),
});
export interface ChannelItem extends Of<typeof conversation> {}

/** A conversation with its cached messages, newest first. */
export interface OpenChannel extends ChannelItem {
  messages: ChatMessage[];
}

/**
 * A member of a channel. In the list of the user's own channels each row is the user's own, but in mentoring channels
 * its role, name, picture and time are the other member's.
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

export const messagingRecords = { channel_users, channels, user_notifications };
