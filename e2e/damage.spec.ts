import { openRoute, passages, routeNames } from "./support/everyRoute.ts";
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

/** Replaces each field by every JSON type, to find code that trusts a field's type. */
const wrongKinds = { nothing: null, "a number": 7, "a list": [{}], "a record": { a: {} } };

// Damaging these would end the session, break the links between records, or leave nothing to display.
const spared = new Set(["sessions", "projects", "project_roles"]);
const sparedFields = /_id$|^(role|channel_type|state|is_authorized|landing_page_enabled)$/;

for (const [kind, wrong] of Object.entries(wrongKinds)) {
  test(`every screen stands when the server sends ${kind} in every field`, async ({ app }) => {
    test.slow();
    const { page } = app;
    let underWay = 0;
    await page.route(/\/api\//, async (route) => {
      underWay++;
      const reply = await route.fetch();
      const document = await reply.json().catch(() => undefined);
      for (const record of [document?.data, document?.included].flat()) {
        if (!record?.attributes || spared.has(record.type)) continue;
        for (const field of Object.keys(record.attributes))
          if (!sparedFields.test(field)) record.attributes[field] = wrong;
      }
      await route.fulfill({ response: reply, ...(document && { json: document }) });
      underWay--;
    });
    // Rendering errors are logged to the console, which fails the test.
    for (const person of ["mia", "max", "gwen"]) {
      await app.signIn(person);
      await expect(page.getByRole("button", { name: "menu" })).toBeVisible();
      // The menu's screens first, as some of the others redirect away from them. Only one person visits those too.
      const [inMenu = [], ...others] = (await routeNames(page)).reverse();
      const names = person === "mia" ? [inMenu, ...others].flat() : inMenu;
      for (const name of names.filter((each) => !passages.includes(each))) {
        await openRoute(page, name);
        // Waits until responses are rendered.
        await page.waitForTimeout(30);
        await expect.poll(() => underWay, { intervals: [20] }).toBe(0);
        await page.waitForTimeout(30);
        expect(app.complaints, `${person} at ${name}`).toEqual([]);
      }
    }
  });
}
