import { useEffect } from "react";
import { Keyboard } from "react-native";

export function useKeyboardShown(onChange: (isShown: boolean) => void) {
  useEffect(() => {
    // Don't use focus events: Android's back button closes the keyboard but leaves the field focused.
    const listeners = [
      Keyboard.addListener("keyboardDidShow", () => onChange(true)),
      Keyboard.addListener("keyboardDidHide", () => onChange(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [onChange]);
}
