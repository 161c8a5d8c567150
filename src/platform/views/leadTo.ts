import type { ComponentRef } from "react";
import { AccessibilityInfo, type Text } from "react-native";

/** Leads screen readers, and keyboards in a browser, to a text on the screen. */
export function leadTo(text: ComponentRef<typeof Text> | null) {
  if (text) AccessibilityInfo.sendAccessibilityEvent(text, "focus");
}
