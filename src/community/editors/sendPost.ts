import { fileFields, uploadOnce } from "../../core/attachments";
import type { FileData } from "../../core/device";
import type { Resource } from "../../core/http";
import type { Thunk } from "../../core/state";
import { submitPost, updatedPost } from "../posts";
import type { Attachment, Post } from "../records";

const stored =
  (picture: FileData): Thunk<Promise<Attachment>> =>
  async (dispatch) => {
    const fields = fileFields("attachment", await dispatch(uploadOnce(picture)));
    return { ...fields, attachment_size: String(fields.attachment_size) };
  };

type SentPost = Resource<Post> | null | undefined;
interface WrittenPost {
  threadId: string;
  /** Set when editing an existing post. */
  postId?: string;
  content: string;
  /** A newly chosen picture. It replaces the post's existing ones. */
  picture: FileData | null;
  attachments?: Attachment[];
}

/** Sends a post with its picture. Returns the server's record, as the post may have to wait for moderation. */
export const sendPost =
  ({ threadId, postId, content, picture, ...held }: WrittenPost): Thunk<Promise<SentPost>> =>
  async (dispatch) => {
    const attachments = picture ? [await dispatch(stored(picture))] : (held.attachments ?? []);
    const { data } = await dispatch(
      postId
        ? updatedPost({ id: postId, content, attachments })
        : submitPost({ community_thread_id: threadId, content, attachments }),
    );
    return data;
  };
