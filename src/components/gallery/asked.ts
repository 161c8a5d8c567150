import { Platform } from "react-native";
import { Config } from "../../core/Config";

/** The section that `?gallery` or `?gallery=name` in a browser's address asks for; null: the app itself. */
export function askedGallery(): string | null {
  if (Platform.OS !== "web" || Config.APP_RELEASE_STAGE === "production") return null;
  return new URLSearchParams(globalThis.location?.search).get("gallery");
}
