import type { ComponentRef } from "react";
import { AccessibilityInfo, type View } from "react-native";

/** Leads screen readers, and keyboards in a browser, to a view. */
export function leadTo(view: ComponentRef<typeof View> | null) {
  // What is still fading in can't be focused.
  if (view) setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(view, "focus"), 300);
}
