import { Platform } from "react-native";
import { type FileContent, files } from "../../platform/files/files";
import { permissions } from "../../platform/permissions";
import { showToast } from "../messages";
import { resetStackAndNavigate } from "../navigation";
import { Strings } from "../texts";
import { numberedFileName, safeFileName } from "./fileNames";
import { pictureAddress } from "./pictureAddress";

interface FileToSave {
  name: string;
  /** Adds a number to the name even if the name looks free. */
  numbered?: boolean;
  content: FileContent;
  /** How iOS shows the saved file. Without it most users wouldn't find the app's documents folder. */
  shownIn?: "preview" | "share sheet";
  /** Error text */
  failure?: string;
}

/** Saves a file to the user's downloads without overwriting another one, and shows the result. True when saved. */
export async function saveToPhone({
  name,
  numbered = false,
  content,
  shownIn = "preview",
  failure,
}: FileToSave): Promise<boolean> {
  const { DOWNLOAD_TOAST_TEXT, ERROR_TOAST_TEXT, PERMISSION_REQUIRED_TOAST_TEXT } =
    Strings.ACHIEVEMENT_SCREEN;
  try {
    if (!(await maySaveFiles())) {
      showToast(PERMISSION_REQUIRED_TOAST_TEXT, { long: true });
      return false;
    }
    const address = await files.save(freeName(safeFileName(name), numbered), content);
    if (Platform.OS === "ios" && shownIn === "preview") {
      await files.preview(address).catch(() => showToast(DOWNLOAD_TOAST_TEXT));
    } else {
      if (Platform.OS === "ios") await files.share(address);
      showToast(DOWNLOAD_TOAST_TEXT);
    }
    return true;
  } catch {
    showToast(failure ?? ERROR_TOAST_TEXT);
    return false;
  }
}

function freeName(wanted: string, numbered: boolean): string {
  const others = Array.from({ length: 20 }, () => numberedFileName(wanted));
  const names = numbered ? others : [wanted, ...others];
  return names.find((name) => !files.isTaken(name)) ?? wanted;
}

function maySaveFiles() {
  const { EXTERNAL_STORAGE_TITLE: title, EXTERNAL_STORAGE_PERMISSION: message } = Strings.VALIDATION_MESSAGES;
  return permissions.saveFiles({ title, message });
}

interface StoredAttachment {
  attachment_id?: string | null;
  attachment_filename?: string | null;
}

export async function saveAttachment({
  attachment_id,
  attachment_filename,
}: StoredAttachment): Promise<boolean> {
  const address = pictureAddress(attachment_id);
  if (!address) {
    showToast(Strings.ACHIEVEMENT_SCREEN.ERROR_TOAST_TEXT);
    return false;
  }
  const name = attachment_filename || address.slice(address.lastIndexOf("/") + 1);
  // Android hides other apps' downloads, so a name that looks free may be taken.
  return saveToPhone({ name, numbered: Platform.OS === "android", content: { address } });
}

/** Saves a certificate (a PNG picture as base64) and returns to the drawer. `onSaved` is awaited in between. */
export async function handleDownload(
  certificate: string | null | undefined,
  onSaved?: () => Promise<void>,
): Promise<void> {
  if (!certificate) return;
  const saved = await saveToPhone({
    name: `tavora_certificate_${new Date().toISOString().replace(/[-:.]/g, "")}.png`,
    content: { base64: certificate },
    shownIn: "share sheet",
    failure: Strings.VALIDATION_MESSAGES.FAILED_TO_SAVE_THE_CERTIFICATE,
  });
  if (!saved) return;
  await onSaved?.();
  resetStackAndNavigate("DrawerNavigator");
}
