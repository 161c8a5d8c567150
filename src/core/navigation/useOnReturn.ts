import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";

/** For screens that stay mounted, as all in the drawer do: acts at each visit after the first. */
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
