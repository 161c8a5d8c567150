import { type ReactNode, useEffect, useState } from "react";

/** What lies below the first screenful is drawn after it, so that old phones show the start at once. */
export function Later({ children }: { children: ReactNode }) {
  const [isTime, setTime] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setTime(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isTime && children;
}
