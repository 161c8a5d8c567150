import { createContext, useCallback, useContext, useLayoutEffect, useRef } from "react";
import type { GestureResponderEvent } from "react-native";

// Longer than between the presses of a double press, shorter than between two intended ones.
const millisecondsOfDoublePress = 300;
/** Maximum distance between the presses of a double press, in points. */
const reachOfFinger = 24;

interface Press {
  /** When it was handled. */
  at: number;
  /** When the finger was there, by the clock of the events: a slow phone may be busy with the press before. */
  felt?: number;
  place?: { x: number; y: number };
}
let last: Press = { at: Number.NEGATIVE_INFINITY };

/** Position of a touch. Undefined for keyboards, switches and screen readers. */
export function pressedAt({ nativeEvent }: Partial<GestureResponderEvent>) {
  const { pageX: x = 0, pageY: y = 0 } = nativeEvent ?? {};
  return x || y ? { x, y } : undefined;
}

function feltAt({ nativeEvent }: Partial<GestureResponderEvent>): number | undefined {
  // Browsers spell it differently.
  return nativeEvent?.timestamp ?? (nativeEvent as Partial<Event> | undefined)?.timeStamp;
}

function isDouble(one: Press, two: Press) {
  const between = one.felt && two.felt ? two.felt - one.felt : two.at - one.at;
  if (between >= millisecondsOfDoublePress) return false;
  if (!one.place || !two.place) return one.place === two.place;
  return Math.hypot(two.place.x - one.place.x, two.place.y - one.place.y) < reachOfFinger;
}

/** Provides a value that changes with the page, for pages that share the same buttons. See `usePress`. */
export const ShownPage = createContext<unknown>(undefined);

/**
 * Ignores the second press of a double press if it hits something that appeared after the first: a dialog's button, the
 * next page, or a row that moved up. Pass `shown` if the button stays mounted while its content changes.
 */
export function usePress(
  onPress: ((event: GestureResponderEvent) => void) | null | undefined,
  shown?: unknown,
) {
  const page = useContext(ShownPage);
  const appearedAt = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of either counts as new content
  useLayoutEffect(() => {
    appearedAt.current = performance.now();
  }, [page, shown]);
  const press = useCallback(
    (event: GestureResponderEvent) => {
      const before = last;
      last = { at: performance.now(), felt: feltAt(event), place: pressedAt(event) };
      if (!isDouble(before, last) || appearedAt.current < before.at) onPress?.(event);
    },
    [onPress],
  );
  return onPress ? press : undefined;
}
