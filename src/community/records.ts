import type { Author } from "../components";

export interface Topic {
  name: string;
  description: string;
  is_active: boolean;
  can_edit: boolean;
}
export interface Thread {
  /** The key by which one thread is asked for. */
  slug: string;
  name: string;
  description: string;
  created_at: string;
  created_by: Author;
  like_count: number;
  current_user_like_status: boolean;
  follow_count: number;
  current_user_follow_status: boolean;
  is_archived: boolean;
  can_edit: boolean;
  can_archive: boolean;
  topic_ids: { name?: string }[];
}
export interface Post {
  content: string;
  created_at: string;
  created_by: Author;
  is_anonymous: boolean;
  like_count: number;
  current_user_like_status: boolean;
  /** "pending" while it waits for moderation. */
  state: string;
  can_edit: boolean;
  can_delete: boolean;
  attachments: { attachment_id?: string }[];
}
