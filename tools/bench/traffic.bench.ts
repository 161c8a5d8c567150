/*
 * Measures what a mentor's app receives and stores in two moments: when a long chat is opened, and
 * when the app comes back after six seconds in the background. The counters are set up before
 * signing in. Only steps passed to trafficOf are measured; the pauses around them let the traffic
 * of the other steps settle first.
 */
import type { Page } from "@playwright/test";
import { test } from "../../e2e/support/test.ts";
import { figure } from "./figure.ts";
import { watchTraffic } from "./traffic.ts";
import { letTwoYearsPass } from "./twoYears.ts";

async function lookElsewhere(page: Page) {
  const show = (visibilityState: string) =>
    page.evaluate((value) => {
      // Covers the browser's own value on this document. Without configurable, the second call
      // could not redefine the property and would throw.
      Object.defineProperty(document, "visibilityState", { value, configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
    }, visibilityState);
  await show("hidden");
  await page.waitForTimeout(6_000);
  await show("visible");
}

test("what a chat costs after two years of mentoring", async ({ app, service }) => {
  const { page } = app;
  letTwoYearsPass(service);
  const trafficOf = await watchTraffic(page);
  await app.signIn("max");
  // The first opening also loads the members of all conversations: not part of the measurement.
  await app.press("menu");
  await app.press(/^Mia/);
  await page.waitForTimeout(4_000);

  await app.press("menu");
  const opening = await trafficOf(() => app.press("Mentee 77"));
  await page.mouse.move(200, 400);
  for (let pages = 0; pages < 10; pages++) {
    await page.mouse.wheel(0, -3_000);
    await page.waitForTimeout(300);
  }
  // More than makes up for the 10 × 3,000 pixels scrolled up before.
  await page.mouse.wheel(0, 100_000);
  await page.waitForTimeout(1_000);
  const returning = await trafficOf(() => lookElsewhere(page));

  for (const [what, { received, written }, [mostReceived, mostWritten]] of [
    ["opening a chat after two years", opening, [50, 12]],
    ["back in it after 6 s elsewhere", returning, [10, 2]],
  ] as const) {
    figure({ name: `Received, ${what}`, value: received, unit: "kB", atMost: mostReceived });
    figure({ name: `Written, ${what}`, value: written, unit: "kB", atMost: mostWritten });
  }
});
