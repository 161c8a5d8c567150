import { openRoute } from "./support/everyRoute.ts";
import { countRedraws } from "./support/redraws.ts";
import { expect, test } from "./support/test.ts";

test("the menu leads everywhere, speaks both languages and signs out", async ({ app }) => {
  const { page, texts, service } = app;
  await app.signIn("mia");
  await app.press("menu");
  // Screen readers start at the menu's top.
  await expect(page.getByRole("heading", { name: "Lighthouse" })).toBeFocused();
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

test("who presses twice by habit doesn't land in another project", async ({ app }) => {
  const { page } = app;
  await app.signIn("mia");
  await app.press("menu");
  const switcher = page.getByRole("button", { name: "Project Switcher" });
  // The menu's opening animation is still running.
  await switcher.hover();
  const { x = 0, y = 0 } = (await switcher.boundingBox()) ?? {};
  // Freezes the presses' timestamps, so that this counts as a double press even on a slow machine.
  await page.evaluate(() => {
    const moment = performance.now();
    performance.now = () => moment;
    Object.defineProperty(Event.prototype, "timeStamp", { get: () => moment });
  });
  await switcher.click({ position: { x: 20, y: 20 } });
  const project = page.getByRole("button", { name: /Pebble 15/ });
  await expect(project).toBeVisible();
  await page.mouse.click(x + 30, y + 20);
  await page.waitForTimeout(1000);
  await expect(project).toBeVisible();
});

test("of two conversations pressed at once the later one opens, also where it was open before", async ({
  app,
}) => {
  const { page } = app;
  await app.signIn("mia");
  await app.press("menu");
  await app.press(/^Everybody/);
  await expect(page.getByRole("heading", { name: "Everybody" })).toBeInViewport();
  await app.press("menu");
  const [max, everybody] = await Promise.all(
    [/^Max/, /^Everybody/].map((name) => page.getByRole("button", { name }).elementHandle()),
  );
  await page.evaluate(
    (pressed) => {
      for (const each of pressed) (each as HTMLElement).click();
    },
    [max, everybody],
  );
  // The menu's highlight is deferred, so it changes last.
  await page.waitForTimeout(500);
  await expect(page.getByRole("heading")).toHaveText("Everybody");
});

test("a language chosen in a tunnel stays, and the server hears of it afterwards", async ({ app }) => {
  const { page, service } = app;
  await app.signIn("mia");
  await app.press("menu");
  await app.goOffline();
  await app.press("Cymraeg");
  await app.reload();
  await app.press("dewislen");
  expect(service.as("mia").user.language).toBe("en");
  await app.goOnline();
  await expect.poll(() => service.as("mia").user.language).toBe("dy");
  await expect(page.getByRole("button", { name: "Fy mhroffil" })).toBeVisible();
});

test("the menu shows where the user is, whichever way led there", async ({ app }) => {
  const { page, service } = app;
  const highlighted = () =>
    page
      .getByRole("button")
      .evaluateAll((rows) =>
        rows
          .filter((row) => getComputedStyle(row).backgroundColor === "rgba(255, 255, 255, 0.3)")
          .map((row) => row.textContent),
      );
  await app.signIn("mia");
  await app.press("menu");
  await expect.poll(highlighted).toEqual(["Home"]);
  await app.open(`/channels/${service.as("mia").channel("Everybody").id}`);
  await expect(page.getByRole("textbox")).toBeVisible();
  await app.press("menu");
  await expect.poll(highlighted).toEqual(["Everybody (Group Chat)"]);
  await openRoute(page, "Profile");
  await openRoute(page, "LandingPage");
  await app.press("menu");
  await expect.poll(highlighted).toEqual(["Home"]);

  service.next("GET", "ask_graduates", { delay: 1_500 });
  await app.press("Ask the");
  await expect(page.getByRole("button", { name: "Ask the" }).getByRole("progressbar")).toBeVisible();
  await expect(page.getByRole("button", { name: "Ask the" })).toBeHidden();
});

test("whoever asks for experts that can't be had stays where they are", async ({ app, service }) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await app.press("menu");
  await app.press(/^Everybody/);
  await expect(page.getByRole("textbox")).toBeInViewport();
  service.next("GET", "ask_graduates", { status: 500, body: { errors: [{ title: "No experts today" }] } });
  await app.press("menu");
  await app.press(/^Ask the/);
  await expect(page.getByText("No experts today")).toBeVisible();
  await app.press(texts.ALERT_MESSAGES.DISMISS);
  // Presses outside of the menu.
  await page.getByRole("button", { name: "Close" }).click({ position: { x: 320, y: 300 } });
  await expect(page.getByRole("textbox")).toBeInViewport();

  // After a start without a connection no experts are cached.
  await app.goOffline();
  await app.reload();
  await app.press("menu");
  await app.press(/^Ask the/);
  await expect(page.getByRole("dialog")).toContainText(texts.NETWORK_ERROR);
  await app.press(texts.ALERT_MESSAGES.DISMISS);
  await app.goOnline();
  await app.press(/^Ask the/);
  await expect(page.getByRole("tab", { name: /^Ask the/i })).toBeInViewport();
});

test("a message redraws nothing that doesn't show it", async ({ app }) => {
  const { page, service } = app;
  const redraws = await countRedraws(page);
  let heard = 0;
  page.on("websocket", (socket) => socket.on("framereceived", () => heard++));
  await app.signIn("mia");
  await app.press("menu");
  const everybody = (unread: number) => page.getByRole("button", { name: `${unread} unread` });
  await expect(everybody(3)).toBeVisible();

  const before = await redraws();
  service.as("Max").write("Everybody", "Hello");
  await expect(everybody(4)).toBeVisible();
  expect(await redraws()).toBeGreaterThan(before);

  await page.getByRole("button", { name: "Home", exact: true }).click();
  await expect(everybody(4)).toBeHidden();
  // Whatever the way home has loaded is drawn, the pictures last.
  await expect(async () => {
    const drawn = await redraws();
    await page.waitForTimeout(400);
    expect(await redraws()).toBe(drawn);
  }).toPass();
  const [closed, heardBefore] = [await redraws(), heard];
  service.as("Max").write("Everybody", "Are you there?");
  await expect.poll(() => heard).toBeGreaterThan(heardBefore);
  await page.evaluate(
    () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
  );
  expect(await redraws()).toBe(closed);
  await app.press("menu");
  await expect(everybody(5)).toBeVisible();
});

test("the experts open with what is known of them when the server fails or doesn't answer", async ({
  app,
}) => {
  const { page, service } = app;
  await app.signIn("mia");
  await app.press("menu");
  const entry = page.getByRole("button", { name: "Ask The", exact: false });
  await expect(entry).toBeVisible();
  for (const trouble of [{ status: 503, body: {} }, { noReply: true }]) {
    service.disturb(({ path }) => (path.startsWith("ask_graduates") ? trouble : undefined));
    await entry.click();
    await expect(page.getByRole("tab", { name: /^Ask The/ })).toBeInViewport({ timeout: 8_000 });
    await app.press("Go Back");
    await app.press("menu");
  }
});
