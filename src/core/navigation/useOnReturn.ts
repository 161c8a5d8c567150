import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";

/** Runs at each focus after the first. For screens that stay mounted, such as those of the drawer. */
export function useOnReturn(act: () => unknown) {
  const latest = useRef(act);
  useEffect(() => {
    latest.current = act;
  });
  const wasHere = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasHere.current) latest.current();
      wasHere.current = true;
    }, []),
  );
}
