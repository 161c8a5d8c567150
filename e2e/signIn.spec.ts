/*
 * Checks how a session begins, survives a reload and ends, whether by the user's wish, by the
 * service or without any reply. Some tests type the password into the form, while the others use
 * the shortcut `app.signIn`. Reloading is what shows whether a state was really kept.
 */
import { DEMONSTRATION_PASSWORD } from "../service/index.ts";
import { expect, test } from "./support/test.ts";

test("sign in by password, come back to the same place, sign out", async ({ app }) => {
  const { page } = app;
  const home = page.getByRole("button", { name: app.texts.GENERIC_LANDING_PAGE.TAKE_ME_TO_CONVERSATIONS });
  const welcome = page.getByRole("button", { name: "Log in" });

  await app.open();
  await welcome.click();
  await page.getByRole("textbox", { name: "Email or Phone Number" }).fill("mia@example.org");
  await page.getByRole("textbox", { name: "Password" }).fill(DEMONSTRATION_PASSWORD);
  await app.press("Log in");
  await expect(home).toBeVisible();

  await app.reload();
  await expect(home).toBeVisible();

  await app.press("menu");
  await app.press("Sign out");
  await page.getByRole("dialog").getByRole("button", { name: "Sign out" }).click();
  await expect(welcome).toBeVisible();
  // A second look after a reload shows that the sign-out was lasting and not just a change of
  // screen.
  await app.reload();
  await expect(welcome).toBeVisible();
});

test("whose session ends elsewhere finds the letter again that was being written", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  const letter = page.getByRole("textbox", { name: /Max/ });
  const openChat = async () => {
    await app.press("menu");
    await page.getByRole("button", { name: /^Max/ }).click();
  };
  await app.signIn("mia");
  await openChat();
  await letter.fill("Dear Max, I wanted to");
  // Ends the sessions on the service's side only. The app learns of it when it asks again after
  // the reload.
  for (const { id } of service.records.sessions.all) service.records.sessions.remove(id);
  await app.reload();
  await expect(page.getByText(texts.APP_NOTICES.SESSION_ENDED)).toBeVisible();
  await page.getByRole("button", { name: "Log in" }).click();
  await page.getByRole("textbox", { name: "Email or Phone Number" }).fill("mia@example.org");
  await page.getByRole("textbox", { name: "Password" }).fill(DEMONSTRATION_PASSWORD);
  await app.press("Log in");
  await openChat();
  await expect(letter).toHaveValue("Dear Max, I wanted to");
});

test("a sign-out that nobody answers soon says so, and the next one goes through", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  // Installed before the app loads, so that the timers it sets follow the test's clock.
  await page.clock.install();
  await app.signIn("mia");
  const signOut = async () => {
    await app.press("menu");
    await app.press("Sign out");
    await page.getByRole("dialog").getByRole("button", { name: "Sign out" }).click();
  };
  // The session is ended although no reply comes, so the second sign-out starts from a session
  // that the service has already closed.
  service.next("DELETE", "sessions", { noReply: true, takesEffect: true });
  await signOut();
  // The request must be on its way before time is moved on; otherwise there would be nothing yet
  // to time out.
  await expect.poll(() => service.requests.some(({ method }) => method === "DELETE")).toBe(true);
  // Skips 16 seconds at once, enough for the app to give up waiting.
  await page.clock.fastForward(16_000);
  await expect(page.getByRole("dialog")).toContainText(texts.NETWORK_ERROR);
  await app.press("Dismiss");
  await signOut();
  await expect(page.getByRole("button", { name: "Log in" })).toBeVisible();
});

test("home can be used with a screen reader", async ({ app }) => {
  await app.signIn("max");
  await expect(app.page.getByText("Thank you for being a mentor")).toBeInViewport();
  await app.expectAccessible();
});
