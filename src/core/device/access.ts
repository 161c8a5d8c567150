import { links } from "../../platform/links";
import { permissions } from "../../platform/permissions";
import { systemAlert } from "../../platform/systemAlert";
import { Constants } from "../Constants";
import { Strings } from "../texts";

type Source = "camera" | "gallery";

// An alert opened while a picker or sheet is still closing would disappear with it.
const afterClosing = (open: () => void) => void setTimeout(open, 50);

const reasonFor = (source: Source) =>
  source === "camera" ? Constants.CAMERA_PERMISSION : Constants.GALLERY_PERMISSION;
const toSettings = () => void links.openAppSettings();

/** Explains that access was denied earlier, with a button to the phone's settings. */
export const openSettings = (source: Source) =>
  afterClosing(() =>
    systemAlert("", reasonFor(source), [{ text: "Settings", onPress: toSettings }, { text: "Ok" }]),
  );

/** Same as `openSettings`, for when the user has pressed the button for this source. */
export const offerSettings = (source: Source) =>
  afterClosing(() =>
    systemAlert("Permission denied", `Cannot access ${source}. Please enable access in settings.`, [
      { text: "Open Settings", onPress: toSettings },
      { text: "Cancel", style: "cancel" },
    ]),
  );

/** Tells the user that access was denied. Used on both platforms, despite its name. */
export const androidRequestAlert = (source: Source) =>
  afterClosing(() =>
    systemAlert(
      source === "camera" ? Constants.CAMERA_PERMISSION_TITLE : Constants.PHOTO_PERMISSION_TITLE,
      reasonFor(source),
      [{ text: "Ok" }],
    ),
  );

/** Requests the permission. Rejects when the request itself fails. */
export function askForAccess(source: Source): Promise<boolean> {
  const texts = Strings.VALIDATION_MESSAGES;
  return source === "camera"
    ? permissions.camera({ title: texts.CAMERA_PERMISSION_TITLE, message: texts.CAMERA_PERMISSION })
    : permissions.photos({ title: texts.PHOTO_PERMISSION_TITLE, message: texts.GALLERY_PERMISSION });
}
