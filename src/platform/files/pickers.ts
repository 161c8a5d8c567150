import { getDocumentAsync } from "expo-document-picker";
import {
  getMediaLibraryPermissionsAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from "expo-image-picker";
import { Platform } from "react-native";
import { files } from "./files";

export interface PickedFile {
  path: string;
  mime?: string;
  size?: number;
  name?: string;
}

export interface PictureWishes {
  /** Lets the user crop the picture to a square. Not available in browsers. */
  square?: boolean;
}

function options({ square = false }: PictureWishes): ImagePickerOptions {
  return {
    mediaTypes: "images",
    // Compression: uncompressed camera pictures would exceed the upload limit.
    quality: 0.8,
    // Converts HEIC photos of iPhones, which the server doesn't accept.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    ...(square && { allowsEditing: true, aspect: [1, 1] }),
  };
}

function picture({ assets }: ImagePickerResult): PickedFile | null {
  const [asset] = assets ?? [];
  if (!asset) return null;
  // In browsers the address is a blob URL, which contains no file name.
  const name = Platform.OS === "web" ? (asset.fileName ?? undefined) : undefined;
  // Android reports the size of the original, not that of the compressed copy.
  return { path: asset.uri, mime: asset.mimeType, size: files.size(asset.uri) ?? asset.fileSize, name };
}

/** Open the phone's own pickers. Null if the user cancels. */
export const pickers = {
  takePicture: async (wishes: PictureWishes = {}) => picture(await launchCameraAsync(options(wishes))),
  async pickPicture(wishes: PictureWishes = {}) {
    const wanted = options(wishes);
    // On Android, compression turns an animated GIF into a still picture.
    if (Platform.OS === "android") wanted.quality = 1;
    return picture(await launchImageLibraryAsync(wanted));
  },
  /** `largest`: size in bytes up to which the file is needed. */
  async pickDocument(largest: number): Promise<PickedFile | null> {
    // Android's picker makes its copy on the main thread: a large file, or one in the cloud, would freeze the app.
    const copiesItself = Platform.OS !== "android";
    const [asset] = (await getDocumentAsync({ copyToCacheDirectory: copiesItself })).assets ?? [];
    if (!asset) return null;
    const { uri, mimeType: mime, size, name } = asset;
    if (copiesItself || (size && size > largest)) return { path: uri, mime, size, name };
    const path = await files.copy(uri);
    return { path, mime, size: files.size(path) ?? size, name };
  },
  /** iOS only: whether access to the photo library was denied. */
  libraryIsClosed: async () => (await getMediaLibraryPermissionsAsync()).status === "denied",
};
