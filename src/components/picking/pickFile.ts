import { Platform } from "react-native";
import {
  androidRequestAlert,
  askForAccess,
  checkPicture,
  type FileData,
  openSettings,
} from "../../core/device";
import { errorHandler } from "../../core/messages";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { type PickedFile, pickers } from "../../platform/pickers";
import { chooseFrom } from "../dialogs/ActionSheets";

/** A screen that shows pictures accepts nothing else. */
export type Accepts = "pictures" | "any file";

type Source = "camera" | "gallery" | "file" | "cancel";

/** The steps of a choice, for a screen that follows them. */
export type Step =
  | { eventType: "openPicker" | "cancel" | "invalidImage" }
  | { eventType: "camera" | "gallery" | "browse"; imagePath: PickedFile; fileData: FileData | null };

const largestPicture = 10_000_000;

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

/**
 * Asks for a picture or file and gives it, ready for upload. Null when there is none: the user changed their mind,
 * access was refused, or the picture was, and has been told so.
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
      const file = await pickers.pickDocument().catch(() => null);
      if (!file) return cancelled();
      const { path, name = "", mime = "", size = 0 } = file;
      const fileData = { filename: name, format: mime, size, url: path };
      follow({ eventType: "browse", imagePath: file, fileData });
      return fileData;
    }

    if (!(await isAllowed(source))) return null;
    const pick = source === "camera" ? pickers.takePicture : pickers.pickPicture;
    const picture = await pick().catch(() => null);
    if (!picture) return cancelled();
    const checked = checkPicture(picture, largestPicture);
    if (typeof checked === "string") {
      follow({ eventType: "invalidImage" });
      // A dialog that opens while the picker still closes would vanish with it.
      setTimeout(() => dispatch(errorHandler(checked)), 150);
    }
    const fileData = typeof checked === "string" ? null : checked;
    follow({ eventType: source, imagePath: picture, fileData });
    return fileData;
  };
