import { useDrawerStatus } from "@react-navigation/drawer";
import { useEffect, useSyncExternalStore } from "react";

// The drawer tells of its movements to the navigator, not to its content.
let isMoving = false;
const watchers = new Set<() => void>();
const set = (moves: boolean) => () => {
  isMoving = moves;
  for (const tell of watchers) tell();
};

/** For the navigator: from the first touch that draws the menu in until it is gone. */
export const drawerMovements = {
  gestureStart: set(true),
  gestureCancel: set(false),
  transitionStart: set(true),
  transitionEnd: set(false),
};

function watch(tell: () => void) {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

/** How much of the menu can be seen. */
export function useSight(): "none" | "some" | "all" {
  // A drawer that is taken down while it moves never tells of its end.
  useEffect(() => drawerMovements.transitionEnd, []);
  const moves = useSyncExternalStore(
    watch,
    () => isMoving,
    () => isMoving,
  );
  const isOpen = useDrawerStatus() === "open";
  if (moves) return "some";
  return isOpen ? "all" : "none";
}
