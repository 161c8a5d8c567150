import type { ListDocument, RecordDocument } from "../core/http";
import { type RemoteState, sliceReducer } from "../core/remote";

export interface ChatMessage {
  /** -1 for a message written offline that the server hasn't confirmed yet. */
  id: number;
  body: string;
  user_id: number;
  /** The server's time; its first ten characters are the date. */
  inserted_at: string;
  date: string;
  channel_id: number;
  state: "pending" | "approved" | "flagged" | "declined";
  reported_user_id?: number | null;
  declined_reason?: string;
  automated?: boolean | null;
  files?: AttachedFile[];
  new_message?: boolean;
  last_message?: boolean;
  last_page?: boolean;
}
export interface AttachedFile {
  attachment_id?: string;
  attachment_filename?: string;
  attachment_content_type?: string;
  attachment_size?: number;
}

/** A message written offline, waiting for its turn. */
export interface OutboxMessage extends ChatMessage {
  attachments: AttachedFile[];
  offline: true;
  project_id: number;
  sequence_id: number;
}

/** One conversation of the user, as lists and headers show it. */
export interface ChannelItem {
  channelId: number;
  channelType?: "mentoring" | "group" | "support";
  /** The role of the other member in a mentoring channel. */
  userRole?: string;
  notificationCount: number;
  channelName: string;
  lastReadAt?: string | null;
  /** Newest first. */
  messages?: ChatMessage[];
}

interface ChannelMessageState {
  channels: Record<string, ChannelItem> | null;
  /** The open channel: the same record as in `channels`. */
  currentChannelData: ChannelItem | null;
  channelNotice: { title?: string; message?: string } | null;
}

interface OutboxUploadState {
  fetching: boolean;
  offlineMessagePayload: unknown;
  isOfflineMessagesSent: boolean;
  error?: unknown;
}

export interface ChannelUserAttributes {
  channel_id: number;
  role: string;
  display_name: string;
  group_name: string;
  last_read_at: string | null;
  channelType: string;
}

export type NotificationListDocument = ListDocument<{
  notification_type: string;
  message: string;
  created_at: string;
  is_read: boolean;
}>;
interface NotificationState {
  fetching: boolean;
  userNotificationPayload: NotificationListDocument | null;
  /** The badge's count; undefined once it was emptied. */
  notificationPayloadCopy?: NotificationListDocument | null;
  updatedUserNotificationPayload: RecordDocument | null;
}

/** What conversations and notifications keep in the store. */
export const messagingReducers = {
  channelsUser: sliceReducer<RemoteState<"channelsUserPayload", ListDocument<ChannelUserAttributes>>>(
    { fetching: false, channelsUserPayload: null },
    {},
  ),
  channelMessage: sliceReducer<ChannelMessageState>(
    { channels: null, currentChannelData: null, channelNotice: null },
    {},
  ),
  getchannels: sliceReducer<RemoteState<"channelsPayload", ListDocument<{ channel_type: string }>>>(
    { fetching: false, channelsPayload: null },
    {},
  ),
  socketNotification: sliceReducer<{ notification: unknown }>({ notification: null }, {}),
  displayChannelItemsReducer: sliceReducer<{ channelItems: ChannelItem[] | null }>(
    { channelItems: null },
    {},
  ),
  selectedChannelItemIndexReducer: sliceReducer<{
    selectedChannelItemIndex: number;
    isChannelSelected?: boolean;
  }>({ selectedChannelItemIndex: -1 }, {}),
  pushNotificationReducer: sliceReducer<{ pushNotificationToken: string | null }>(
    { pushNotificationToken: null },
    {},
  ),
  postOfflineMessage: sliceReducer<OutboxUploadState>(
    { fetching: false, offlineMessagePayload: null, isOfflineMessagesSent: false },
    {},
  ),
  offlineMessageToSend: sliceReducer<{ offlineStoredMessages: OutboxMessage[] }>(
    { offlineStoredMessages: [] },
    {},
  ),
  preserveMessageText: sliceReducer<{ preservedMessageText: { channelId: number; message: string }[] }>(
    { preservedMessageText: [] },
    {},
  ),
  getNotificationReducer: sliceReducer<NotificationState>(
    {
      fetching: false,
      userNotificationPayload: null,
      notificationPayloadCopy: null,
      updatedUserNotificationPayload: null,
    },
    {},
  ),
};
export { savedMessages } from "./savedMessages";
