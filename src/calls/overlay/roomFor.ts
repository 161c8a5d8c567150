import type { TypingPlace } from "../../platform/views/typing";

interface Room {
  top: number;
  bottom: number;
}

/** Where a small window may be: on the screen, and above or below the field that is typed in, where there is more. */
export function roomFor({ top, bottom }: Room, typing: TypingPlace | undefined): Room {
  if (!typing) return { top, bottom };
  const above = { top, bottom: Math.max(top, Math.min(bottom, typing.top)) };
  const floor = Math.min(bottom, typing.floor);
  const below = { top: Math.min(floor, Math.max(top, typing.bottom)), bottom: floor };
  return below.bottom - below.top > above.bottom - above.top ? below : above;
}
