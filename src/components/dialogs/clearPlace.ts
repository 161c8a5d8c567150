import { space } from "../spacing";

/** In points, relative to the window. */
export interface Area {
  left: number;
  top: number;
  bottom: number;
}

interface Screen {
  width: number;
  /** Default position of a toast's lower edge. */
  lowest: number;
}

/** The lowest position where a toast of this height covers none of the `kept` areas. */
export function clearPlace(height: number, { width, lowest }: Screen, kept: readonly Area[]) {
  let place = { bottom: lowest, right: width - space.m };
  for (const { left, top, bottom } of [...kept].sort((one, other) => other.bottom - one.bottom)) {
    const isFree = top >= place.bottom + space.s || bottom <= place.bottom - height - space.s;
    if (isFree) continue;
    // A button in the corner: make the toast narrower instead of moving it up.
    if (left > width / 2) place = { ...place, right: Math.min(place.right, left - space.s) };
    else place = { bottom: top - space.s, right: width - space.m };
  }
  const isOnScreen = place.bottom - height > lowest / 3;
  return isOnScreen ? place : { bottom: lowest, right: width - space.m };
}
