import { expect, test } from "./test.ts";

test("the menu leads everywhere, speaks both languages and signs out", async ({ app }) => {
  const { page, texts, service } = app;
  await app.signIn("mia");
  await app.press("menu");
  await app.expectAccessible();

  await app.press("My badges");
  await expect(page.getByRole("heading", { name: "My badges" })).toBeInViewport();

  await app.press("menu");
  await app.press("Cymraeg");
  await app.press("dewislen");
  await expect(page.getByRole("button", { name: "Fy mathodynnau" })).toBeVisible();
  await expect.poll(() => service.records.users.first({ email: "mia@example.org" })?.language).toBe("dy");
  await app.press("English");

  await app.press("menu");
  await app.press("Sign out");
  await app.press(texts.ALERT_MESSAGES.DISMISS);
  await expect(page.getByRole("heading", { name: "My badges" })).toBeInViewport();
  await app.press("menu");
  await app.press("Sign out");
  await app.press("Sign Out");
  await expect(page.getByRole("button", { name: texts.WELCOME_SCREEN.SIGN_IN })).toBeVisible();
});
