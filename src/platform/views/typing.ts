import { Keyboard, TextInput } from "react-native";

/** Where somebody types: the field's edges and the lower edge of what the keyboard leaves, from the window's top. */
export interface TypingPlace {
  top: number;
  bottom: number;
  floor: number;
}

/** Tells where the user types, and undefined afterwards. Fields grow and move, so it looks again and again. */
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
