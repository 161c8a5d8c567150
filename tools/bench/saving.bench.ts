import { expect, test } from "../../e2e/support/test.ts";
import { figure, median } from "./figure.ts";
import { phoneWithMessages } from "./savedConversation.ts";

declare global {
  interface Window {
    /** Duration of each save in milliseconds, during which the browser was blocked. */
    savings: number[];
  }
}

test("saving after a live message", async ({ app, service }) => {
  const { page } = app;
  await page.addInitScript(timeSavings);
  // Otherwise a reload would replace the saved messages with the newest page.
  service.loseEvents("get_messages");
  await app.store(await phoneWithMessages(service, 5_000));
  await app.open();
  await app.press("menu");
  await app.press("Max Moor");

  const times: number[] = [];
  for (let round = 1; round <= 15; round++) {
    await page.waitForTimeout(1_000);
    await page.evaluate(() => window.savings.splice(0));
    service.as("max").write("Mia and Max", `Live ${round}`);
    await page.waitForTimeout(1_000);
    const savings = await page.evaluate(() => window.savings);
    expect(savings).not.toEqual([]);
    times.push(savings.reduce((sum, time) => sum + time, 0));
  }
  figure({ name: "Saving after a live message", value: median(times), unit: "ms", atMost: 5 });

  await page.close();
  const kept = JSON.stringify(await page.context().storageState());
  expect(kept, "what is on the device when the app is closed").toContain("Live 15");
});

/** Runs in the browser. Measures each save from its timer to the end of the microtasks that it queued. */
function timeSavings() {
  window.savings = [];
  let entries = 0;
  const { setItem } = Storage.prototype;
  Storage.prototype.setItem = function (...entry) {
    entries += 1;
    setItem.apply(this, entry);
  };

  const wait = window.setTimeout;
  const timed = (task: () => void, delay?: number) =>
    wait(() => {
      const [start, before] = [performance.now(), entries];
      const next = new MessageChannel();
      next.port1.onmessage = () => {
        if (entries > before) window.savings.push(performance.now() - start);
      };
      next.port2.postMessage(null);
      task();
    }, delay);
  window.setTimeout = timed as typeof window.setTimeout;
}
