/*
 * Measures how long each letter typed into the mentor search blocks the page when there are 500
 * additional mentors. The mentors are copies of one offer with long biographies, added before
 * signing in.
 */
import type { Locator } from "@playwright/test";
import { expect, test } from "../../e2e/support/test.ts";
import { figure, median } from "./figure.ts";
import { slowDown } from "./slowDown.ts";

/** Simulates a keystroke and returns how long it blocks the page. */
const type = (field: Locator, text: string) =>
  field.evaluate(async (input: HTMLInputElement, value) => {
    const start = performance.now();
    // React overrides `value` on the element to track it, and would ignore the event if the text
    // were assigned directly. The prototype's setter goes round that.
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(input, value);
    input.dispatchEvent(new Event("input", { bubbles: true }));
    // The timeout can only run once the work caused by the event has released the main thread.
    await new Promise((answered) => setTimeout(answered));
    return performance.now() - start;
  }, text);

test("searching among 500 mentors", async ({ app, service }) => {
  const [offer] = service.records.mentorOffers.where({ display_name: "Karl Frost" });
  if (!offer) throw new Error("There is no mentor to multiply");
  const words = "I studied engineering in Cardiff, moved to Bangor and now build bridges with a small team. ";
  for (let count = 0; count < 500; count++) {
    const { id, ...rest } = offer;
    // Every seventh mentor gets "art", so that is in 72 of the copies, "music" in 428 and
    // "bridges" in all 500.
    const user_biography = `${words.repeat(8)} Ask me about number ${count}, ${count % 7 ? "music" : "art"}.`;
    service.records.mentorOffers.add({ ...rest, display_name: `Mentor ${count}`, user_biography });
  }
  await app.signIn("leo");
  await app.press("Find my mentor now!");
  await expect(app.page.getByRole("heading", { name: "Liz East" })).toBeVisible();
  await app.page.waitForTimeout(2_000);
  await slowDown(app.page);

  const times: number[] = [];
  for (const word of ["music", "bridges", "art", "number 41"]) {
    const field = app.page.getByRole("textbox");
    for (let end = 1; end <= word.length; end++) {
      // Types one letter more each time: "a", "ar", "art". Emptying the field afterwards isn't
      // recorded.
      times.push(await type(field, word.slice(0, end)));
      await app.page.waitForTimeout(200);
    }
    await type(field, "");
    await app.page.waitForTimeout(500);
  }
  figure({
    name: "A letter typed into the search for a mentor",
    value: median(times),
    unit: "ms",
    atMost: 50,
  });
  figure({ name: "The slowest of them", value: Math.max(...times), unit: "ms" });
});
