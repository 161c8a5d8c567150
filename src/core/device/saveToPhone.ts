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
  /** Puts a number into the name even when it looks free. */
  numbered?: boolean;
  content: FileContent;
  /** What iOS opens on the saved file; its documents folder is hard to find for most. */
  shownIn?: "preview" | "share sheet";
  /** The words for a failure. */
  failure?: string;
}

/**
 * Saves a file where its user finds it, without replacing another, and says how it went. True when it is saved.
 */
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

/** Saves a file of a message or an assignment. */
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
  // Android hides other apps' downloads, so that a name can be taken without our seeing it.
  return saveToPhone({ name, numbered: Platform.OS === "android", content: { address } });
}

/** Saves a certificate, given as the base64 of a PNG picture, and leads back to the drawer. */
export async function handleDownload(certificate: string | null | undefined): Promise<void> {
  if (!certificate) return;
  const saved = await saveToPhone({
    name: `tavora_certificate_${new Date().toISOString().replace(/[-:.]/g, "")}.png`,
    content: { base64: certificate },
    shownIn: "share sheet",
    failure: Strings.VALIDATION_MESSAGES.FAILED_TO_SAVE_THE_CERTIFICATE,
  });
  if (saved) resetStackAndNavigate("DrawerNavigator");
}
