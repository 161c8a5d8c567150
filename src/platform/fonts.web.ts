/*
 * Registers the text fonts with the document and starts loading them and the icon fonts, without
 * waiting for either.
 */
import FontAwesome from "@expo/vector-icons/FontAwesome";
import Ionicons from "@expo/vector-icons/Ionicons";
import { OpenSans_400Regular } from "@expo-google-fonts/open-sans/400Regular";
import { OpenSans_400Regular_Italic } from "@expo-google-fonts/open-sans/400Regular_Italic";
import { OpenSans_600SemiBold } from "@expo-google-fonts/open-sans/600SemiBold";
import { OpenSans_700Bold } from "@expo-google-fonts/open-sans/700Bold";
import { followTextSize } from "./textSize.web";

/**
 * Each key becomes a font family of its own, so a style is chosen by family name, not by weight.
 */
const openSans = {
  "OpenSans-Regular": OpenSans_400Regular,
  "OpenSans-Italic": OpenSans_400Regular_Italic,
  "OpenSans-SemiBold": OpenSans_600SemiBold,
  "OpenSans-Bold": OpenSans_700Bold,
};

/** Loads Open Sans and the icons in the background. Texts are shown in a fallback font meanwhile. */
export function loadFonts() {
  followTextSize();
  for (const [name, address] of Object.entries(openSans)) {
    const face = new FontFace(name, `url(${address})`);
    document.fonts.add(face);
    // Nothing awaits the load, so a failure is swallowed here rather than surfacing as an
    // unhandled rejection.
    face.load().catch(() => undefined);
  }
  for (const icons of [FontAwesome, Ionicons]) icons.loadFont().catch(() => undefined);
}
