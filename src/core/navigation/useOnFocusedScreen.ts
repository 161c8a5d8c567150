import { NavigationContext } from "@react-navigation/native";
import { createContext, useCallback, useContext, useSyncExternalStore } from "react";

/** True while a full-screen call covers all screens. Automatic pop-ups wait until it has ended. */
export const ScreensCovered = createContext(false);

/** Whether the screen around this view is focused and not covered. Always focused for views outside of screens. */
export function useOnFocusedScreen(): boolean {
  const screen = useContext(NavigationContext);
  const isCovered = useContext(ScreensCovered);
  const watch = useCallback(
    (changed: () => void) => {
      const stop = [screen?.addListener("focus", changed), screen?.addListener("blur", changed)];
      return () => {
        for (const end of stop) end?.();
      };
    },
    [screen],
  );
  const isFocused = () => screen?.isFocused() ?? true;
  return useSyncExternalStore(watch, isFocused, isFocused) && !isCovered;
}
