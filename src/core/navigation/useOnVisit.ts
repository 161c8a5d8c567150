import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { watchAppState } from "../../platform/appState";

/** Acts at each visit to a screen, and when the phone, which keeps apps for days, brings it back on another day. */
export function useOnVisit(act: () => unknown) {
  useFocusEffect(
    useCallback(() => {
      act();
      let day = new Date().toDateString();
      return watchAppState((inForeground) => {
        const today = new Date().toDateString();
        if (!inForeground || today === day) return;
        day = today;
        act();
      });
    }, [act]),
  );
}
