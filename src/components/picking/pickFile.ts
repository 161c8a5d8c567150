import { Platform } from "react-native";
import {
  androidRequestAlert,
  askForAccess,
  checkPicture,
  type FileData,
  openSettings,
  unfitSize,
} from "../../core/device";
import { errorHandler, showToast } from "../../core/messages";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { type PickedFile, type PictureWishes, pickers } from "../../platform/pickers";
import { chooseFrom } from "../dialogs/ActionSheets";

/** A screen that shows pictures accepts nothing else. */
export type Accepts = "pictures" | "any file";

type Source = "camera" | "gallery" | "file" | "cancel";

/** The steps of a choice, for a screen that follows them. */
export type Step =
  | { eventType: "openPicker" | "cancel" | "invalidImage" }
  | { eventType: "camera" | "gallery" | "browse"; imagePath: PickedFile; fileData: FileData | null };

const largestFile = 10_000_000;

/** A dialog that opens while the picker still closes would vanish with it. */
const untilPickerIsGone = () => new Promise((resolve) => setTimeout(resolve, 150));

const sourcesFor = (accepts: Accepts): Source[] => {
  if (accepts === "pictures") return ["camera", "gallery", "cancel"];
  // Android's file picker offers the photos as well.
  return Platform.OS === "ios" ? ["camera", "gallery", "file", "cancel"] : ["camera", "file", "cancel"];
};

function wordsOf(source: Source): string {
  const { TAKE_PHOTO, PHOTO_LIBRARY, CANCEL } = Strings.MESSAGE_SCREEN;
  const { BROWSE, FILES } = Strings.APP_NOTICES;
  const file = Platform.OS === "ios" ? BROWSE : FILES;
  return { camera: TAKE_PHOTO, gallery: PHOTO_LIBRARY, file, cancel: CANCEL }[source];
}

async function isAllowed(source: "camera" | "gallery"): Promise<boolean> {
  const isIos = Platform.OS === "ios";
  // The iPhone's library opens without being asked for, unless it was refused before.
  const asked =
    isIos && source === "gallery" ? pickers.libraryIsClosed().then((is) => !is) : askForAccess(source);
  const allowed = await asked.catch(() => false);
  if (!allowed) (isIos ? openSettings : androidRequestAlert)(source);
  return allowed;
}

interface PictureLimits extends PictureWishes {
  /** In bytes. */
  largest?: number;
}

/** Opens the camera or the library; a refused picture has no `file`, and the user has been told why. */
const openPicker =
  (
    source: "camera" | "gallery",
    { largest = largestFile, ...wishes }: PictureLimits = {},
  ): Thunk<Promise<{ picked: PickedFile; file: FileData | null } | "closed" | "not allowed">> =>
  async (dispatch) => {
    if (!(await isAllowed(source))) return "not allowed";
    const pick = source === "camera" ? pickers.takePicture : pickers.pickPicture;
    const picked = await pick(wishes).catch(() => null);
    await untilPickerIsGone();
    if (!picked) return "closed";
    const checked = checkPicture(picked, largest);
    if (typeof checked !== "string") return { picked, file: checked };
    dispatch(errorHandler(checked));
    return { picked, file: null };
  };

/** Takes or picks one picture, ready for upload, where the screen has a button for each way. Null as in `pickFile`. */
export const pickPicture =
  (...how: Parameters<typeof openPicker>): Thunk<Promise<FileData | null>> =>
  async (dispatch) => {
    const outcome = await dispatch(openPicker(...how));
    return typeof outcome === "object" ? outcome.file : null;
  };

/**
 * Asks for a picture or file and gives it, ready for upload. Null when there is none: the user changed their mind,
 * access was refused, or the file was, and has been told so.
 */
export const pickFile =
  (accepts: Accepts, follow: (step: Step) => void = () => undefined): Thunk<Promise<FileData | null>> =>
  async (dispatch) => {
    const sources = sourcesFor(accepts);
    const chosen = await chooseFrom({
      title: Strings.ACTIVITIES_SCREEN.ERROR_MESSAGE,
      options: sources.map(wordsOf),
      cancelButtonIndex: sources.length - 1,
    });
    const source = sources[chosen] ?? "cancel";
    const cancelled = () => {
      follow({ eventType: "cancel" });
      return null;
    };
    if (source === "cancel") return cancelled();
    follow({ eventType: "openPicker" });

    if (source === "file") {
      const picked = await pickers.pickDocument().catch(() => null);
      await untilPickerIsGone();
      if (!picked) return cancelled();
      const { path, name = "", mime = "", size } = picked;
      const unfit = unfitSize(size, largestFile);
      const file = unfit ? null : { filename: name, format: mime, size: size ?? 0, url: path };
      if (unfit) showToast(unfit, { long: true });
      follow({ eventType: "browse", imagePath: picked, fileData: file });
      return file;
    }

    const outcome = await dispatch(openPicker(source));
    if (outcome === "not allowed") return null;
    if (outcome === "closed") return cancelled();
    const { picked, file } = outcome;
    if (!file) follow({ eventType: "invalidImage" });
    follow({ eventType: source, imagePath: picked, fileData: file });
    return file;
  };
