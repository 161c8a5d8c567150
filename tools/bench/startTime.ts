import type { Browser } from "@playwright/test";
import { App } from "../../e2e/support/app.ts";
import type { Service } from "../../service/index.ts";

type Start = {
  service: Service;
  /** Is there when the first useful screen is. */
  landmark: string;
  /** What the phone holds before the start. */
  storage?: Map<string, string>;
};

/**
 * How long the page itself works from the start of the app to its first useful screen, in milliseconds. What else the
 * machine does meanwhile doesn't count.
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
 * Runs in the browser: notes when the landmark has been drawn and nothing loads any more. Rings that tell how far
 * somebody has come stay.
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
