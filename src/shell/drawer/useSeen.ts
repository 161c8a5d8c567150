import { useEffect, useState } from "react";

// The drawer takes 300 to slide, and tells nobody when it is through.
const milliseconds = 400;

/** Whether any of the menu can be seen: once it is closed, it still slides away. */
export function useSeen(isOpen: boolean): boolean {
  const [wasOpen, setWasOpen] = useState(isOpen);
  useEffect(() => {
    const timer = setTimeout(() => setWasOpen(isOpen), milliseconds);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isOpen || wasOpen;
}
