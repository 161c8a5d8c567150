import { Platform } from "react-native";
import { Config } from "../../core/Config";

/** Section from the address `?gallery=name`. Null without `?gallery`, which starts the app itself. */
export function askedGallery(): string | null {
  if (Platform.OS !== "web" || Config.APP_RELEASE_STAGE === "production") return null;
  return new URLSearchParams(globalThis.location?.search).get("gallery");
}
