import { OpenSans_400Regular } from "@expo-google-fonts/open-sans/400Regular";
import { OpenSans_400Regular_Italic } from "@expo-google-fonts/open-sans/400Regular_Italic";
import { OpenSans_600SemiBold } from "@expo-google-fonts/open-sans/600SemiBold";
import { OpenSans_700Bold } from "@expo-google-fonts/open-sans/700Bold";
import { loadAsync } from "expo-font";
import { useEffect } from "react";

const faces = {
  "OpenSans-Regular": OpenSans_400Regular,
  "OpenSans-Italic": OpenSans_400Regular_Italic,
  "OpenSans-SemiBold": OpenSans_600SemiBold,
  "OpenSans-Bold": OpenSans_700Bold,
};

/** Fetches the faces of Open Sans; texts change to them once they are there. */
export function useFaces() {
  useEffect(() => {
    loadAsync(faces).catch(() => undefined);
  }, []);
}
