// What features do with the phone itself: ask for access, check a picture, save a file, find a picture.
import { files } from "../../platform/files";

export {
  androidRequestAlert,
  askForAccess,
  checkCameraPermission,
  checkGalleryPermission,
  openSettings,
  type PermissionKind,
  requestPermissionMessage,
} from "./access";
export { iPhoneXHelper } from "./iPhoneXHelper";
export { getOriginalImageSize } from "./originalImageSize";
export {
  checkPicture,
  type FileData,
  type PickedPicture,
  unfitSize,
  validateAndPrepareImage,
} from "./pickedPicture";
export { avatarAddress, pictureAddress } from "./pictureAddress";
export { handleDownload, saveAttachment, saveToPhone } from "./saveToPhone";

/** A file on the phone as base64. */
export const getBase64 = files.base64;
