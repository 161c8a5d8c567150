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

/** Asks for access where the phone demands it; rejects when it can't even ask. */
export function askForAccess(kind: "camera" | "gallery"): Promise<boolean> {
  const texts = Strings.VALIDATION_MESSAGES;
  return kind === "camera"
    ? permissions.camera({ title: texts.CAMERA_PERMISSION_TITLE, message: texts.CAMERA_PERMISSION })
    : permissions.photos({ title: texts.PHOTO_PERMISSION_TITLE, message: texts.GALLERY_PERMISSION });
}

const checkAccess = (kind: "camera" | "gallery") => () =>
  askForAccess(kind).catch(() => {
    androidRequestAlert(kind);
    return false;
  });
export const checkCameraPermission = checkAccess("camera");
export const checkGalleryPermission = checkAccess("gallery");
