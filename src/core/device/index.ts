// What features do with the phone itself: ask for access, check a picture, save a file, find a picture.
export {
  androidRequestAlert,
  askForAccess,
  offerSettings,
  openSettings,
} from "./access";
export { checkPicture, type FileData, unfitSize } from "./pickedPicture";
export { avatarAddress, pictureAddress } from "./pictureAddress";
export { handleDownload, saveAttachment, saveToPhone } from "./saveToPhone";
