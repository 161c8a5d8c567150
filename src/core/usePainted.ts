import { startTransition, useEffect, useState } from "react";

// Enough for an idle phone to paint a frame. A timer, since `requestAnimationFrame` doesn't run in the background.
const milliseconds = 50;

/** True after the first paint. Render expensive content only then, so that it doesn't delay the screen. */
export function usePainted(): boolean {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setPainted(true)), milliseconds);
    return () => clearTimeout(timer);
  }, []);
  return isPainted;
}
