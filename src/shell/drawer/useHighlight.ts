import { useEffect, useState } from "react";
import { emitter } from "../../core/events";
import { Strings } from "../../core/texts";

/**
 * Index of the menu entry to highlight; null in a conversation, which has its own row. Screens without an entry keep
 * the previous highlight.
 */
export function useHighlight(route: string | undefined): number | null {
  const [place, setPlace] = useState<number | null>(0);
  useEffect(() => emitter.on("setSideMenuItemIndex", setPlace), []);
  // State set during render, not in an effect: avoids a second render for each route change.
  const [shown, setShown] = useState<string>();
  if (route !== shown) {
    setShown(route);
    const own = Strings.SIDE_MENU_ELEMENTS.findIndex((entry) => entry.route === route);
    if (own >= 0 || route === "Message") setPlace(own);
  }
  return place;
}
