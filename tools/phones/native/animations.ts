// There is no thread for animations: worklets are packed by the real libraries and then dropped, and native animations
// end almost at once.
import reanimated from "react-native-reanimated/package.json";
import worklets from "react-native-worklets/package.json";
import { host, nothing } from "./host.ts";
import type { Fake } from "./modules.ts";

/**
 * From an animation's id to the timer that will end it, so that `stopAnimation` can find the
 * timer.
 */
const running = new Map<number, number>();
const animated = {
  startAnimatingNode(
    id: number,
    _: number,
    { toValue, iterations }: { toValue: number; iterations: number },
    done: (result: object) => void,
  ) {
    // The end reports the target value as reached, without any steps in between.
    const end = () => done({ finished: true, value: toValue });
    // -1 iterations means an endless loop. Such an animation gets no timer, so its `done` isn't
    // called; the others finish after 50 ms whatever their duration.
    if (iterations !== -1) running.set(id, host.startTimer(end, 50, false));
  },
  // Stopping the timer also means that `done` isn't called by it. An id without a timer falls back
  // to 0.
  stopAnimation: (id: number) => host.stopTimer(running.get(id) ?? 0),
};

/**
 * What a `create…` method returns is a plain holder of the value, and the `synchronizableGet…`
 * methods read it back from such a holder. Other names do nothing.
 */
function workletMethod(name: string) {
  if (name.startsWith("create")) return (value: unknown) => ({ value });
  return name.startsWith("synchronizableGet") ? ({ value }: { value: unknown }) => value : nothing;
}

/**
 * Counts up from 1, so each registered handler has an id of its own.
 */
let handlers = 0;
const reanimatedMethods: Record<string, () => unknown> = {
  getSettledUpdates: () => [],
  registerEventHandler: () => ++handlers,
};

/**
 * Any property that is read yields what `methodOf` returns for its name, so the libraries find
 * each method they look for.
 */
const withMethods = (methodOf: (name: string) => unknown) =>
  new Proxy({}, { get: (_, name) => methodOf(String(name)) });

export const animations: Fake = ({ platform }) => ({
  globals: {
    __workletsModuleProxy: withMethods(workletMethod),
    __reanimatedModuleProxy: withMethods((name) => reanimatedMethods[name] ?? nothing),
    // The libraries warn if these differ from their own versions.
    _WORKLETS_VERSION_CPP: worklets.version,
    _REANIMATED_VERSION_CPP: reanimated.version,
    _setGestureStateSync: nothing,
  },
  modules: {
    [platform === "ios" ? "NativeAnimatedTurboModule" : "NativeAnimatedModule"]: animated,
    WorkletsModule: { installTurboModule: () => true },
    ReanimatedModule: { installTurboModule: () => true },
    RNGestureHandlerModule: { installUIRuntimeBindings: () => true },
  },
});
