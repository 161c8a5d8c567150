import type { Role } from "../../../core/project";
import type { ChannelType, ChatMessage } from "../../records";

/** The viewer, the channel and the project's settings that decide how messages appear. */
export interface Viewpoint {
  viewerId?: string;
  viewerRole?: Role;
  channelType?: ChannelType;
  /**
   * What happens to other people's messages under moderation. "default": hidden; "full_redaction": the whole text is
   * covered; otherwise only the marked parts are.
   */
  moderation: string;
  hasBadges: boolean;
}

export const isFromOther = (message: Pick<ChatMessage, "user_id">, { viewerId }: Viewpoint) =>
  String(message.user_id) !== viewerId;
