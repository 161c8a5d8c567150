import { Directory, File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import { Platform } from "react-native";

/** Content of a new file: base64 data, or a URL to download. */
export type FileContent = { base64: string } | { address: string };

const publicDownloads = "file:///sdcard/Download";

/** Folder for saved files: the public downloads on Android, the app's folder in the Files app on iOS. */
async function savedFiles(): Promise<Directory> {
  if (Platform.OS !== "android") return Paths.document;
  // Android 10 (API 29) doesn't let apps write to the public downloads: the user picks a folder.
  return Platform.Version === 29 ? Directory.pickDirectoryAsync() : new Directory(publicDownloads);
}

export const files = {
  /** Size in bytes; undefined if unknown. */
  size: (address: string): number | undefined => new File(address).size || undefined,
  exists: (address: string): boolean => new File(address).exists,

  isTaken: (name: string): boolean =>
    new File(Platform.OS === "android" ? publicDownloads : Paths.document, name).exists,

  /** Saves a file and returns its URI. Rejects rather than overwriting another file. */
  async save(name: string, content: FileContent): Promise<string> {
    // Written to a temporary folder first and then moved, so that a failed download leaves no incomplete file.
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

  /** Copies a file of another app into the cache, where it stays readable. Returns the copy's URI. */
  async copy(address: string): Promise<string> {
    const copy = new File(Paths.cache, `picked-${Date.now()}`);
    await new File(address).copy(copy);
    return copy.uri;
  },

  preview: (address: string): Promise<void> => new File(address).preview(),
  /** Resolves when the share sheet closes, even if nothing was shared. */
  share: (address: string): Promise<void> => shareAsync(address),
};
