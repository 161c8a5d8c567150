import dayjs from "dayjs";
import { fileFields, type StoredFile } from "../../core/attachments";
import type { ChannelItem, ChatMessage } from "../records";

/** A text as the server takes it from an outbox. */
interface OutboxMessage extends ChatMessage {
  attachments: [];
  offline: true;
  project_id: number;
  sequence_id: number;
}

/** A text of the user whose copy the server hasn't delivered yet, with what the app notes about it. */
export interface UnconfirmedText extends OutboxMessage {
  /** Unique on this phone. */
  key: string;
  /** How its channel is joined. */
  channelType?: ChannelItem["channelType"];
  userRole?: string;
  /** An uploaded file, as the server wants it named. */
  attachment?: string;
  /** Set once the text was handed to the server: the copy's id can only be higher. */
  after?: number;
  /** When that was, or since when the connection had been silent by then. */
  handedOverAt?: number;
  /** When its copy was looked for in vain. It may still be on its way then. */
  missedAt?: number;
  /** Higher ids that belong to equal texts. */
  notCopies?: number[];
  /** The copy's id, when it was seen while the channel was closed. */
  copy?: number;
  /** The server has refused it among others: it goes in a request of its own. */
  goesAlone?: boolean;
  /** The server won't have it. It is tried again when its author wants to, or the phone comes back online. */
  refused?: boolean;
}

interface Writing {
  channel: ChannelItem;
  body: string;
  userId: number;
  projectId: number;
  sequence: number;
  file?: StoredFile;
}

const asAttachment = (file: StoredFile) => JSON.stringify({ ...file, content_type: file.format });
export function newText(writing: Writing): UnconfirmedText {
  const { channel, body, userId, projectId, sequence, file } = writing;
  const now = dayjs();
  return {
    key: `${Date.now()}.${sequence}`,
    id: -1,
    body,
    user_id: userId,
    channel_id: channel.channelId,
    project_id: projectId,
    sequence_id: sequence,
    inserted_at: now.format("YYYY-MM-DDTHH:mm:ss"),
    date: now.format("YYYY-MM-DD"),
    state: "pending",
    reported_user_id: null,
    automated: false,
    attachments: [],
    files: file ? [fileFields("attachment", file)] : [],
    new_message: true,
    last_message: false,
    last_page: false,
    offline: true,
    channelType: channel.channelType,
    userRole: channel.userRole,
    attachment: file && asAttachment(file),
  };
}

/** The text without the app's own notes. */
function asPosted(text: UnconfirmedText): OutboxMessage {
  const { key, channelType, userRole, attachment, copy, goesAlone, refused, ...handedOver } = text;
  const { after, handedOverAt, missedAt, notCopies, ...message } = handedOver;
  return message;
}

/** The text as it goes over the live connection. */
export const asShout = ({ body, project_id, attachment = "" }: UnconfirmedText) => ({
  body: body || " ",
  project_id,
  attachment,
});

/** The texts of one project by channel, lowest id first, each channel's in the order they were written. */
export function outboxGroups(texts: readonly UnconfirmedText[]) {
  const channelIds = [...new Set(texts.map(({ channel_id }) => channel_id))].sort(
    (one, other) => one - other,
  );
  return channelIds.map((channel_id) => ({
    channel_id,
    channel_messages: texts.filter((text) => text.channel_id === channel_id).map(asPosted),
  }));
}
