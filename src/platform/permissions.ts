import { requestCameraPermissionsAsync, requestMediaLibraryPermissionsAsync } from "expo-image-picker";

/** Why the app asks. Older Androids show it. */
export interface Explanation {
  title: string;
  message: string;
}

type Permission = (explanation: Explanation) => Promise<boolean>;

/** Each asks the user where the phone demands it, and tells whether the app may go on. */
export const permissions: Record<"camera" | "photos" | "saveFiles", Permission> = {
  camera: async () => (await requestCameraPermissionsAsync()).granted,
  /** Access to chosen photos only is no access. */
  photos: async () => (await requestMediaLibraryPermissionsAsync()).accessPrivileges === "all",
  saveFiles: async () => true,
};
