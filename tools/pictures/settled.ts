import type { Page, Request } from "@playwright/test";

const spinner = "[role=progressbar]:not([aria-valuenow])";

/** Starts watching a page. The returned function waits until nothing is loading any more, for at most 8 seconds. */
export function watchLoading(page: Page): () => Promise<void> {
  const running = new Set<Request>();
  page.on("request", (request) => running.add(request));
  page.on("requestfinished", (request) => running.delete(request));
  page.on("requestfailed", (request) => running.delete(request));

  const isQuiet = async () => {
    // A script that has just loaded may still be running. With a timeout, since the browser never reports idle after a
    // long press.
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
