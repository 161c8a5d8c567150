import { links } from "../../platform/links";
import { permissions } from "../../platform/permissions";
import { systemAlert } from "../../platform/systemAlert";
import { Constants } from "../Constants";
import { Strings } from "../texts";

type Source = "camera" | "gallery";

// An alert that opens while a picker or sheet still closes would vanish with it.
const afterClosing = (open: () => void) => void setTimeout(open, 50);

const reasonFor = (source: Source) =>
  source === "camera" ? Constants.CAMERA_PERMISSION : Constants.GALLERY_PERMISSION;
const toSettings = () => void links.openAppSettings();

/** Says where access that was refused before can be allowed, and leads there. */
export const openSettings = (source: Source) =>
  afterClosing(() =>
    systemAlert("", reasonFor(source), [{ text: "Settings", onPress: toSettings }, { text: "Ok" }]),
  );

/** The same where the user has pressed a button for this very source. */
export const offerSettings = (source: Source) =>
  afterClosing(() =>
    systemAlert("Permission denied", `Cannot access ${source}. Please enable access in settings.`, [
      { text: "Open Settings", onPress: toSettings },
      { text: "Cancel", style: "cancel" },
    ]),
  );

/** Says that access was refused. For both platforms, whatever its name. */
export const androidRequestAlert = (source: Source) =>
  afterClosing(() =>
    systemAlert(
      source === "camera" ? Constants.CAMERA_PERMISSION_TITLE : Constants.PHOTO_PERMISSION_TITLE,
      reasonFor(source),
      [{ text: "Ok" }],
    ),
  );

/** Asks for access where the phone demands it; rejects when it can't even ask. */
export function askForAccess(source: Source): Promise<boolean> {
  const texts = Strings.VALIDATION_MESSAGES;
  return source === "camera"
    ? permissions.camera({ title: texts.CAMERA_PERMISSION_TITLE, message: texts.CAMERA_PERMISSION })
    : permissions.photos({ title: texts.PHOTO_PERMISSION_TITLE, message: texts.GALLERY_PERMISSION });
}
