import type { TypingPlace } from "../../platform/views/typing";

interface Room {
  top: number;
  bottom: number;
}

/** Where the floating window may be: on the screen, but not over the focused text field. Picks the larger side. */
export function roomFor({ top, bottom }: Room, typing: TypingPlace | undefined): Room {
  if (!typing) return { top, bottom };
  const above = { top, bottom: Math.max(top, Math.min(bottom, typing.top)) };
  const floor = Math.min(bottom, typing.floor);
  const below = { top: Math.min(floor, Math.max(top, typing.bottom)), bottom: floor };
  return below.bottom - below.top > above.bottom - above.top ? below : above;
}
