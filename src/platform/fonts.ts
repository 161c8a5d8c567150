import FontAwesome from "@expo/vector-icons/FontAwesome";
import Ionicons from "@expo/vector-icons/Ionicons";

/**
 * Nothing to load: Open Sans is embedded in the native builds, and icon fonts load with the first screen that uses
 * them.
 */
export function loadFonts() {
  for (const icons of [FontAwesome, Ionicons]) icons.loadFont().catch(() => undefined);
}
