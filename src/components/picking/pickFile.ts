import { Platform } from "react-native";
import {
  androidRequestAlert,
  askForAccess,
  checkPicture,
  type FileData,
  offerSettings,
  openSettings,
  unfitSize,
} from "../../core/device";
import { errorHandler, showToast } from "../../core/messages";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { type PickedFile, type PictureWishes, pickers } from "../../platform/files/pickers";
import { chooseFrom } from "../dialogs/ActionSheets";

type Accepts = "pictures" | "any file";

type Source = "camera" | "gallery" | "file" | "cancel";

const largestFile = 10_000_000;

/** A dialog opened while the picker closes would be dismissed with it. */
const untilPickerIsGone = () => new Promise((resolve) => setTimeout(resolve, 150));

/**
 * What was picked, or null. Tells the user if it can't be read: a photo may exist only in the cloud while the phone is
 * offline, or the phone may be full.
 */
const whatWasPicked =
  (picking: Promise<PickedFile | null>): Thunk<Promise<PickedFile | null>> =>
  async (dispatch) => {
    const picked = await picking.catch(() => "unreadable" as const);
    await untilPickerIsGone();
    if (picked !== "unreadable") return picked;
    dispatch(errorHandler(Strings.APP_NOTICES.UPLOAD_FAILED));
    return null;
  };

const sourcesFor = (accepts: Accepts): Source[] => {
  if (accepts === "pictures") return ["camera", "gallery", "cancel"];
  // Android's file picker includes photos.
  return Platform.OS === "ios" ? ["camera", "gallery", "file", "cancel"] : ["camera", "file", "cancel"];
};

function wordsOf(source: Source): string {
  const { TAKE_PHOTO, PHOTO_LIBRARY, CANCEL } = Strings.MESSAGE_SCREEN;
  const { BROWSE, FILES } = Strings.APP_NOTICES;
  const file = Platform.OS === "ios" ? BROWSE : FILES;
  return { camera: TAKE_PHOTO, gallery: PHOTO_LIBRARY, file, cancel: CANCEL }[source];
}

function isAllowed(source: "camera" | "gallery"): Promise<boolean> {
  // iOS opens the photo library without permission, unless access was denied before.
  const asked =
    Platform.OS === "ios" && source === "gallery"
      ? pickers.libraryIsClosed().then((is) => !is)
      : askForAccess(source);
  return asked.catch(() => false);
}

/**
 * Opens the camera or the photo library. Null if cancelled or if the picture is rejected, which is reported to the
 * user.
 */
const openPicker =
  (source: "camera" | "gallery", wishes?: PictureWishes): Thunk<Promise<FileData | null>> =>
  async (dispatch) => {
    const pick = source === "camera" ? pickers.takePicture : pickers.pickPicture;
    const picked = await dispatch(whatWasPicked(pick(wishes)));
    if (!picked) return null;
    const checked = checkPicture(picked, largestFile);
    if (typeof checked !== "string") return checked;
    dispatch(errorHandler(checked));
    return null;
  };

const pickDocument = (): Thunk<Promise<FileData | null>> => async (dispatch) => {
  const picked = await dispatch(whatWasPicked(pickers.pickDocument(largestFile)));
  if (!picked) return null;
  const { path, name = "", mime = "", size } = picked;
  const unfit = unfitSize(size, largestFile);
  if (!unfit) return { filename: name, format: mime, size: size ?? 0, url: path };
  showToast(unfit, { long: true });
  return null;
};

/** Picks a picture from the given source, for screens with their own button for each. Null as in `pickFile`. */
export const pickPicture =
  (...[source, wishes]: Parameters<typeof openPicker>): Thunk<Promise<FileData | null>> =>
  async (dispatch) => {
    if (await isAllowed(source)) return dispatch(openPicker(source, wishes));
    offerSettings(source);
    return null;
  };

/**
 * Asks for the source, then picks a picture or file. Null if the user cancelled, access was denied or the file was
 * rejected, which is reported to the user.
 */
export const pickFile =
  (accepts: Accepts, wishes?: PictureWishes): Thunk<Promise<FileData | null>> =>
  async (dispatch) => {
    const sources = sourcesFor(accepts);
    const chosen = await chooseFrom({
      title: Strings.ACTIVITIES_SCREEN.ERROR_MESSAGE,
      options: sources.map(wordsOf),
      cancelButtonIndex: sources.length - 1,
    });
    const source = sources[chosen] ?? "cancel";
    if (source === "cancel") return null;
    if (source === "file") return dispatch(pickDocument());
    if (await isAllowed(source)) return dispatch(openPicker(source, wishes));
    (Platform.OS === "ios" ? openSettings : androidRequestAlert)(source);
    return null;
  };
