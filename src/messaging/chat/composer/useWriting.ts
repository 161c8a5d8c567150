import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

/** Whether somebody is writing: on a phone, the keyboard then covers half of the screen. */
export function useWriting() {
  const [isWriting, setWriting] = useState(false);
  useEffect(() => {
    // Android's back button closes the keyboard and leaves the text box its focus.
    const listeners = [
      Keyboard.addListener("keyboardDidShow", () => setWriting(true)),
      Keyboard.addListener("keyboardDidHide", () => setWriting(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return [isWriting, setWriting] as const;
}
