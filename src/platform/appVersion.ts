import { nativeApplicationVersion } from "expo-application";

/** Version of the installed build */
export const appVersion = nativeApplicationVersion;
