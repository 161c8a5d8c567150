import type { Author } from "../components";

export interface Topic {
  name: string;
  description: string;
  is_active: boolean;
  can_edit: boolean;
}
interface Likes {
  like_count: number;
  current_user_like_status: boolean;
}
export interface Thread extends Likes {
  /** The key by which one thread is asked for. */
  slug: string;
  name: string;
  description: string;
  created_at: string;
  created_by: Author;
  follow_count: number;
  current_user_follow_status: boolean;
  is_archived: boolean;
  can_edit: boolean;
  can_archive: boolean;
  /** Only in the thread's own document. */
  topic_ids: { name?: string }[];
}
/** A picture, as posts name it. */
export interface Attachment {
  attachment_id?: string;
  attachment_filename?: string;
  attachment_content_type?: string;
  /** In bytes, and a text. */
  attachment_size?: string;
}
export interface Post extends Likes {
  content: string;
  created_at: string;
  created_by: Author;
  is_anonymous: boolean;
  /** "pending" while it waits for moderation; "deleted" is the app's own word. */
  state: string;
  can_edit: boolean;
  can_delete: boolean;
  attachments: Attachment[];
}
