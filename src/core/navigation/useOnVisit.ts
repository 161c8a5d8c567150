import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useToday } from "../useToday";

/** Acts at each visit to a screen, and when the phone brings it back on another day. */
export function useOnVisit(act: () => unknown) {
  const day = useToday();
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: another day is a reason to act
    useCallback(() => {
      act();
    }, [act, day]),
  );
}
