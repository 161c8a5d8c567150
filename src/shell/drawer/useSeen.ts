import { useEffect, useState } from "react";

// The drawer's animation takes 300 ms and has no callback for its end.
const milliseconds = 400;

/** Whether any of the menu is visible. Stays true during the closing animation. */
export function useSeen(isOpen: boolean): boolean {
  const [wasOpen, setWasOpen] = useState(isOpen);
  useEffect(() => {
    const timer = setTimeout(() => setWasOpen(isOpen), milliseconds);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isOpen || wasOpen;
}
