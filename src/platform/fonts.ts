import FontAwesome from "@expo/vector-icons/FontAwesome";
import Ionicons from "@expo/vector-icons/Ionicons";

/** Icons are there with their first screen. The builds for phones carry the faces of Open Sans with them. */
export function loadFonts() {
  for (const icons of [FontAwesome, Ionicons]) icons.loadFont().catch(() => undefined);
}
