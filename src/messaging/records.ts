import { formatDate } from "../core/formatting/dates";
import type { ListDocument } from "../core/http";

export interface ChatMessage {
  /** -1 for a text that the server hasn't confirmed yet. */
  id: number;
  body: string;
  user_id: number;
  inserted_at: string;
  /** The day that the phone's owner had then. */
  date: string;
  channel_id: number;
  state: "pending" | "approved" | "flagged" | "declined";
  reported_user_id?: number | null;
  declined_reason?: string | null;
  automated?: boolean | null;
  files?: AttachedFile[];
  new_message?: boolean;
  last_message?: boolean;
  last_page?: boolean;
}

/** Whether a record from outside has what every view of a message relies on. */
export const isMessage = (record: Partial<ChatMessage>): record is ChatMessage =>
  typeof record.id === "number" &&
  typeof record.body === "string" &&
  typeof record.inserted_at === "string" &&
  !Number.isNaN(Date.parse(record.date ?? ""));

/** What the server has sent as a message of this channel; nothing for a record that is none. */
export function messageFrom(
  { last_message, ...payload }: Partial<ChatMessage>,
  channel_id: number,
): ChatMessage | undefined {
  const date = formatDate(payload.inserted_at ?? "", "YYYY-MM-DD");
  const message = { ...payload, body: payload.body ?? "", date, channel_id };
  return isMessage(message) ? message : undefined;
}

export interface AttachedFile {
  attachment_id?: string;
  attachment_filename?: string;
  attachment_content_type?: string;
  attachment_size?: number;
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
