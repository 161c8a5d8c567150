import type { AlertButton } from "react-native";

/** A browser's dialogs have one button, or two: the first entry agrees, the second declines. */
export function systemAlert(title: string, message = "", [first, second]: AlertButton[] = []) {
  const text = [title, message].filter(Boolean).join("\n\n");
  if (second) (confirm(text) ? first : second)?.onPress?.();
  else {
    alert(text);
    first?.onPress?.();
  }
}
