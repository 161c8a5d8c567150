import { nativeApplicationVersion } from "expo-application";

/** The version that the user installed. */
export const appVersion = nativeApplicationVersion;
