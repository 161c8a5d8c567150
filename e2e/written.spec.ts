import type { App } from "./support/app.ts";
import { openProfile } from "./support/profile.ts";
import { expect, test } from "./support/test.ts";

/** Forms that a deep link unmounts, with the person who fills them in. */
const forms: Record<string, (app: App) => Promise<void>> = {
  async gwen(app) {
    await app.press("menu");
    await app.press("My profile");
    await app.press("Account settings");
    await app.press("Change Mentor");
  },
  async mia(app) {
    await app.press("menu");
    await app.press("Communities");
    await app.press("Threads tab");
    await app.page.getByRole("button", { name: "How do you revise?" }).filter({ visible: true }).click();
    await app.press("Edit thread name button");
  },
};

for (const [person, open] of Object.entries(forms)) {
  test(`what ${person} was writing is there again after a link has led away and the app has ended`, async ({
    app,
    service,
  }) => {
    const field = app.page.getByRole("textbox").filter({ visible: true }).last();
    await app.signIn(person);
    await open(app);
    const present = await field.inputValue();
    await field.fill("Half a sentence");
    const [conversation] = service.records.channelUsers.where({ user_id: service.as(person).user.id });
    await app.receive(`/channels/${conversation?.channel_id}`);
    await expect(app.page.getByRole("button", { name: "Send message" })).toBeVisible();
    await app.reload();
    await open(app);
    await expect(field).toHaveValue("Half a sentence");
    // Nothing is written in a field that was only emptied.
    await field.fill("");
    await app.reload();
    await open(app);
    await expect(field).toHaveValue(present);
  });
}

test("a message is saved while it is being typed, as an app that crashes can't save it", async ({ app }) => {
  const { page } = app;
  await app.signIn("mia");
  await app.press("menu");
  await app.press(/^Everybody/);
  await page.getByRole("textbox", { name: /Everybody/ }).fill("Hello everybod");
  const stored = () => page.evaluate(() => Object.values(localStorage).join());
  await expect.poll(stored).toContain("Hello everybod");
});

test("what ends only after the sign-out leaves nothing of its user on the phone", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await openProfile(app);
  const name = page.getByRole("textbox", { name: "Last name", exact: true });
  await expect(name).not.toBeEmpty();
  await name.fill("Forest");
  // Longer than a sign-out waits.
  service.next("GET", "users", { delay: 8_000 });
  const request = page.waitForRequest((each) => /\/users\/\d+/.test(each.url()));
  await app.press("Update Profile Info");
  const answer = (await request).response();
  await app.press("menu");
  await app.press("Sign out");
  const signOut = page.getByRole("dialog").getByRole("button", { name: texts.ALERT_MESSAGES.SIGN_OUT });
  await signOut.click();
  await expect(page.getByText(texts.UNSENT_MESSAGES.BEFORE_SIGN_OUT.BEGUN)).toBeVisible({ timeout: 8_000 });
  await signOut.click();
  await expect(page.getByRole("button", { name: "Log in" })).toBeVisible();
  await answer;
  await page.waitForTimeout(1_000);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain("Forest");
});
