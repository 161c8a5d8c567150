import { useCallback, useEffect, useRef, useState } from "react";

/**
 * A step that runs once at a time: pressing again meanwhile does nothing. Also tells whether it runs. What went
 * wrong has been said by the step itself.
 */
export function useSingleRun<Arguments extends unknown[]>(
  step: (...given: Arguments) => Promise<unknown>,
): [run: (...given: Arguments) => void, running: boolean] {
  const latest = useRef(step);
  useEffect(() => {
    latest.current = step;
  });
  const busy = useRef(false);
  const [running, setRunning] = useState(false);
  const run = useCallback(async (...given: Arguments) => {
    if (busy.current) return;
    busy.current = true;
    setRunning(true);
    try {
      await latest.current(...given);
    } catch {
      // Said already.
    }
    busy.current = false;
    setRunning(false);
  }, []);
  return [run, running];
}
