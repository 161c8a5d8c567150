import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { BackHandler } from "react-native";

/** Handles Android's back button while the screen is focused. Return false for the default behaviour. */
export function useBackPress(handle: () => boolean | undefined) {
  const latest = useRef(handle);
  useEffect(() => {
    latest.current = handle;
  });
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener(
        "hardwareBackPress",
        () => latest.current() !== false,
      );
      return () => subscription.remove();
    }, []),
  );
}
