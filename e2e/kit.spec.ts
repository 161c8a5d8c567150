import type { App } from "./support/app.ts";
import { expect, test } from "./support/test.ts";

const gallery = (app: App, section = "") => app.open(`/?gallery=${section}`);

test("every member of the kit can be used with a screen reader", async ({ app }) => {
  await gallery(app);
  await expect(app.page.getByRole("region").last()).toBeVisible();
  await app.expectAccessible();
});

test("dialogs take the focus, answer to the back key and lie above each other", async ({ app }) => {
  const { page } = app;
  const dialog = page.getByRole("dialog");
  await gallery(app, "dialogs");

  await app.press("Confirm");
  await app.expectAccessible();
  await expect(dialog.locator(":focus")).toHaveCount(1);
  await page.keyboard.press("Escape");
  await expect(dialog).toHaveCount(0);
  await expect(page.getByRole("button", { name: "Confirm" })).toBeFocused();

  await app.press("Reason");
  await dialog.getByRole("textbox").fill("  ");
  await app.press("Submit");
  await expect(page.getByRole("status")).toHaveText("Please enter the reason");
  await dialog.getByRole("textbox").fill("It hurts");
  await app.press("Submit");
  await expect(dialog.getByRole("button", { name: "Submit" })).toBeDisabled();
  await expect(page.getByRole("status")).toHaveText("It hurts");
  await expect(dialog).toHaveCount(0);

  await app.press("Locked");
  await page.keyboard.press("Escape");
  await dialog.getByRole("button", { name: "Message" }).press("Enter");
  const dismiss = page.getByRole("dialog", { name: "Error" }).getByRole("button", { name: "Dismiss" });
  // The second part of a double press, or a repeated key, must not press what has just appeared.
  await dismiss.press("Enter");
  await page.waitForTimeout(350);
  await dismiss.press("Enter");
  await dialog.getByRole("button", { name: "Close" }).click();
  await expect(dialog).toHaveCount(0);

  // iOS can't present two modals at once and would drop the second.
  await app.press("Two at once");
  for (const name of ["Number 1", "Number 2"]) {
    await expect(page.getByRole("dialog", { name })).toBeVisible();
    await expect(dialog).toHaveCount(1);
    await dialog.getByRole("button", { name: "Close" }).click();
  }
  await expect(dialog).toHaveCount(0);
});

test("a long list is searched and ticked", async ({ app }) => {
  const { page } = app;
  await gallery(app, "dialogs");
  await app.press("Check list");
  await app.expectAccessible();
  const rows = page.getByRole("checkbox");
  const all = page.getByRole("checkbox", { name: "Select All" });
  await expect(rows).toHaveCount(8);
  await page.getByRole("textbox").fill("MO");
  await expect(rows).toHaveText(["Select All", "Moving house"].map((name) => new RegExp(`${name}$`)));
  await page.getByRole("checkbox", { name: "Moving house" }).press("Enter");
  await page.getByRole("button", { name: "Clear search" }).click();
  await expect(page.getByRole("checkbox", { checked: true })).toHaveText([/Friends$/, /Moving house$/]);
  await all.click();
  await expect(page.getByRole("checkbox", { checked: true })).toHaveCount(8);
  await page.keyboard.press("Escape");
  await expect(rows).toHaveCount(8);
});

test("a like that is under way takes no second press, and the buddy's tips end with the last one", async ({
  app,
}) => {
  const { page } = app;
  await gallery(app, "cards");
  await page.getByRole("button", { name: "0 Like" }).dblclick();
  await expect(page.getByRole("button", { name: "1 Like" })).toBeVisible();

  const next = page.getByRole("button", { name: "Next tip" });
  await next.click();
  await expect(next).toHaveCount(0);
  await expect(page.getByText("Sorry, no threads available")).toHaveCount(2);
});

test("a page is pulled down and loads anew", async ({ app }) => {
  const { page } = app;
  await gallery(app, "moments");
  const indicator = page.getByRole("region").locator('[role="progressbar"]');
  await expect(indicator).toHaveCount(0);
  await page.getByText("Welcome Mia!").hover();
  await page.mouse.wheel(0, -200);
  await expect(indicator).toHaveCount(1);
  await expect(indicator).toHaveCount(0);
});

test("a floating button is pressed, and dragged without a press but never off its page", async ({ app }) => {
  const { page } = app;
  await gallery(app, "moments");
  const button = page.getByRole("button", { name: "Orvell Knowledge" });
  const status = page.getByRole("status");
  const drag = async (dx: number, dy: number) => {
    const { x = 0, y = 0 } = (await button.boundingBox()) ?? {};
    await page.mouse.move(x + 20, y + 20);
    await page.mouse.down();
    await page.mouse.move(x + 20 + dx, y + 20 + dy, { steps: 10 });
    await page.mouse.up();
    return button.boundingBox();
  };
  const before = await button.boundingBox();
  const moved = await drag(-200, 100);
  expect(moved?.x).toBeLessThan((before?.x ?? 0) - 150);
  expect(moved?.y).toBeGreaterThan((before?.y ?? 0) + 50);
  expect((await drag(-900, 0))?.x).toBeGreaterThan(0);
  await expect(status).toHaveText("");
  await button.click();
  await expect(status).toHaveText("Orvell Knowledge");
});

