import { space } from "../spacing";

/** In the window, in points. */
export interface Area {
  left: number;
  top: number;
  bottom: number;
}

interface Screen {
  width: number;
  /** Where the lower edge of a toast is, if nothing stands there. */
  lowest: number;
}

/** The lowest place where a toast of this height covers nothing that is to be kept clear. */
export function clearPlace(height: number, { width, lowest }: Screen, kept: readonly Area[]) {
  let place = { bottom: lowest, right: width - space.m };
  for (const { left, top, bottom } of [...kept].sort((one, other) => other.bottom - one.bottom)) {
    const isFree = top >= place.bottom + space.s || bottom <= place.bottom - height - space.s;
    if (isFree) continue;
    // Beside a button in the corner there is room enough.
    if (left > width / 2) place = { ...place, right: Math.min(place.right, left - space.s) };
    else place = { bottom: top - space.s, right: width - space.m };
  }
  const isOnScreen = place.bottom - height > lowest / 3;
  return isOnScreen ? place : { bottom: lowest, right: width - space.m };
}
