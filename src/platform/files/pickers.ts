import { getDocumentAsync } from "expo-document-picker";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import {
  getMediaLibraryPermissionsAsync,
  type ImagePickerAsset,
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
  /** For profile pictures: the square in the middle, at most 300 × 300 pixels. */
  square?: boolean;
  /** Lets the user choose that square. Not available in browsers. */
  cropping?: boolean;
}

const quality = 0.8;

function options({ cropping }: PictureWishes): ImagePickerOptions {
  return {
    mediaTypes: "images",
    // Compression: uncompressed camera pictures would exceed the upload limit.
    quality,
    // Converts HEIC photos of iPhones, which the server doesn't accept.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    ...(cropping && { allowsEditing: true, aspect: [1, 1] }),
  };
}

/** Pickers crop, but keep the full resolution: several megabytes. */
async function squareOf({ uri, mimeType, width, height }: ImagePickerAsset): Promise<PickedFile> {
  const largest = 300;
  // Decoded with its shorter side at that length: whole photos don't fit into the memory of old phones.
  const longer = Math.ceil((largest * Math.max(width, height)) / Math.min(width, height));
  const context = ImageManipulator.manipulate(uri, { maxWidth: longer, maxHeight: longer });
  const whole = await context.renderAsync();
  const side = Math.min(largest, whole.width, whole.height);
  const originX = Math.floor((whole.width - side) / 2);
  const originY = Math.floor((whole.height - side) / 2);
  const square = await context.crop({ originX, originY, width: side, height: side }).renderAsync();
  // JPEG would turn transparent parts black.
  const format = mimeType === "image/jpeg" ? SaveFormat.JPEG : SaveFormat.PNG;
  const saved = await square.saveAsync({ format, compress: quality });
  return { path: saved.uri, mime: `image/${format}`, size: files.size(saved.uri) };
}

async function picture({ assets }: ImagePickerResult, { square }: PictureWishes): Promise<PickedFile | null> {
  const [asset] = assets ?? [];
  if (!asset) return null;
  // In browsers the address is a blob URL, which contains no file name.
  const name = Platform.OS === "web" ? (asset.fileName ?? undefined) : undefined;
  if (square) return { ...(await squareOf(asset)), name };
  // Android reports the size of the original, not that of the compressed copy.
  return { path: asset.uri, mime: asset.mimeType, size: files.size(asset.uri) ?? asset.fileSize, name };
}

/** Open the phone's own pickers. Null if the user cancels. */
export const pickers = {
  takePicture: async (wishes: PictureWishes = {}) =>
    picture(await launchCameraAsync(options(wishes)), wishes),
  async pickPicture(wishes: PictureWishes = {}) {
    const wanted = options(wishes);
    // On Android, compression turns an animated GIF into a still picture.
    if (Platform.OS === "android") wanted.quality = 1;
    return picture(await launchImageLibraryAsync(wanted), wishes);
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
