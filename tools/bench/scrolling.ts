import type { Page } from "@playwright/test";
import { figure } from "./figure.ts";
import { scrollThrough } from "./inThePage.ts";
import { slowDown } from "./slowDown.ts";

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
  await slowDown(page);
  const browser = page.context().browser();
  await browser?.startTracing(page, { categories: ["blink.user_timing"] });
  const { blank, jumps } = await page.evaluate(scrollThrough, pixelsPerSecond);
  const work = workForFrames(String(await browser?.stopTracing()));
  const slow = work.filter((milliseconds) => milliseconds >= 42).length / work.length;
  figure({ name: `Frames of 42 ms and longer, ${list}`, value: 100 * slow, unit: "%", atMost: mostSlow });
  figure({ name: `Blank frames, ${list}`, value: blank, unit: "", atMost: 0 });
  figure({ name: `Jumps, ${list}`, value: jumps, unit: "", atMost: 0 });
}

/** CPU time of the page for each frame, so that other programs on the machine don't count. */
function workForFrames(trace: string): number[] {
  const { traceEvents } = JSON.parse(trace) as { traceEvents: { name: string; tts: number }[] };
  const times = traceEvents.filter(({ name }) => name === "frame").map(({ tts }) => tts / 1_000);
  times.sort((one, other) => one - other);
  return times.slice(1).map((time, place) => time - (times[place] ?? time));
}
