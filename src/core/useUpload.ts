import { useState } from "react";
import { uploadOnce } from "./attachments";
import { Abandoned } from "./http";

/**
 * `uploadOnce` for dialogs with a "Cancel" button, which `onCancel` closes. `cancel` is undefined while nothing is being
 * uploaded: what has arrived is on its way into a record.
 */
export function useUpload(onCancel: () => void) {
  const [cancel, setCancel] = useState<() => void>();
  const upload: typeof uploadOnce = (file, page, options) => async (dispatch) => {
    const controller = new AbortController();
    let hasEnded = false;
    setCancel(() => () => {
      // Race: the button may be pressed before it is drawn as disabled.
      if (hasEnded) return;
      controller.abort(new Abandoned("The user has cancelled the upload"));
      onCancel();
    });
    try {
      return await dispatch(uploadOnce(file, page, { ...options, controller }));
    } finally {
      hasEnded = true;
      setCancel(undefined);
    }
  };
  return { upload, cancel };
}
