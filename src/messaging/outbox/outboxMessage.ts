import dayjs from "dayjs";
import { fileFields, type StoredFile } from "../../core/attachments";
import type { ChannelItem, ChatMessage } from "../records";

/** A text in the server's format. */
interface OutboxMessage extends ChatMessage {
  attachments: [];
  offline: true;
  project_id: number;
  sequence_id: number;
}

/** A text whose stored copy hasn't arrived yet, with the app's own notes. */
export interface UnconfirmedText extends OutboxMessage {
  /** Unique on this phone. */
  key: string;
  /** Needed to join the channel. */
  channelType?: ChannelItem["channelType"];
  userRole?: string;
  /** An uploaded file, by the name that the server expects. */
  attachment?: string;
  /** Highest known message id when the text was sent: its copy has a higher one. Missing if the text is unsent. */
  after?: number;
  /**
   * When the text was sent, or when the connection last showed a sign of life, if that was earlier. In milliseconds.
   */
  handedOverAt?: number;
  /** When a search first didn't find the copy. It may still arrive. */
  missedAt?: number;
  /** Ids of messages that are the copies of equal texts. */
  notCopies?: number[];
  /** Id of the copy, if it was found while the channel was closed. */
  copy?: number;
  /** Refused together with others: send it in a request of its own. */
  goesAlone?: boolean;
  /** Refused by the server. Retried when the author asks for it or the phone comes back online. */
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

/** Without the app's own notes. */
function asPosted(text: UnconfirmedText): OutboxMessage {
  const { key, channelType, userRole, attachment, copy, goesAlone, refused, ...handedOver } = text;
  const { after, handedOverAt, missedAt, notCopies, ...message } = handedOver;
  return message;
}

/** In the format of the live connection. */
export const asShout = ({ body, project_id, attachment = "" }: UnconfirmedText) => ({
  body: body || " ",
  project_id,
  attachment,
});

/** Groups one project's texts by channel, lowest channel id first, and keeps their order. */
export function outboxGroups(texts: readonly UnconfirmedText[]) {
  const channelIds = [...new Set(texts.map(({ channel_id }) => channel_id))].sort(
    (one, other) => one - other,
  );
  return channelIds.map((channel_id) => ({
    channel_id,
    channel_messages: texts.filter((text) => text.channel_id === channel_id).map(asPosted),
  }));
}
