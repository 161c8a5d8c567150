import { Keyboard, TextInput } from "react-native";

/**
 * Vertical position of the focused field (`top`, `bottom`), and of the lower edge of the area above the keyboard
 * (`floor`).
 */
export interface TypingPlace {
  top: number;
  bottom: number;
  floor: number;
}

/**
 * Reports the focused field's position while the keyboard is open, and undefined after that. Polls, since fields grow
 * and move.
 */
export function watchTyping(report: (place: TypingPlace | undefined) => void): () => void {
  let looking: ReturnType<typeof setInterval> | undefined;
  const stop = () => clearInterval(looking);
  const shown = Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) => {
    const look = () =>
      TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, top, _width, height) =>
        report({ top, bottom: top + height, floor: endCoordinates.screenY }),
      );
    stop();
    looking = setInterval(look, 300);
    look();
  });
  const hidden = Keyboard.addListener("keyboardDidHide", () => {
    stop();
    report(undefined);
  });
  return () => {
    stop();
    shown.remove();
    hidden.remove();
  };
}
