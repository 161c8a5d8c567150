import { requestCameraPermissionsAsync } from "expo-image-picker";
import { type Permission, PermissionsAndroid, Platform } from "react-native";
import type { Explanation, permissions as everywhere } from "./permissions";

const { CAMERA, RECORD_AUDIO, READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } =
  PermissionsAndroid.PERMISSIONS;

// Since Android 13 (API 33) the photo picker and the downloads folder need no permission.
const isOlder = Number(Platform.Version) < 33;

const ask = async (permission: Permission, explanation: Explanation) =>
  (await PermissionsAndroid.request(permission, { ...explanation, buttonPositive: "Ok" })) === "granted";

export const permissions: typeof everywhere = {
  camera: async (explanation) =>
    isOlder ? ask(CAMERA, explanation) : (await requestCameraPermissionsAsync()).granted,
  photos: async (explanation) => !isOlder || ask(READ_EXTERNAL_STORAGE, explanation),
  saveFiles: async (explanation) => !isOlder || ask(WRITE_EXTERNAL_STORAGE, explanation),
  async calls() {
    const answers = await PermissionsAndroid.requestMultiple([CAMERA, RECORD_AUDIO]);
    return answers[CAMERA] === "granted" && answers[RECORD_AUDIO] === "granted";
  },
};
