import { requireNativeModule } from "expo";
import { requestCameraPermissionsAsync, requestMediaLibraryPermissionsAsync } from "expo-image-picker";

/** Reason for the request, shown by older Android versions. */
export interface Explanation {
  title: string;
  message: string;
}

type Permission = (explanation: Explanation) => Promise<boolean>;

const askForMicrophone = () =>
  requireNativeModule<{ askForMicrophone(): Promise<boolean> }>("CallService").askForMicrophone();

/** Each requests a permission if needed and resolves to whether it is granted. */
export const permissions: Record<"camera" | "photos" | "saveFiles", Permission> & {
  /** Camera and microphone */
  calls(): Promise<boolean>;
} = {
  camera: async () => (await requestCameraPermissionsAsync()).granted,
  /** iOS: access to selected photos only ("limited") counts as denied. */
  photos: async () => (await requestMediaLibraryPermissionsAsync()).accessPrivileges === "all",
  saveFiles: async () => true,
  calls: async () => (await requestCameraPermissionsAsync()).granted && (await askForMicrophone()),
};
