import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";

/** For late answers, which must lead nobody away from elsewhere: whether this view still stands on the open screen. */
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
