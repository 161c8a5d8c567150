/*
 * Holds at most one file and moves it from "uploading" to "ready" or "failed". Picking and
 * retrying share `upload`, which checks the connection, shows the file at once and then waits for
 * the result. Each later step compares the file object, so an answer can only change the
 * attachment it was started for.
 */
import { useCallback, useState } from "react";
import { pickFile } from "../../../components";
import { logEventForAnalytics } from "../../../core/analytics";
import { type StoredFile, uploadFile } from "../../../core/attachments";
import { isOnline } from "../../../core/connectivity";
import type { FileData } from "../../../core/device";
import { showToast } from "../../../core/messages";
import { type Thunk, useAppDispatch } from "../../../core/state";
import { Strings } from "../../../core/texts";

/** The file for the next message. The upload's outcome is stored with the file that it belongs to. */
export interface Attachment {
  file: FileData;
  state: "uploading" | "ready" | "failed";
  stored?: StoredFile;
}

/**
 * Written as a thunk so that it reads the connectivity at the moment of the call, not at the last
 * render.
 */
const hasConnection: Thunk<boolean> = (_, getState) => {
  const online = isOnline(getState());
  if (!online) showToast(Strings.VALIDATION_MESSAGES.UNABLE_TO_UPLOAD);
  return online;
};

export function useAttachment(channelId: number) {
  const dispatch = useAppDispatch();
  const [attachment, setAttachment] = useState<Attachment>();

  const upload = useCallback(
    async (file: FileData) => {
      // Offline, the state is left as it was: an earlier attachment stays, and a failed one can be
      // retried later.
      if (!dispatch(hasConnection)) return;
      setAttachment({ file, state: "uploading" });
      // A rejected upload becomes `undefined`, which the update below turns into "failed";
      // otherwise the row would stay "uploading".
      const stored = await dispatch(uploadFile(file, `channels/${channelId}`)).catch(() => undefined);
      // Stale answer: the file may have been replaced or removed during the upload.
      setAttachment((current) =>
        current?.file === file ? { file, state: stored ? "ready" : "failed", stored } : current,
      );
    },
    [dispatch, channelId],
  );

  const pick = useCallback(async () => {
    logEventForAnalytics("upload_file");
    // Without a picked file, the current attachment is kept.
    const file = await dispatch(pickFile("any file"));
    if (file) await upload(file);
  }, [dispatch, upload]);

  return { attachment, pick, retry: upload, remove: useCallback(() => setAttachment(undefined), []) };
}
