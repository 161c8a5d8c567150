import { useEffect } from "react";
import { ToastAndroid } from "react-native";
import { onToast } from "../../core/messages";

/** Hands the app's toasts to the phone, which has its own. */
export function Toasts() {
  useEffect(
    () => onToast(({ text, long }) => ToastAndroid.show(text, long ? ToastAndroid.LONG : ToastAndroid.SHORT)),
    [],
  );
  return null;
}
