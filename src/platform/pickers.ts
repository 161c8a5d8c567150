import { getDocumentAsync } from "expo-document-picker";
import {
  getMediaLibraryPermissionsAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from "expo-image-picker";
import { Platform } from "react-native";

export interface PickedFile {
  path: string;
  mime?: string;
  size?: number;
  name?: string;
}

// Pictures straight from the camera would be larger than the app may send.
const smaller: ImagePickerOptions = { mediaTypes: "images", quality: 0.8 };
// Android turns an animated picture into a still one when it makes it smaller.
const fromLibrary: ImagePickerOptions = Platform.OS === "android" ? { mediaTypes: "images" } : smaller;

function picture({ assets }: ImagePickerResult): PickedFile | null {
  const [asset] = assets ?? [];
  if (!asset) return null;
  // A browser's address ends in no name.
  const name = Platform.OS === "web" ? (asset.fileName ?? undefined) : undefined;
  return { path: asset.uri, mime: asset.mimeType, size: asset.fileSize, name };
}

/** Each opens one of the phone's own pickers, and gives null when it was closed without a choice. */
export const pickers = {
  takePicture: async () => picture(await launchCameraAsync(smaller)),
  pickPicture: async () => picture(await launchImageLibraryAsync(fromLibrary)),
  async pickDocument(): Promise<PickedFile | null> {
    const [asset] = (await getDocumentAsync()).assets ?? [];
    return asset ? { path: asset.uri, mime: asset.mimeType, size: asset.size, name: asset.name } : null;
  },
  /** iOS only: whether the user has shut the app out of the photo library. */
  libraryIsClosed: async () => (await getMediaLibraryPermissionsAsync()).status === "denied",
};
