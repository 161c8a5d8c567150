// The file system, the pickers and the camera. Files have a size, but no content.
import { phone } from "./host.ts";
import { type Fake, idle } from "./modules.ts";
import { permissionAnswer } from "./permissions.ts";

/**
 * Sizes by URI, shared by all paths, pickers and downloads. Having an entry here is what makes a
 * file exist.
 */
const sizes = new Map<string, number>();

/** A file or a folder. */
class Path {
  #uri: string;

  constructor(uri: string) {
    this.#uri = uri;
  }
  get uri() {
    return this.#uri;
  }
  get exists() {
    return sizes.has(this.#uri);
  }
  get size() {
    // An unknown file has size 0, so `exists` is needed to tell it from an empty one.
    return sizes.get(this.#uri) ?? 0;
  }
  validatePath() {}
  create() {}
  delete() {}
  async write(text: string) {
    sizes.set(this.#uri, text.length);
  }
  /**
   * The other path sees the new size at once, as it looks itself up by the same URI.
   */
  async copy({ uri }: Path) {
    sizes.set(uri, this.size);
  }
  async move(folder: Path) {
    // Read before the URI changes, because the getter looks the size up under the current URI.
    const { size } = this;
    this.#uri = `${folder.uri.replace(/\/$/, "")}/${this.#uri.split("/").at(-1)}`;
    sizes.set(this.#uri, size);
  }
  async preview() {
    phone.tell("called", "preview");
  }
}

/**
 * Asks the phone for a file and registers its size, so that a `Path` made from the returned URI
 * exists. The asset carries name and size under two keys each, as the document picker and the
 * image picker share this answer. Encoding keeps a name like `a b.png` one valid part of the URI.
 */
async function pickInto(folder: string) {
  const { name, mimeType, size } = await phone.ask("pickFile");
  const uri = `${folder}/${encodeURIComponent(name)}`;
  sizes.set(uri, size);
  const asset = { uri, name, fileName: name, mimeType, size, fileSize: size, width: 400, height: 300 };
  return { canceled: false, assets: [asset] };
}

/** A picture while it is made smaller. */
const picture = {
  width: 400,
  height: 300,
  // Returns the same object, so calls can be chained, and the measures stay 400 by 300.
  crop: () => picture,
  renderAsync: async () => picture,
  async saveAsync() {
    const uri = "file:///cache/smaller.png";
    sizes.set(uri, 20_000);
    return { uri };
  },
};

/**
 * The text of the reply serves just for its length, and its status isn't looked at. If the request
 * fails, the promise rejects and no file is registered.
 */
async function downloadFileAsync(url: string, { uri }: Path) {
  const { text } = await phone.ask("http", { method: "GET", url, headers: [] });
  sizes.set(uri, text.length);
  return uri;
}

export const files: Fake = (launch) => ({
  expoModules: {
    FileSystem: {
      FileSystemFile: Path,
      FileSystemDirectory: Path,
      FileSystemUploadTask: Path,
      FileSystemDownloadTask: Path,
      cacheDirectory: "file:///cache/",
      documentDirectory: "file:///documents/",
      downloadFileAsync,
    },
    ExponentImagePicker: {
      requestCameraPermissionsAsync: permissionAnswer(launch),
      requestMediaLibraryPermissionsAsync: permissionAnswer(launch),
      getMediaLibraryPermissionsAsync: permissionAnswer(launch),
      launchCameraAsync: () => pickInto("file:///cache"),
      launchImageLibraryAsync: () => pickInto("file:///cache"),
    },
    ExpoImageManipulator: { manipulate: () => picture },
    ExpoDocumentPicker: {
      getDocumentAsync: () => pickInto(launch.platform === "ios" ? "file:///cache" : "content://documents"),
    },
    ...idle("ExpoSharing"),
  },
});
