import { useCallback, useEffect, useRef, useState } from "react";
import { reportProblem } from "../crashReports";
import { Abandoned, isFailure } from "../http";

/**
 * Prevents double submits: until the promise settles, further calls do nothing. Also returns whether it is running.
 * `step` has to show its own errors.
 */
export function useSingleRun<Arguments extends unknown[]>(
  step: ((...given: Arguments) => unknown) | undefined | null,
): [run: (...given: Arguments) => void, running: boolean] {
  const latest = useRef(step);
  useEffect(() => {
    latest.current = step;
  });
  const busy = useRef(false);
  const [running, setRunning] = useState(false);
  const run = useCallback((...given: Arguments) => {
    if (busy.current) return;
    const outcome = latest.current?.(...given);
    if (!(outcome instanceof Promise)) return;
    busy.current = true;
    setRunning(true);
    outcome.catch(reportFault).then(() => {
      busy.current = false;
      setRunning(false);
    });
  }, []);
  return [run, running];
}

function reportFault(reason: unknown) {
  if (!isFailure(reason) && !(reason instanceof Abandoned)) reportProblem(reason);
}
