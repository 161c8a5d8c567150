import FontAwesome from "@expo/vector-icons/FontAwesome";

/** Icons are there with their first screen. The builds for phones carry the faces of Open Sans with them. */
export const loadFonts = () => void FontAwesome.loadFont().catch(() => undefined);
