import type { Page } from "@playwright/test";
import { figure } from "./figure.ts";
import { scrollThrough } from "./inThePage.ts";
import { slowDown } from "./slowDown.ts";

interface Scrolling {
  pixelsPerSecond?: number;
  /** How many frames in a hundred may be slow; without it their share is only told. */
  mostSlow?: number;
}

/** Scrolls the open list to its end, as on an old phone, and tells how that looked. */
export async function figuresOfScrolling(
  page: Page,
  list: string,
  { pixelsPerSecond = 1_500, mostSlow }: Scrolling,
): Promise<void> {
  await slowDown(page);
  const { frames, blank, jumps } = await page.evaluate(scrollThrough, pixelsPerSecond);
  const slow = frames.filter((milliseconds) => milliseconds >= 42).length / frames.length;
  figure({ name: `Frames of 42 ms and longer, ${list}`, value: 100 * slow, unit: "%", atMost: mostSlow });
  figure({ name: `Blank frames, ${list}`, value: blank, unit: "", atMost: 0 });
  figure({ name: `Jumps, ${list}`, value: jumps, unit: "", atMost: 0 });
}
