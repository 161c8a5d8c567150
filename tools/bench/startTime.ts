import type { Browser } from "@playwright/test";
import { App } from "../../e2e/support/app.ts";
import type { Service } from "../../service/index.ts";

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
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable");
  await page.addInitScript(watchFor, landmark);
  await app.open();
  await page.evaluate(() => window.screenShown);
  const { metrics } = await session.send("Performance.getMetrics");
  await page.context().close();
  const { value = Number.NaN } = metrics.find(({ name }) => name === "ProcessTime") ?? {};
  return value * 1_000;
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
      requestAnimationFrame(() => setTimeout(resolve));
    });
    observer.observe(document, { childList: true, subtree: true });
  });
}
