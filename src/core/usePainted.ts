import { startTransition, useEffect, useState } from "react";

// An idle phone shows a frame long before; a timer also runs where no frames are drawn, as in the background.
const milliseconds = 50;

/** Whether the first drawing can be seen: work on the rest before that would keep it from the screen. */
export function usePainted(): boolean {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setPainted(true)), milliseconds);
    return () => clearTimeout(timer);
  }, []);
  return isPainted;
}
