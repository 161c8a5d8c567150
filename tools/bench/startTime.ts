import type { Browser } from "@playwright/test";
import { App } from "../../e2e/support/app.ts";
import type { Service } from "../../service/index.ts";
import { timesOf } from "./pageTime.ts";

type Start = {
  service: Service;
  /** Selector of an element that appears with the first useful screen. */
  landmark: string;
  /** Storage of the phone before the start. */
  storage?: Map<string, string>;
};

/**
 * CPU time of the page from the app's start to its first useful screen, in milliseconds. Other load on the machine
 * doesn't count.
 */
export async function startTime(browser: Browser, { service, landmark, storage }: Start): Promise<number> {
  const page = await browser.newPage({ baseURL: service.url });
  const app = new App(page, service, "en");
  if (storage) await app.store(storage);
  await page.addInitScript(watchFor, landmark);
  const [time = Number.NaN] = await timesOf("screen shown", page, async () => {
    await app.open();
    await page.evaluate(() => window.screenShown);
  });
  await page.context().close();
  return time;
}

declare global {
  interface Window {
    screenShown: Promise<void>;
  }
}

/**
 * Runs in the browser: records when the landmark is visible and no loading spinner is left. Progress rings that show a
 * value don't count as spinners.
 */
function watchFor(landmark: string) {
  window.screenShown = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (
        !document.querySelector(landmark) ||
        document.querySelector("[role=progressbar]:not([aria-valuenow])")
      )
        return;
      observer.disconnect();
      requestAnimationFrame(() =>
        setTimeout(() => {
          performance.mark("screen shown");
          resolve();
        }),
      );
    });
    observer.observe(document, { childList: true, subtree: true });
  });
}
