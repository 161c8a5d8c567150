import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";

/** Whether the user looks at the screen that holds this view. What lies outside of all screens always counts. */
export function useOnFocusedScreen(): boolean {
  const screen = useContext(NavigationContext);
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
  return useSyncExternalStore(watch, isFocused, isFocused);
}
