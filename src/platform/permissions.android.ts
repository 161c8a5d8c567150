import { requestCameraPermissionsAsync } from "expo-image-picker";
import { type Permission, PermissionsAndroid, Platform } from "react-native";
import type { Explanation, permissions as everywhere } from "./permissions";

const { CAMERA, RECORD_AUDIO, READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } =
  PermissionsAndroid.PERMISSIONS;

const version = Number(Platform.Version);
// Since Android 13 (API 33) the photo picker and the downloads folder need no permission.
const isOlder = version < 33;

const ask = async (permission: Permission, explanation: Explanation) =>
  (await PermissionsAndroid.request(permission, { ...explanation, buttonPositive: "Ok" })) === "granted";

export const permissions: typeof everywhere = {
  async camera(explanation) {
    if (!isOlder) return (await requestCameraPermissionsAsync()).granted;
    // On Android 9 (API 28) the picker's camera fails without the permission to write files.
    return (await ask(CAMERA, explanation)) && (version > 28 || ask(WRITE_EXTERNAL_STORAGE, explanation));
  },
  photos: async (explanation) => !isOlder || ask(READ_EXTERNAL_STORAGE, explanation),
  saveFiles: async (explanation) => !isOlder || ask(WRITE_EXTERNAL_STORAGE, explanation),
  async calls() {
    const answers = await PermissionsAndroid.requestMultiple([CAMERA, RECORD_AUDIO]);
    return answers[CAMERA] === "granted" && answers[RECORD_AUDIO] === "granted";
  },
};
