import { fileFields, type StoredFile, uploadFile } from "../../core/attachments";
import type { FileData } from "../../core/device";
import { isNoReply } from "../../core/http";
import { errorHandler } from "../../core/messages";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { submitPost, updatedPost } from "../posts";
import type { Attachment } from "../records";

// A picture that has arrived is not sent again when its post is.
const arrived = new WeakMap<FileData, StoredFile>();

const stored =
  (picture: FileData): Thunk<Promise<Attachment>> =>
  async (dispatch) => {
    try {
      const file = arrived.get(picture) ?? (await dispatch(uploadFile(picture)));
      arrived.set(picture, file);
      const fields = fileFields("attachment", file);
      return { ...fields, attachment_size: String(fields.attachment_size) };
    } catch (reason) {
      const words = isNoReply(reason) ? Strings.NETWORK_ERROR : Strings.APP_NOTICES.UPLOAD_FAILED;
      dispatch(errorHandler(words));
      throw reason;
    }
  };

export interface WrittenPost {
  threadId: string;
  /** Of a post that is there already. */
  postId?: string;
  content: string;
  /** Newly chosen; it takes the place of those that the post has. */
  picture: FileData | null;
  attachments?: Attachment[];
}

/** Sends a post with its picture. Gives its state: it may have to wait for moderation. */
export const sendPost =
  ({ threadId, postId, content, picture, ...held }: WrittenPost): Thunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const attachments = picture ? [await dispatch(stored(picture))] : (held.attachments ?? []);
    const { data } = await dispatch(
      postId
        ? updatedPost({ id: postId, content, attachments })
        : submitPost({ community_thread_id: threadId, content, attachments }),
    );
    return data?.attributes?.state;
  };
