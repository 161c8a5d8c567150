import { useEffect } from "react";
import { Keyboard } from "react-native";

/** Tells when the phone's keyboard, which then covers half of the screen, comes and goes. */
export function useKeyboardShown(onChange: (isShown: boolean) => void) {
  useEffect(() => {
    // Android's back button closes the keyboard and leaves the text box its focus.
    const listeners = [
      Keyboard.addListener("keyboardDidShow", () => onChange(true)),
      Keyboard.addListener("keyboardDidHide", () => onChange(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [onChange]);
}
