import { useEffect } from "react";
import { AccessibilityInfo, Platform } from "react-native";

/** Reads words out when they come or change. Browsers do so by themselves for an alert; phones have to be told. */
export function useReadOut(words: string | false | undefined) {
  useEffect(() => {
    if (words && Platform.OS !== "web") AccessibilityInfo.announceForAccessibility(words);
  }, [words]);
}
