// Device features for screens: permissions, picked pictures, saving files, picture addresses.
export {
  androidRequestAlert,
  askForAccess,
  offerSettings,
  openSettings,
} from "./access";
export { checkPicture, type FileData, unfitSize } from "./pickedPicture";
export { avatarAddress, pictureAddress } from "./pictureAddress";
export { handleDownload, saveAttachment, saveToPhone } from "./saveToPhone";
