import type { AlertButton } from "react-native";

/** `alert` for one button, `confirm` for two: the first button confirms, the second cancels. */
export function systemAlert(title: string, message = "", [first, second]: AlertButton[] = []) {
  const text = [title, message].filter(Boolean).join("\n\n");
  if (second) (confirm(text) ? first : second)?.onPress?.();
  else {
    alert(text);
    first?.onPress?.();
  }
}
