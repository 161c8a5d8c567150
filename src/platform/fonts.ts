import FontAwesome from "@expo/vector-icons/FontAwesome";
import Ionicons from "@expo/vector-icons/Ionicons";

/** Preloads the icon fonts, so that the first screen has its icons. Open Sans is embedded in the native builds. */
export function loadFonts() {
  for (const icons of [FontAwesome, Ionicons]) icons.loadFont().catch(() => undefined);
}
