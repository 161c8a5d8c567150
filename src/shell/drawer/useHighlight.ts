import { useEffect, useState } from "react";
import { emitter } from "../../core/events";
import { Strings } from "../../core/texts";

/**
 * The place of the entry that the user is at; none in a conversation, which has a row of its own. Screens without
 * an entry leave it at the one that led there.
 */
export function useHighlight(route: string | undefined): number | null {
  const [place, setPlace] = useState<number | null>(0);
  useEffect(() => emitter.on("setSideMenuItemIndex", setPlace), []);
  // Moved while the menu is being drawn for the new route, not in a second drawing after it.
  const [shown, setShown] = useState<string>();
  if (route !== shown) {
    setShown(route);
    const own = Strings.SIDE_MENU_ELEMENTS.findIndex((entry) => entry.route === route);
    if (own >= 0 || route === "Message") setPlace(own);
  }
  return place;
}
