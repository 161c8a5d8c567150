import type { Page, Request } from "@playwright/test";

const spinner = "[role=progressbar]:not([aria-valuenow])";

/** Starts watching a page; the function it gives waits until nothing loads any more, at most 8 seconds. */
export function watchLoading(page: Page): () => Promise<void> {
  const running = new Set<Request>();
  page.on("request", (request) => running.add(request));
  page.on("requestfinished", (request) => running.delete(request));
  page.on("requestfailed", (request) => running.delete(request));

  const isQuiet = async () => {
    // A script that has just arrived may still be at work. After a long press the browser never calls itself idle.
    await page
      .evaluate(() => new Promise((done) => requestIdleCallback(done, { timeout: 500 })))
      .catch(() => undefined);
    return running.size === 0 && (await page.locator(spinner).count()) === 0;
  };

  return async () => {
    const end = Date.now() + 8_000;
    for (let quiet = 0; quiet < 4 && Date.now() < end; quiet = (await isQuiet()) ? quiet + 1 : 0) {
      await page.waitForTimeout(80);
    }
  };
}
