import type { Role } from "../../../core/project";
import type { ChannelType, ChatMessage } from "../../records";

/** Who looks at which conversation, and the project's rules for it. */
export interface Viewpoint {
  viewerId?: string;
  viewerRole?: Role;
  channelType?: ChannelType;
  /** "default" hides what is being checked, "full_redaction" covers all of it, anything else the marked parts. */
  moderation: string;
  hasBadges: boolean;
}

export const isFromOther = (message: Pick<ChatMessage, "user_id">, { viewerId }: Viewpoint) =>
  String(message.user_id) !== viewerId;
