/*
 * Measures conversations in the browser: opening, receiving a live message, scrolling back and
 * sending to another phone. Long histories come either from the phone's storage, filled by
 * phoneWithMessages, or from records added to the service before signing in. Times are taken
 * inside the pages, so that the test's own communication with the browser isn't part of them.
 */
import type { App } from "../../e2e/support/app.ts";
import { expect, test } from "../../e2e/support/test.ts";
import type { Service } from "../../service/index.ts";
import { figure, medians } from "./figure.ts";
import { drawnMessages } from "./inThePage.ts";
import { phoneWithMessages } from "./savedConversation.ts";
import { figuresOfScrolling } from "./scrolling.ts";
import { slowDown } from "./slowDown.ts";

const conversation = /^Max/;

/** Milliseconds from pressing a conversation to its first messages, with the CPU slowed down to an old phone's. */
async function openingTime(app: App, storage: Map<string, string>): Promise<number> {
  const { page } = app;
  await app.store(storage);
  await app.open();
  await app.press("menu");
  const entry = page.getByRole("button", { name: conversation });
  await expect(entry).toBeInViewport();
  await page.waitForTimeout(1_000);
  // Slowed down only now, so that loading the app and opening the menu run at full speed and are
  // over before the measurement.
  await slowDown(page);
  return entry.evaluate((button: HTMLElement) => {
    const start = performance.now();
    button.click();
    return new Promise<number>((resolve) => {
      const observer = new MutationObserver(() => {
        // This phrase is in the body of each message that phoneWithMessages saves.
        if (!document.body.textContent?.includes("meet on Thursday")) return;
        observer.disconnect();
        // The frame callback runs before the browser paints and the timeout after it, so layout
        // and painting are included.
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
      });
      observer.observe(document, { childList: true, subtree: true });
    });
  });
}

test("opening a long conversation", async ({ secondWindow, service }) => {
  const [long, short] = [await phoneWithMessages(service, 5_000), await phoneWithMessages(service, 50)];
  const timeOf = (storage: Map<string, string>) => async () => {
    const app = await secondWindow();
    const time = await openingTime(app, storage);
    await app.page.close();
    return time;
  };
  const { many, few } = await medians(7, { many: timeOf(long), few: timeOf(short) });
  figure({ name: "Opening a chat with 5,000 messages", value: many, unit: "ms" });
  // The ratio shows whether the time grows with the history, whatever the speed of the machine:
  // 520 ms against 400 ms gives 1.3, just within the limit.
  figure({ name: "Opening it with 5,000 messages against 50", value: many / few, unit: "×", atMost: 1.3 });
});

test("a live message in a long conversation", async ({ app, service }) => {
  // Otherwise a reload would replace the saved messages with the newest page.
  service.loseEvents("get_messages");
  await app.store(await phoneWithMessages(service, 5_000));
  await app.open();
  await app.press("menu");
  await app.press(conversation);
  await app.page.waitForTimeout(2_000);

  // A handle keeps the map in the page. Copying it to the test would lose the identity of the
  // objects, which is what the comparison below relies on.
  const before = await app.page.evaluateHandle(drawnMessages);
  service.as("max").write("Mia and Max", "This has just been written");
  await expect(app.page.getByText("This has just been written", { exact: true })).toBeInViewport();
  // Counts messages that were drawn before and now have a different object. The new message isn't
  // in `held`, so it doesn't count itself.
  const redrawn = await app.page.evaluate(
    ([held, now]) =>
      [...now].filter(([message, drawing]) => held.has(message) && held.get(message) !== drawing),
    [before, await app.page.evaluateHandle(drawnMessages)] as const,
  );
  figure({ name: "Other messages drawn again with a new one", value: redrawn.length, unit: "", atMost: 1 });
});

/** Repeats the demo's messages of all kinds until there are `count`. */
function lengthen(service: Service, count: number) {
  const { messages } = service.records;
  const { id: channel_id } = service.as("mia").channel("Mia and Max");
  const kinds = messages.where({ channel_id });
  // Messages are a minute apart and end just before now: with a count of 2,000 the first is 2,000
  // minutes old and the last one minute.
  const start = Date.now() - count * 60_000;
  for (let index = 0; index < count; index++) {
    // The id is left out so that a copy doesn't share it with its original.
    const { id, ...kind } = kinds[index % kinds.length] as (typeof kinds)[number];
    messages.add({ ...kind, inserted_at: new Date(start + index * 60_000).toISOString() });
  }
}

test("scrolling back through a long conversation", async ({ app, service }) => {
  test.setTimeout(240_000);
  lengthen(service, 2_000);
  await app.signIn("mia");
  await app.press("menu");
  await app.press(conversation);
  await app.page.waitForTimeout(2_000);
  await figuresOfScrolling(app.page, "a long chat", { mostSlow: 10 });
  // Makes sure that the scrolling got as far as this text, since a list that stopped early would
  // give meaningless figures.
  await expect(app.page.getByText("Meet your mentor")).toBeInViewport();
});

test("a message on its way to another phone", async ({ app: mia, secondWindow }) => {
  await mia.signIn("mia");
  const max = await secondWindow("max");
  for (const [app, name] of [
    [mia, conversation],
    [max, /^Mia/],
  ] as const) {
    await app.press("menu");
    await app.press(name);
    await expect(app.page.getByRole("textbox")).toBeInViewport();
    await app.page.waitForTimeout(1_500);
  }
  let round = 0;
  const { there } = await medians(9, {
    async there() {
      // The number makes each text unique. Otherwise the observer would find the text of an
      // earlier round and report an arrival too soon.
      const text = `Number ${++round} is on its way`;
      // Not awaited until the message is sent, because the observer has to be waiting in Max's
      // window by then.
      const arrival = max.page.evaluate(
        (words) =>
          new Promise<number>((resolve) => {
            const observer = new MutationObserver(() => {
              // Each page counts `performance.now()` from its own start, so the origin is added to
              // make the two comparable. If Mia's page started at 1,000 and reads 500, and Max's
              // started at 1,200 and reads 340, the message took 1,540 - 1,500 = 40 ms.
              if (document.body.textContent?.includes(words))
                resolve(performance.timeOrigin + performance.now());
            });
            observer.observe(document, { childList: true, subtree: true, characterData: true });
          }),
        text,
      );
      await mia.page.getByRole("textbox").fill(text);
      const departure = await mia.page
        .getByRole("button", { name: "Send message" })
        .evaluate((send: HTMLElement) => {
          // Read before the click, so that the sender's own work counts too.
          const now = performance.timeOrigin + performance.now();
          send.click();
          return now;
        });
      return (await arrival) - departure;
    },
  });
  figure({
    name: "From Send to the other phone",
    value: there,
    unit: "ms",
    atMost: 50,
  });
});
