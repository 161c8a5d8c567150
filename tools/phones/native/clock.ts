// Timers, frames and the time of day.
import { host, later } from "./host.ts";
import type { Fake } from "./modules.ts";

/**
 * Kept before `clock` replaces `Date.now`; calling the replacement from here would add the shift
 * twice, or recurse without end.
 */
const realNow = Date.now;
const started = realNow();
/**
 * Milliseconds since this module was loaded. `setClock` doesn't move it, so durations stay right
 * when the time of day jumps.
 */
const now = () => realNow() - started;

let shift = 0;
/** The clock runs on from there. */
export function setClock(time: number): void {
  shift = time - realNow();
}

/**
 * A missing, negative or NaN delay becomes 0, and a huge one is cut to 2 ** 30 ms.
 */
const timer =
  (repeats: boolean) =>
  (work: (...given: unknown[]) => void, ms = 0, ...given: unknown[]) =>
    host.startTimer(() => work(...given), Math.min(Math.max(ms || 0, 0), 2 ** 30), repeats);

export const clock: Fake = () => {
  Date.now = () => realNow() + shift;
  return {
    globals: {
      Date: new Proxy(Date, {
        // `new Date()` takes the shifted time, while a date with arguments is built from them
        // unchanged. Passing `kind` on keeps subclasses of Date working.
        construct: (real, given, kind) => Reflect.construct(real, given.length ? given : [real.now()], kind),
      }),
      setTimeout: timer(false),
      setInterval: timer(true),
      clearTimeout: host.stopTimer,
      clearInterval: host.stopTimer,
      requestAnimationFrame: (work: (time: number) => void) => host.startTimer(() => work(now()), 16, false),
      cancelAnimationFrame: host.stopTimer,
      nativePerformanceNow: now,
    },
    modules: {
      NativePerformanceCxx: { now, timeOrigin: () => started, getSupportedPerformanceEntryTypes: () => [] },
      NativeMicrotasksCxx: { queueMicrotask: (work: () => void) => host.queueMicrotask(work) },
      NativeIdleCallbacksCxx: {
        requestIdleCallback: (work: (deadline: object) => void) =>
          later(() => work({ timeRemaining: () => 50 })),
        cancelIdleCallback: host.stopTimer,
      },
    },
  };
};
