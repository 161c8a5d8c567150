import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useToday } from "../useToday";

/** Runs at each focus of the screen, and when the app returns to the foreground on another day. */
export function useOnVisit(act: () => unknown) {
  const day = useToday();
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: run again on another day
    useCallback(() => {
      act();
    }, [act, day]),
  );
}
