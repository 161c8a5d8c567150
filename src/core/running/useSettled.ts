import { useEffect, useState } from "react";

const doublePress = 400;

/**
 * Whether this has been shown for a moment. Until then a press is the second one on the button that led here, and
 * must not count for what has come up below the finger.
 */
export function useSettled(shown?: number): boolean {
  const [settled, setSettled] = useState<{ shown?: number }>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled({ shown }), doublePress);
    return () => clearTimeout(timer);
  }, [shown]);
  return settled !== undefined && settled.shown === shown;
}
