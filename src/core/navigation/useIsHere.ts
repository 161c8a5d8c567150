import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";

/**
 * Whether this view is mounted and its screen focused. Check it before navigating after a slow request: the user may
 * have moved on.
 */
export function useIsHere(): () => boolean {
  const { isFocused } = useNavigation();
  const stands = useRef(false);
  useEffect(() => {
    stands.current = true;
    return () => {
      stands.current = false;
    };
  }, []);
  return useCallback(() => stands.current && isFocused(), [isFocused]);
}
