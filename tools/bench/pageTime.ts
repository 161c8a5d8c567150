import type { Page } from "@playwright/test";

/**
 * Timestamps of the performance marks with this name that the page sets during `work`: CPU time of its main thread in
 * milliseconds, so that other load on the machine doesn't count.
 */
export async function timesOf(mark: string, page: Page, work: () => Promise<unknown>): Promise<number[]> {
  const browser = page.context().browser();
  await browser?.startTracing(page, { categories: ["blink.user_timing"] });
  await work();
  const { traceEvents } = JSON.parse(String(await browser?.stopTracing())) as {
    traceEvents: { name: string; tts: number }[];
  };
  const times = traceEvents.filter(({ name }) => name === mark).map(({ tts }) => tts / 1_000);
  return times.sort((one, other) => one - other);
}
