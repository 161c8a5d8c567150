import { requireNativeModule } from "expo";
import { requestCameraPermissionsAsync, requestMediaLibraryPermissionsAsync } from "expo-image-picker";

/** Why the app asks. Older Androids show it. */
export interface Explanation {
  title: string;
  message: string;
}

type Permission = (explanation: Explanation) => Promise<boolean>;

const askForMicrophone = () =>
  requireNativeModule<{ askForMicrophone(): Promise<boolean> }>("CallService").askForMicrophone();

/** Each asks the user where the phone demands it, and tells whether the app may go on. */
export const permissions: Record<"camera" | "photos" | "saveFiles", Permission> & {
  /** Camera and microphone together. */
  calls(): Promise<boolean>;
} = {
  camera: async () => (await requestCameraPermissionsAsync()).granted,
  /** Access to chosen photos only is no access. */
  photos: async () => (await requestMediaLibraryPermissionsAsync()).accessPrivileges === "all",
  saveFiles: async () => true,
  calls: async () => (await requestCameraPermissionsAsync()).granted && (await askForMicrophone()),
};
