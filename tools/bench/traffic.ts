/*
 * Installs counters on a page and returns a function that runs a step and reports how much they
 * grew. It has to be called before the app opens, because the storage counter comes in through an
 * init script.
 */
import type { Page } from "@playwright/test";

declare global {
  interface Window {
    written: number;
  }
}

/** Counts kilobytes received (without pictures) and kilobytes written to storage. */
export async function watchTraffic(page: Page) {
  let received = 0;
  page.on("requestfinished", async (request) => {
    if (request.url().includes("/api/")) received += (await request.sizes()).responseBodySize;
  });
  page.on("websocket", (socket) =>
    socket.on("framereceived", ({ payload }) => {
      received += payload.length;
    }),
  );
  await page.addInitScript(() => {
    // Starts anew with every page load, so a measured step must not load the page again.
    window.written = 0;
    const { setItem } = Storage.prototype;
    // Not an arrow function, as "this" must be the storage that the call was made on.
    Storage.prototype.setItem = function (...[key, value]) {
      window.written += key.length + value.length;
      setItem.call(this, key, value);
    };
  });
  return async (step: () => Promise<unknown>) => {
    const before = [received, await page.evaluate(() => window.written)] as const;
    await step();
    // Includes what arrives or is stored shortly after the step.
    await page.waitForTimeout(4_000);
    const written = await page.evaluate(() => window.written);
    return { received: (received - before[0]) / 1_000, written: (written - before[1]) / 1_000 };
  };
}
