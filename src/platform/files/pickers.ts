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
  /** Lets the user cut out a square. Browsers have nothing for it. */
  square?: boolean;
}

function options({ square = false }: PictureWishes): ImagePickerOptions {
  return {
    mediaTypes: "images",
    // Pictures straight from the camera would be larger than the app may send.
    quality: 0.8,
    // iPhones keep their photos in a form that the service doesn't take.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    ...(square && { allowsEditing: true, aspect: [1, 1] }),
  };
}

function picture({ assets }: ImagePickerResult): PickedFile | null {
  const [asset] = assets ?? [];
  if (!asset) return null;
  // A browser's address ends in no name.
  const name = Platform.OS === "web" ? (asset.fileName ?? undefined) : undefined;
  // Android tells the size of the original, not that of the smaller copy.
  return { path: asset.uri, mime: asset.mimeType, size: files.size(asset.uri) ?? asset.fileSize, name };
}

/** Each opens one of the phone's own pickers, and gives null when it was closed without a choice. */
export const pickers = {
  takePicture: async (wishes: PictureWishes = {}) => picture(await launchCameraAsync(options(wishes))),
  async pickPicture(wishes: PictureWishes = {}) {
    const wanted = options(wishes);
    // Android turns an animated picture into a still one when it makes it smaller.
    if (Platform.OS === "android") wanted.quality = 1;
    return picture(await launchImageLibraryAsync(wanted));
  },
  async pickDocument(): Promise<PickedFile | null> {
    const [asset] = (await getDocumentAsync()).assets ?? [];
    return asset ? { path: asset.uri, mime: asset.mimeType, size: asset.size, name: asset.name } : null;
  },
  /** iOS only: whether the user has shut the app out of the photo library. */
  libraryIsClosed: async () => (await getMediaLibraryPermissionsAsync()).status === "denied",
};
