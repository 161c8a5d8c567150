import type { ComponentRef } from "react";
import { AccessibilityInfo, type View } from "react-native";

/** Moves the focus of screen readers to a view; in browsers also the keyboard focus. */
export function leadTo(view: ComponentRef<typeof View> | null) {
  // A view that is still fading in can't be focused.
  if (view) setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(view, "focus"), 300);
}
