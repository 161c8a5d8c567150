import { filePart } from "../platform/files/filePart";
import { type Failure, isNoReply, type Reply } from "./http";
import { errorHandler } from "./messages";
import { type RemoteState, remoteAction, remoteReducer, type Slice } from "./remote";
import { type StoredFile, send, type Upload } from "./sendFile";
import type { Thunk } from "./state";
import { Strings } from "./texts";

export type { StoredFile };

const upload = remoteAction("UPLOAD_ATTACHMENTS", {
  async call(file: Upload) {
    const reply = await send(file);
    // Without an id there is nothing that a message could refer to.
    if (!reply.data?.id) throw { status: reply.status, data: {} } satisfies Failure;
    return { ...reply, data: reply };
  },
  payload: "uploadAttachmentsData",
});

/** Sends one file to the attachment server. Shows nothing: each caller knows what the user should hear. */
export const uploadAttachments = (form: FormData, page?: string) => upload({ form, page });

interface PickedFile {
  url: string;
  filename: string;
  format: string;
}

/** The same for a file as the picker gives it. Gives what the server says of it, or rejects. */
export const uploadFile =
  ({ url, filename, format }: PickedFile, page?: string): Thunk<Promise<StoredFile>> =>
  async (dispatch) => {
    const form = new FormData();
    form.append("file", await filePart(url, filename, format), filename);
    const { data } = await dispatch(uploadAttachments(form, page));
    // Phones send names percent-encoded, and the server gives them back like that.
    return { ...data, filename };
  };

// A file that has arrived, or is on its way, is not sent again when what it belongs to is.
const sent = new WeakMap<PickedFile, Promise<StoredFile>>();

/**
 * For a form that sends its file along. The user is told when that fails, unless the form says it (`quiet`), and the
 * next try goes on from there.
 */
export const uploadOnce =
  (file: PickedFile, page?: string, { quiet = false } = {}): Thunk<Promise<StoredFile>> =>
  async (dispatch) => {
    const sending = sent.get(file) ?? dispatch(uploadFile(file, page));
    sent.set(file, sending);
    try {
      return await sending;
    } catch (reason) {
      sent.delete(file);
      const text = isNoReply(reason) ? Strings.NETWORK_ERROR : Strings.APP_NOTICES.UPLOAD_FAILED;
      if (!quiet) dispatch(errorHandler(text));
      throw reason;
    }
  };

/** How a record names its file: `attachment_id`, `attachment_filename` and so on. */
export const fileFields = <Prefix extends "attachment" | "avatar" | "image">(
  prefix: Prefix,
  { id, filename, format, size }: StoredFile,
) =>
  ({
    [`${prefix}_id`]: id,
    [`${prefix}_filename`]: filename,
    [`${prefix}_content_type`]: format,
    [`${prefix}_size`]: Number(size ?? 0),
  }) as Record<`${Prefix}_${"id" | "filename" | "content_type"}`, string> & Record<`${Prefix}_size`, number>;

const uploadAttachmentsReducer: Slice<RemoteState<"uploadAttachmentsData", Reply<StoredFile>>> =
  remoteReducer(upload);
export default uploadAttachmentsReducer;
