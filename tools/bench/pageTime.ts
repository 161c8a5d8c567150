import type { Page } from "@playwright/test";

/**
 * When the page set its marks of this name while `work` went on, in milliseconds of its own processor time: what the
 * machine gives to other programs doesn't count.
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
