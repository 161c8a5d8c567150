import type { Page } from "@playwright/test";
import { figure, median } from "./figure.ts";
import { scrollThrough } from "./inThePage.ts";
import { timesOf } from "./pageTime.ts";
import { slowDown } from "./slowDown.ts";

// Other load on the machine comes in bursts of some seconds: the median of several stretches leaves them out.
const stretches = 9;

interface Scrolling {
  pixelsPerSecond?: number;
  /** Limit for slow frames, in percent. */
  mostSlow: number;
}

/** Scrolls the open list to its end on a slowed-down CPU and reports slow frames, blank rows and jumps. */
export async function figuresOfScrolling(
  page: Page,
  list: string,
  { pixelsPerSecond = 1_500, mostSlow }: Scrolling,
): Promise<void> {
  // Phones have no mouse pointer: rows that pass under it cause events and hit tests, a tenth of all work.
  await page.mouse.move(0, 0);
  await slowDown(page);
  let seen = { blank: 0, jumps: 0 };
  const frames = await timesOf("frame", page, async () => {
    seen = await page.evaluate(scrollThrough, pixelsPerSecond);
  });
  const work = frames.slice(1).map((time, place) => time - (frames[place] ?? time));
  const length = Math.ceil(work.length / stretches);
  const slow = Array.from({ length: stretches }, (_, place) => {
    const stretch = work.slice(place * length, (place + 1) * length);
    return stretch.filter((milliseconds) => milliseconds >= 42).length / stretch.length;
  });
  figure({
    name: `Frames of 42 ms and longer, ${list}`,
    value: 100 * median(slow),
    unit: "%",
    atMost: mostSlow,
  });
  figure({ name: `Blank frames, ${list}`, value: seen.blank, unit: "", atMost: 0 });
  figure({ name: `Jumps, ${list}`, value: seen.jumps, unit: "", atMost: 0 });
}
