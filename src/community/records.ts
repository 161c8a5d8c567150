import { flag, list, number, type Of, record, text } from "../core/incoming";

const author = record("author", { first_name: text, last_name: text, avatar_id: text });

export const topics = record("topics", {
  name: text,
  description: text,
  is_active: flag,
  can_edit: flag,
});
export interface Topic extends Of<typeof topics> {}

const likes = { like_count: number, current_user_like_status: flag };

export const threads = record("threads", {
  ...likes,
  /** Identifies the thread in requests. */
  slug: text,
  name: text,
  description: text,
  created_at: text,
  created_by: author,
  follow_count: number,
  current_user_follow_status: flag,
  is_archived: flag,
  can_edit: flag,
  can_archive: flag,
  /** Only in the response to a request for one thread. */
  topic_ids: list(record("topic of a thread", { name: text })),
});
export interface Thread extends Of<typeof threads> {}

/** A picture as posts refer to it. */
const attachment = record("attachment", {
  attachment_id: text,
  attachment_filename: text,
  attachment_content_type: text,
  /** In bytes, as a string. */
  attachment_size: text,
});
export interface Attachment extends Of<typeof attachment> {}

export const posts = record("posts", {
  ...likes,
  content: text,
  created_at: text,
  created_by: author,
  is_anonymous: flag,
  /** "pending" while it waits for moderation. "deleted" is only set by the app. */
  state: text,
  can_edit: flag,
  can_delete: flag,
  attachments: list(attachment),
  /** Only in the list of trending posts. */
  thread_name: text,
  thread_slug: text,
});
export interface Post extends Of<typeof posts> {}

export const communityRecords = { posts, threads, topics };
