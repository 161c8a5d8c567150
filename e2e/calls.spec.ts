import type { App } from "./app.ts";
import { expect, test } from "./test.ts";

/** Calls have their hours. */
const atNoon = ({ page }: App) => page.clock.setFixedTime(new Date().setHours(12, 0, 0, 0));

async function openChat(app: App, name: RegExp) {
  await atNoon(app);
  await app.press("menu");
  await app.press(name);
}

async function call(app: App) {
  await app.press("Video call");
  await app.press("Ok, got it!");
}

test("two people call each other from the chat", async ({ app: mia, secondWindow }) => {
  await mia.signIn("mia");
  const max = await secondWindow("max");
  await openChat(mia, /^Max/);
  await openChat(max, /^Mia/);
  await call(mia);
  await expect(
    mia.page.getByRole("heading", { name: mia.texts.CODE_OF_CONDUCT.WAITING_FOR_PARTICIPANT }),
  ).toBeVisible();
  await call(max);
  await expect(mia.page.locator("video")).toHaveCount(2);
  await expect(max.page.locator("video")).toHaveCount(2);
});
