import { expect, test } from "./support/test.ts";

test("records of other kinds than agreed are shown as far as they go", async ({ app }) => {
  const { page, service } = app;
  const { records } = service;
  const wrong = (row: object | undefined, values: object) => Object.assign(row ?? {}, values);
  const { id } = service.as("Max").write("Mia and Max", "Here is my CV");
  const file = {
    attachment_id: 7,
    attachment_filename: 7,
    attachment_content_type: {},
    attachment_size: "x",
  };
  wrong(records.messages.find(id), { files: [null, file] });
  wrong(service.as("Max").write("Mia and Max", ""), { body: { a: 1 }, inserted_at: 7 });

  for (const user of records.users.all) wrong(user, { avatar_id: 7, last_name: { a: 1 } });
  wrong(records.users.first({ email: "mia@example.org" }), { first_name: 7 });
  for (const partner of records.partners.all) wrong(partner, { logo_id: 7, primary_color: [] });

  await app.signIn("mia");
  await app.press("menu");
  await expect(page.getByText("7 (you)")).toBeVisible();
  await app.press("Max");
  await expect(page.getByText("Here is my CV")).toBeVisible();
  await app.press("menu");
  await expect(page.getByRole("button", { name: "Everybody" })).toBeInViewport();
});

test("a message or a screen with a fault says so, and everything else goes on", async ({ app }) => {
  const { page, service, texts } = app;
  await app.addFault("Kaboom");
  service.as("Max").write("Mia and Max", "Kaboom");
  service.as("Max").write("Mia and Max", "Still there?");
  service.notify("Mia", "Lighthouse", "earned_badge", "Kaboom 3");
  await app.signIn("mia");
  await app.press("notification icon");
  await expect(page.getByText(texts.BROKEN.SCREEN)).toBeVisible();
  await page.getByRole("button", { name: texts.APP_NOTICES.SPOKEN.BACK }).last().click();

  await app.press("menu");
  await app.press("Max");
  await expect(page.getByText("Still there?")).toBeVisible();
  await expect(page.getByText(texts.BROKEN.MESSAGE)).toBeVisible();
});
