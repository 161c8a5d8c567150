/*
 * Checks that nothing is cut off or covered on a viewport of 320 by 568 pixels once
 * `setLetters(2)` has been applied before each test. Plain visibility wouldn't prove that, so the
 * tests compare bounding boxes, or ask how much of an element lies inside the viewport. The call
 * and the archived chat are tried in Welsh.
 */
import type { Locator } from "@playwright/test";
import { openRoute } from "./support/everyRoute.ts";
import { expect, test } from "./support/test.ts";

// A small phone with fonts at twice their size.
test.use({ viewport: { width: 320, height: 568 } });
test.beforeEach(({ app }) => app.setLetters(2));

/**
 * `boundingBox()` is null for an element that isn't visible; the zero box lets callers calculate
 * without a null check.
 */
const boxOf = async (part: Locator) => (await part.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };

test("with large letters, fields keep their names and nothing runs off the screen", async ({ app }) => {
  const { page } = app;
  await app.open();
  await app.press("Log In");
  const name = page.getByText("Email or Phone Number");
  await expect(name).toBeVisible();
  await page.getByRole("textbox").first().fill("mia@example.org");
  // Checked again after typing, because a name shown merely as a placeholder would vanish with the
  // first letter.
  await expect(name).toBeVisible();

  await app.signIn("mia");
  await app.press("menu");
  await app.press("Communities");
  await app.press("Threads tab");
  await page.getByRole("button", { name: "How do you revise?" }).click();
  // The right edge is x + width: a box at 200 that is 110 wide ends at 310 and fits, one of 130
  // doesn't.
  const { x, width } = await boxOf(page.getByText("Unfollow", { exact: true }));
  expect(x + width).toBeLessThanOrEqual(320);
});

test.describe("in Welsh, whose words are longer", () => {
  test.use({ language: "cy" });

  test("with large letters, a call can be started and an archived chat read", async ({ app }) => {
    const { page, texts } = app;
    await app.signIn("mia");
    await app.press("menu");
    await app.press("Max Moor");
    // Calls aren't possible at night.
    await page.clock.setFixedTime(new Date().setHours(12));
    await app.press("Video call");
    const { WAITING_FOR_PARTICIPANT, OK_GOT_IT } = texts.CODE_OF_CONDUCT;
    await expect(page.getByRole("button", { name: OK_GOT_IT })).toBeInViewport({ ratio: 1 });
    await app.press("Ok, got it!");
    await expect(page.getByRole("heading", { name: WAITING_FOR_PARTICIPANT })).toBeVisible();

    await app.signIn("max");
    await app.press("menu");
    await app.press("Finn Dale");
    const notice = page.getByText(texts.MESSAGE_SCREEN.USER_ROLE_LINE);
    await expect(notice).toBeInViewport({ ratio: 1 });
    await page.mouse.move(150, 300);
    // The wheel acts on whatever is under the pointer, hence the move before. Each attempt scrolls
    // up by 400 and allows half a second, until the notice has left the viewport.
    await expect(async () => {
      await page.mouse.wheel(0, -400);
      await expect(notice).not.toBeInViewport({ timeout: 500 });
    }).toPass();
  });
});

test("with large letters, the way on doesn't hide the end of its page", async ({ app }) => {
  const { page, texts } = app;
  await app.signIn("eva");
  await page.getByRole("button", { name: texts.APP_NOTICES.SPOKEN.MENU, exact: true }).waitFor();
  await openRoute(page, "EarlyRelease");
  const end = page.getByText(/no longer have access/);
  await end.scrollIntoViewIfNeeded();
  const lastLine = await boxOf(end);
  const way = await boxOf(page.getByRole("button", { name: texts.OFF_BOARDING_SCREEN.ID_LIKE_TO_STAY }));
  // y grows downwards, so the text has to end at or above the button's upper edge.
  expect(lastLine.y + lastLine.height).toBeLessThanOrEqual(way.y);
});
