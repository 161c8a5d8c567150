import { type ComponentType, useCallback, useRef, useState } from "react";
import type { FileData } from "../../core/device";
import { useAppDispatch } from "../../core/state";
import type { PickedFile } from "../../platform/pickers";
import { type Accepts, pickFile, type Step } from "./pickFile";

export interface ImagePayload {
  /** What the picker gave; the empty text before the first choice. */
  imagePath: PickedFile | "";
  /** Where the choice stands; empty between the steps. */
  eventType: Step["eventType"] | "imageSelected" | "closed" | "";
  /** The last file; null after a refused picture. */
  fileData: FileData | null;
}

export interface ImageUploaderProps {
  imagePayload: ImagePayload;
  showActionSheet: () => void;
}

const briefly = () => new Promise((resolve) => setTimeout(resolve, 10));

/** The picker as a row of announcements. Where only the file counts, `pickFile` is simpler. */
function useImageUploader(accepts: Accepts): ImageUploaderProps {
  const dispatch = useAppDispatch();
  const [imagePayload, setPayload] = useState<ImagePayload>({ imagePath: "", eventType: "", fileData: null });
  const last = useRef<Promise<unknown>>(Promise.resolve());

  const showActionSheet = useCallback(() => {
    // One after the other, so that the screen sees each of them.
    const announce = (step: Partial<ImagePayload>) => {
      last.current = last.current.then(() => {
        setPayload((payload) => ({ ...payload, ...step }));
        return briefly();
      });
    };
    const follow = (step: Step) => {
      announce(step);
      if ("fileData" in step) {
        announce({ eventType: "imageSelected" });
        announce({ eventType: "closed" });
      }
      announce({ eventType: "" });
    };
    dispatch(pickFile(accepts, follow));
  }, [accepts, dispatch]);

  return { imagePayload, showActionSheet };
}

/** Gives a screen `showActionSheet`, which asks for a picture or file, and `imagePayload`, which tells what came. */
export function withImageUploader<Props extends object>(
  Screen: ComponentType<Props & ImageUploaderProps>,
  accepts: Accepts,
) {
  return function ImageUpload(props: Props) {
    return <Screen {...useImageUploader(accepts)} {...props} />;
  };
}
