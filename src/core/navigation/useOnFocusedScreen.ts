import { NavigationContext } from "@react-navigation/native";
import { createContext, useCallback, useContext, useSyncExternalStore } from "react";

/** Something lies over all screens: a call in its full size. What comes up on them by itself waits. */
export const ScreensCovered = createContext(false);

/** Whether the user looks at the screen that holds this view. What lies outside of all screens always counts. */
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
