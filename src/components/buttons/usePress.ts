import { createContext, useCallback, useContext, useLayoutEffect, useRef } from "react";
import type { GestureResponderEvent } from "react-native";

// Brisk fingers are slower, double presses are quicker.
const millisecondsOfDoublePress = 300;
/** How far apart the two fall, in points. */
const reachOfFinger = 24;

interface Press {
  at: number;
  place?: { x: number; y: number };
}
let last: Press = { at: Number.NEGATIVE_INFINITY };

/** Where a finger has pressed. Keys, switches and screen readers press without a place, browsers' keys without details. */
export function pressedAt({ nativeEvent }: Partial<GestureResponderEvent>) {
  const { pageX: x = 0, pageY: y = 0 } = nativeEvent ?? {};
  return x || y ? { x, y } : undefined;
}

function isDouble(one: Press, two: Press) {
  if (two.at - one.at >= millisecondsOfDoublePress) return false;
  if (!one.place || !two.place) return one.place === two.place;
  return Math.hypot(two.place.x - one.place.x, two.place.y - one.place.y) < reachOfFinger;
}

/** For pages that follow each other above the same controls: these count as new with each value. */
export const ShownPage = createContext<unknown>(undefined);

/**
 * Passes a press on, by finger, key or screen reader, unless it is the second of a double press and falls on what has
 * come up since the first: a dialog's button, the next page, the row that has moved up. What stands in its place all
 * the time tells by `shown` that it is another one now.
 */
export function usePress(
  onPress: ((event: GestureResponderEvent) => void) | null | undefined,
  shown?: unknown,
) {
  const page = useContext(ShownPage);
  const appearedAt = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another page or row appears with these
  useLayoutEffect(() => {
    appearedAt.current = performance.now();
  }, [page, shown]);
  const press = useCallback(
    (event: GestureResponderEvent) => {
      const before = last;
      last = { at: performance.now(), place: pressedAt(event) };
      if (!isDouble(before, last) || appearedAt.current < before.at) onPress?.(event);
    },
    [onPress],
  );
  return onPress ? press : undefined;
}
