import { Directory, File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import { Platform } from "react-native";

/** What a new file holds: given as base64, or fetched from an address. */
export type FileContent = { base64: string } | { address: string };

const publicDownloads = "file:///sdcard/Download";

/** Where users find what they saved: the public downloads on Android, the app's folder in iOS's Files app. */
async function savedFiles(): Promise<Directory> {
  if (Platform.OS !== "android") return Paths.document;
  // Android 10 alone lets no app write there: its user picks a folder.
  return Platform.Version === 29 ? Directory.pickDirectoryAsync() : new Directory(publicDownloads);
}

export const files = {
  /** In bytes; nothing where it can't be told. */
  size: (address: string): number | undefined => new File(address).size || undefined,
  exists: (address: string): boolean => new File(address).exists,

  isTaken: (name: string): boolean =>
    new File(Platform.OS === "android" ? publicDownloads : Paths.document, name).exists,

  /** Saves a file for the user and gives its address. Fails rather than replace another file. */
  async save(name: string, content: FileContent): Promise<string> {
    // Made in a place of its own and then moved, so that no half file is left behind.
    const workshop = new Directory(Paths.cache, `saving-${Date.now()}`);
    workshop.create();
    try {
      const file = new File(workshop, name);
      if ("address" in content) await File.downloadFileAsync(content.address, file);
      else await file.write(content.base64, { encoding: "base64" });
      await file.move(await savedFiles());
      return file.uri;
    } finally {
      workshop.delete();
    }
  },

  preview: (address: string): Promise<void> => new File(address).preview(),
  /** Ends when the sheet closes, whether something was shared or not. */
  share: (address: string): Promise<void> => shareAsync(address),
};
