import { links } from "../../platform/links";
import { permissions } from "../../platform/permissions";
import { systemAlert } from "../../platform/systemAlert";
import { Constants } from "../Constants";
import { Strings } from "../texts";

export type PermissionKind = "camera" | "gallery" | "photo" | "storage";

// An alert that opens while a picker or sheet still closes would vanish with it.
const afterClosing = (open: () => void) => void setTimeout(open, 50);

export function requestPermissionMessage(kind: PermissionKind): string {
  if (kind === "camera") return Constants.CAMERA_PERMISSION;
  return kind === "storage" ? Constants.EXTERNAL_STORAGE_PERMISSION : Constants.GALLERY_PERMISSION;
}

/** Says where access that was refused before can be allowed, and leads there. */
export const openSettings = (kind: PermissionKind) =>
  afterClosing(() =>
    systemAlert("", kind === "camera" ? Constants.CAMERA_PERMISSION : Constants.GALLERY_PERMISSION, [
      { text: "Settings", onPress: () => void links.openAppSettings() },
      { text: "Ok" },
    ]),
  );

/** Says that access was refused. For both platforms, whatever its name. */
export const androidRequestAlert = (kind: PermissionKind) =>
  afterClosing(() =>
    systemAlert(
      kind === "camera" ? Constants.CAMERA_PERMISSION_TITLE : Constants.PHOTO_PERMISSION_TITLE,
      requestPermissionMessage(kind),
      [{ text: "Ok" }],
    ),
  );

async function allowed(kind: "camera" | "gallery", ask: () => Promise<boolean>): Promise<boolean> {
  try {
    return await ask();
  } catch {
    androidRequestAlert(kind);
    return false;
  }
}

export function checkCameraPermission(): Promise<boolean> {
  const { CAMERA_PERMISSION_TITLE: title, CAMERA_PERMISSION: message } = Strings.VALIDATION_MESSAGES;
  return allowed("camera", () => permissions.camera({ title, message }));
}

export function checkGalleryPermission(): Promise<boolean> {
  const { PHOTO_PERMISSION_TITLE: title, GALLERY_PERMISSION: message } = Strings.VALIDATION_MESSAGES;
  return allowed("gallery", () => permissions.photos({ title, message }));
}