test("a message shows once, however many screens lie below", async ({ app }) => {
  const { page } = app;
  await app.open();
  await app.press("Log in");
  await page.getByRole("textbox", { name: "Email or Phone Number" }).fill("mia@example.org");
  await page.getByRole("textbox", { name: "Password" }).fill("wrong password");
  await app.press("Log in");
  await expect(page.getByRole("dialog")).toHaveCount(1);
  await app.press("Dismiss");
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test.describe("in Welsh", () => {
  test.use({ language: "cy" });

  test("a picture screen offers and takes pictures only", async ({ app }) => {
    const { page } = app;
    await gallery(app, "media");
    await app.press("cy");
    const pick = async (name: string, mimeType: string) => {
      await page.getByRole("button", { name: "Picture" }).click();
      await expect(page.getByRole("dialog").getByRole("button")).toHaveText([
        "Tynnu Llun",
        "Llyfrgell Lluniau",
        "Canslo",
      ]);
      const chooser = page.waitForEvent("filechooser");
      await app.press("Photo Library");
      await (await chooser).setFiles({ name, mimeType, buffer: Buffer.from("picture") });
    };
    await pick("holiday.png", "image/png");
    await expect(page.getByText("Picked: holiday.png")).toBeVisible();
    await pick("holiday.webp", "image/webp");
    await expect(page.getByRole("dialog")).toContainText(
      app.texts.VALIDATION_MESSAGES.FILE_FORMAT_VALIDATION,
    );
    await expect(page.getByText(/^Picked: ./)).toHaveCount(0);
    await page.getByRole("dialog").getByRole("button").click();
    // The picker itself fails.
    await pick("holiday.txt", "text/plain");
    await expect(page.getByRole("dialog")).toContainText(app.texts.APP_NOTICES.UPLOAD_FAILED);
  });
});

test("slides are paged by their dots, and only the last one ends them", async ({ app }) => {
  const { page } = app;
  const end = page.getByRole("button", { name: "Done" });
  await gallery(app, "slides");
  await expect(page.getByText("skip")).toBeVisible();
  await expect(end).not.toBeInViewport();
  await page.getByRole("button", { name: "carousel indicator", exact: true }).last().click();
  await expect(end).toBeInViewport();
  await expect(page.getByText("skip")).toHaveCount(0);
  await end.click();
  await expect(page.getByRole("status")).toHaveText("The end");
});

test("links in a text from the server open, also around a whole paragraph", async ({ app }) => {
  const { page } = app;
  await page.context().route("https://example.org/**", (route) => route.fulfill({ body: "There" }));
  await gallery(app, "html");
  for (const [name, address] of [
    ["a link", "https://example.org/a"],
    ["A whole paragraph as a link", "https://example.org/b"],
  ] as const) {
    const link = page.getByRole("link", { name, exact: true }).first();
    for (const open of [() => link.click(), () => link.press("Enter")]) {
      const opened = page.waitForEvent("popup");
      await open();
      await expect(await opened).toHaveURL(address);
    }
  }
});

test("a web page that can't be reached is tried again, and tells once that it is finished", async ({
  app,
}) => {
  const { page } = app;
  await page.route("**/forms/survey*", (route) => route.abort());
  await gallery(app, "web pages");
  const survey = page.frameLocator('iframe[title="A survey"]');
  await expect(page.getByText(app.texts.NETWORK_ERROR)).toBeVisible();
  await page.unrouteAll({ behavior: "wait" });
  await app.press("Retry");
  await expect(page.getByText("Finished 0 times")).toBeVisible();
  const [member] = app.service.records.projectUsers.all;
  await page.route("**/forms/survey", (route) =>
    route.continue({ url: `${route.request().url()}?project_user=${member?.id}` }),
  );
  await survey.getByRole("button", { name: "Submit" }).click();
  await expect(page.getByText("Finished 1 times")).toBeVisible();
});

test("a web page can be used although one of its files never comes", async ({ app }) => {
  await app.page.route("**/fonts/**", () => undefined);
  await gallery(app, "web pages");
  const survey = app.page.frameLocator('iframe[title="A survey"]');
  const answer = survey.getByRole("textbox").first();
  await expect(async () => {
    await answer.click();
    await expect(answer).toBeFocused({ timeout: 500 });
  }).toPass({ timeout: 9_000 });
});

test("pictures show: packaged ones, those of the server, and what stands in for a missing one", async ({
  app,
}) => {
  await gallery(app, "people");
  for (const name of ["Packaged", "From the server", "None yet"]) {
    const picture = app.page.getByRole("img", { name }).locator("img");
    await expect
      .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
      .toBeGreaterThan(0);
  }
});

test("nothing moves when the icons come", async ({ app }) => {
  const { page } = app;
  let letThrough = () => {};
  const held = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  const isIconFont = /(Ionicons|FontAwesome|Entypo|Material|AntDesign)[^/]*\.ttf/;
  await page.route(isIconFont, async (route) => {
    await held;
    await route.continue();
  });
  await page.goto("/?gallery", { waitUntil: "commit" });
  const controls = page.getByRole("button").or(page.getByRole("checkbox"));
  await expect(page.getByRole("region").last()).toBeVisible();
  await page.waitForFunction(() => document.fonts.check("16px OpenSans-Bold"));
  const places = () =>
    controls.evaluateAll((all) => all.map((one) => Math.round(one.getBoundingClientRect().top)));
  const before = await places();
  const iconFonts = ["ionicons", "FontAwesome", "material-community"];
  const areThere = (names: string[]) => names.every((name) => document.fonts.check(`16px ${name}`));
  expect(await page.evaluate(areThere, iconFonts)).toBe(false);
  letThrough();
  await page.waitForFunction(areThere, iconFonts);
  expect(await places()).toEqual(before);
});
