/*
 * Checks how a paged list loads: unasked until the screen is full, again after a page was refused,
 * and after the connection returns. Row counts and a counter of refused requests show which pages
 * were asked for.
 */
import { expect, test } from "./support/test.ts";

test.describe("on a tablet", () => {
  test.use({ viewport: { width: 1024, height: 1366 } });

  test("a list fills the screen by itself, and a page that fails waits for its reader", async ({ app }) => {
    const { page } = app;
    const rows = page.getByRole("button", { name: /^Close/ });
    let refused = 0;
    await page.route(/user_notifications\?.*page\[number\]=2/, async (route) => {
      refused++;
      await route.fulfill({ status: 403, json: { errors: [{ title: "Too busy" }] } });
    });
    await app.signIn("mia");
    await app.press(/^notification icon/);
    const retry = page.getByRole("button", { name: /Too busy/ });
    // Nobody has scrolled yet, so the list itself must have asked for page two.
    await expect(retry).toBeInViewport();
    await page.mouse.wheel(0, 500);
    // Gives an unwanted second attempt time to happen; the scrolling before might have caused one.
    await page.waitForTimeout(1_000);
    expect(refused).toBe(1);
    await expect(rows).toHaveCount(15);

    await page.unrouteAll();
    await retry.click();
    await expect(rows).toHaveCount(30);
    await rows.last().scrollIntoViewIfNeeded();
    // 15 rows per page: 15, then 30 after the retry, and 3 more from the last page.
    await expect(rows).toHaveCount(33);
  });
});

test("a list opened in a tunnel says so, and loads when there is light again", async ({ app }) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await expect(page.getByRole("button", { name: /^notification icon/ })).toBeVisible();
  await app.goOffline();
  await app.press(/^notification icon/);
  await expect(page.getByText(texts.NETWORK_ERROR)).toBeInViewport();
  await app.goOnline();
  await expect(page.getByRole("button", { name: /^Close/ }).first()).toBeInViewport();
  await expect(page.getByText(texts.NETWORK_ERROR)).toBeHidden();
});
