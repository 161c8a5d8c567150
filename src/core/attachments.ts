import { filePart } from "../platform/files/filePart";
import { Abandoned, type Failure, isNoReply, type Reply } from "./http";
import { errorHandler } from "./messages";
import { type RemoteState, remoteAction, remoteReducer, type Slice } from "./remote";
import { type StoredFile, send, type Upload } from "./sendFile";
import type { Thunk } from "./state";
import { Strings } from "./texts";

export type { StoredFile };

const upload = remoteAction("UPLOAD_ATTACHMENTS", {
  async call(file: Upload) {
    const reply = await send(file);
    // Without an id no message could refer to the file, so the upload counts as failed.
    if (!reply.data?.id) throw { status: reply.status, data: {} } satisfies Failure;
    return { ...reply, data: reply };
  },
  payload: "uploadAttachmentsData",
});

/** Uploads one file without showing errors: callers have their own messages. */
export const uploadAttachments = (form: FormData, page?: string, controller?: AbortController) =>
  upload({ form, page, controller });

interface PickedFile {
  url: string;
  filename: string;
  format: string;
}

/** Uploads a picked file. Rejects on failure and shows nothing. */
export const uploadFile =
  (
    { url, filename, format }: PickedFile,
    page?: string,
    controller?: AbortController,
  ): Thunk<Promise<StoredFile>> =>
  async (dispatch) => {
    const form = new FormData();
    form.append("file", await filePart(url, filename, format), filename);
    const { data } = await dispatch(uploadAttachments(form, page, controller));
    // Phones send the name percent-encoded and the server returns it encoded: restore the original.
    return { ...data, filename };
  };

// Cache of uploads: retrying a form or message doesn't upload its file a second time.
const sent = new WeakMap<PickedFile, Promise<StoredFile>>();

/**
 * Uploads the file of a form at most once: a retry of the form reuses a finished or running upload. Shows an error on
 * failure, unless `quiet`. `controller` cancels a running upload.
 */
export const uploadOnce =
  (
    file: PickedFile,
    page?: string,
    { quiet = false, controller = new AbortController() } = {},
  ): Thunk<Promise<StoredFile>> =>
  async (dispatch) => {
    const sending = sent.get(file) ?? dispatch(uploadFile(file, page, controller));
    sent.set(file, sending);
    try {
      const stored = await sending;
      controller.signal.throwIfAborted();
      return stored;
    } catch (reason) {
      sent.delete(file);
      const { reason: cause } = controller.signal;
      // Not after a timeout, which aborts it too.
      if (cause instanceof Abandoned) throw cause;
      const text = isNoReply(reason) ? Strings.NETWORK_ERROR : Strings.APP_NOTICES.UPLOAD_FAILED;
      if (!quiet) dispatch(errorHandler(text));
      throw reason;
    }
  };

/** The server's fields for a file in a record, with their prefix: `attachment_id`, `attachment_filename` and so on. */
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
