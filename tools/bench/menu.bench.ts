/*
 * Measures how smoothly the menu and its screens open, and whether a message for another
 * conversation redraws the home screen. Smoothness is judged by the longest gap between animation
 * frames, since a blocked main thread delays the next frame.
 */
import type { Locator } from "@playwright/test";
import type { App } from "../../e2e/support/app.ts";
import { countRedraws } from "../../e2e/support/redraws.ts";
import { expect, test } from "../../e2e/support/test.ts";
import { figure, medians } from "./figure.ts";
import { slowDown } from "./slowDown.ts";

const conversation = /^Max/;
/**
 * Playwright matches part of a name by default, so plain strings are compared exactly. Regular
 * expressions decide for themselves.
 */
const entry = ({ page }: App, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" });

/** Presses a control and returns the longest frame until all animations have finished. */
async function longestFrame(control: Locator): Promise<number> {
  await expect(control).toBeInViewport();
  // Lets an earlier animation end, such as that of the menu which `goTo` has just opened.
  await control.page().waitForTimeout(500);
  return control.evaluate(async (button: HTMLElement) => {
    const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
    let [before, longest] = [await nextFrame(), 0];
    const end = before + 1_500;
    // Clicked right after a frame, so the first gap includes the work of the click. Frames at 0,
    // 16, 90 and 106 ms give 74.
    button.click();
    while (before < end) {
      const now = await nextFrame();
      longest = Math.max(longest, now - before);
      before = now;
    }
    return longest;
  });
}

test("moving about with the menu", async ({ app }) => {
  await app.signIn("mia");
  // First visit to each screen, so that creating it isn't part of the measurement.
  for (const name of ["My badges", conversation, "Home"]) {
    await app.press("menu");
    await entry(app, name).click();
  }
  await slowDown(app.page);

  const goTo = (name: string | RegExp) => async () => {
    await app.press("menu");
    return longestFrame(entry(app, name));
  };
  // The order matters: each round starts the badges from home and returns home from the badges, so
  // both are real changes of screen. The next round then opens the menu over the chat.
  const { menu, badges, home, chat } = await medians(7, {
    async menu() {
      const time = await longestFrame(entry(app, "menu"));
      await entry(app, "Home").click();
      return time;
    },
    badges: goTo("My badges"),
    home: goTo("Home"),
    chat: goTo(conversation),
  });
  figure({ name: "Longest frame while the menu opens", value: menu, unit: "ms", atMost: 100 });
  const change = Math.max(badges, home);
  figure({ name: "Longest frame between two screens of the menu", value: change, unit: "ms", atMost: 100 });
  figure({ name: "Longest frame while a chat opens from the menu", value: chat, unit: "ms", atMost: 100 });
});

test("a message that the screen doesn't show", async ({ app }) => {
  const { page, service } = app;
  const redraws = await countRedraws(page);
  let heard = 0;
  // Has to be registered before signing in, because Playwright reports a socket only when it
  // opens.
  page.on("websocket", (socket) => socket.on("framereceived", () => heard++));
  await app.signIn("mia");
  await expect(entry(app, "menu")).toBeInViewport();
  await page.waitForTimeout(3_000);

  const [drawnBefore, heardBefore] = [await redraws(), heard];
  service.as("max").write("Everybody", "Are you there?");
  // Without a frame received by the page, zero redrawings would prove nothing.
  await expect.poll(() => heard).toBeGreaterThan(heardBefore);
  await page.waitForTimeout(500);
  const value = (await redraws()) - drawnBefore;
  figure({ name: "Redrawings of home for a message elsewhere", value, unit: "", atMost: 0 });
});
