/*
 * Follows the app from launch to home and through what can go wrong between: no connection,
 * refused requests, a lost project, a forced update. Two ways of disturbing it are used:
 * `page.route` stops requests in the browser, so they look like a broken connection, while
 * `service.next` and `service.disturb` let the service give a wrong answer. Many tests sign in
 * undisturbed first, then change the records or responses and reload, because a start with kept
 * data differs from a first one.
 */
import type { App } from "./support/app.ts";
import { expect, test } from "./support/test.ts";

const home = ({ page, texts }: App) => page.getByRole("heading", { name: texts.HEADER_TEXTS.LANDING_SCREEN });

/** The menu's header shows the project's name. */
async function expectMenuOf(app: App, project: string) {
  await expect(home(app)).toBeVisible();
  await app.press("menu");
  // `toBeInViewport` asks for more than visibility: a menu that is rendered but still beyond the
  // edge of the screen doesn't pass.
  await expect(app.page.getByRole("heading", { name: project })).toBeInViewport();
}

for (const person of ["mia", "max", "carol"]) {
  test(`${person} comes home, also without a connection`, async ({ app }) => {
    const { page } = app;
    await app.signIn(person);
    await expectMenuOf(app, "Lighthouse");

    // Runs before the page's own scripts on every load, so the app already finds itself offline
    // when it starts after the reload.
    await page.addInitScript(() => Object.defineProperty(navigator, "onLine", { value: false }));
    // Only the API is cut off; the page itself can still be loaded.
    await page.route("**/api/**", (route) => route.abort());
    await app.reload();
    // No dialog or message is shown, especially none about the connection.
    await expectMenuOf(app, "Lighthouse");
    await expect(page.getByRole("button", { name: "Everybody" })).toBeInViewport();
  });
}

// One home screen consists of lists, the other of a dashboard that is prefetched.
for (const person of ["mia", "zoe"]) {
  test(`the start of ${person} asks for everything once`, async ({ app }) => {
    const { page, service } = app;
    await app.signIn(person);
    await expect(home(app)).toBeVisible();
    await page.waitForLoadState("networkidle");
    // Emptied once the network is quiet, so that no late request of the first start is counted
    // with the second.
    service.requests.length = 0;
    await app.reload();
    // Right after a reload the network may be quiet because the app has not begun to ask. Waiting
    // for this request first makes the following wait meaningful.
    await expect.poll(() => service.requests.some(({ path }) => path === "user_notifications")).toBe(true);
    await page.waitForLoadState("networkidle");
    const asked = service.requests.map(({ method, path, query }) => [method, path, ...Object.entries(query)]);
    // The map keeps one entry per method, path and query. If A, B, A were asked, it would leave A,
    // B, and the comparison would fail and show the repeated request.
    expect(asked).toEqual([...new Map(asked.map((request) => [String(request), request])).values()]);
  });
}

test("what the phone has kept opens the app when nothing answers", async ({ app }) => {
  const { page } = app;
  await app.signIn("mia");
  await expect(home(app)).toBeVisible();
  // The handler neither answers nor aborts, so the requests hang. This differs from being offline,
  // where they fail at once.
  await page.route("**/api/**", () => undefined);
  // An invitation that can't be loaded doesn't block the start either.
  await app.open("/invitations/new");
  // The longer limit leaves the app time to stop waiting for the answers.
  await expect(home(app)).toBeVisible({ timeout: 20_000 });
});

test("a start that has neither data nor a connection says so, and goes on when it is back", async ({
  app,
}) => {
  const { page, service, texts } = app;
  await app.goOffline();
  await app.open();
  // Still offline, so the retry has to end in the same message instead of a blank screen.
  await app.press(texts.RETRY);
  await expect(page.getByText(texts.NETWORK_ERROR)).toBeVisible();
  await app.goOnline();
  await expect(page.getByRole("button", { name: "Log in" })).toBeVisible();

  // The last used project isn't the default, which is the one that has started first.
  const mia = service.records.users.first({ email: "mia@example.org" });
  const other = service.records.projects.first({ name: "Museum" });
  // `?? {}` is there for the type checker. Were the record missing, the change would go to an
  // object that nobody reads.
  Object.assign(mia ?? {}, { last_accessed_project_id: other?.id });
  const memberships = "**/v2/project_users*";
  // Cuts off the memberships alone, so that signing in succeeds and only the start after it fails.
  await page.route(memberships, (route) => route.abort());
  await app.signIn("mia");
  await expect(page.getByText(texts.NETWORK_ERROR)).toBeVisible();

  await app.goOffline();
  await app.reload();
  await expect(page.getByText(texts.NETWORK_ERROR)).toBeVisible();
  // Lifted while still offline. No retry is pressed afterwards, so the return of the connection
  // alone must set the start going.
  await page.unroute(memberships);
  await app.goOnline();
  await expect(home(app)).toBeVisible();
  const asked = service.requests.filter(({ path }) => path.endsWith("v2/project_users")).at(-1);
  // The start that succeeds must ask for the last used project, not fall back on the default one.
  expect(asked?.query["filter[project_id]"]).toBe(String(other?.id));
});

test("a start that fails says why, and can be tried again", async ({ app }) => {
  const { page, service, texts } = app;
  const { START_UP_FAILED, NO_CONVERSATIONS } = texts.APP_NOTICES;
  const outOfOrder = { status: 500, body: { errors: [{ title: "Out of order" }] } };
  service.next("GET", "v2/project_users", outOfOrder);
  await app.signIn("mia");
  // The app retries automatically.
  await expect(home(app)).toBeVisible();
  // Errors that don't keep the app from opening aren't shown.
  service.next("GET", "users", outOfOrder);
  await app.reload();
  await expectMenuOf(app, "Lighthouse");

  // One failure was overcome by the automatic retry above. Two in a row use that up as well, and
  // the message appears.
  for (let tries = 0; tries < 2; tries++) service.next("GET", "v2/project_users", outOfOrder);
  await app.reload();
  await expect(page.getByText(START_UP_FAILED)).toBeVisible();

  // An answer that succeeds but is empty must be told apart from a failure, and has a message of
  // its own.
  service.next("GET", "v3/channel_users", { status: 200, body: { data: [] } });
  await app.press(texts.RETRY);
  await expect(page.getByText(NO_CONVERSATIONS)).toBeVisible();

  const memberships = "**/v2/project_users*";
  // An aborted request brings no answer at all, so the text must be the one about the network, not
  // the one about a failed start.
  await page.route(memberships, (route) => route.abort());
  await app.press(texts.RETRY);
  await expect(page.getByText(texts.NETWORK_ERROR)).toBeVisible();
  await page.unroute(memberships);

  // A failed version check must not block the start.
  service.next("GET", "app_releases", { status: 500 });
  await app.press(texts.RETRY);
  await expect(home(app)).toBeVisible();
});

test("a project that can't be opened keeps nobody out of the others, nor meets them at the next sign-in", async ({
  app,
}) => {
  const { page, service, texts } = app;
  const mia = service.records.users.first({ email: "mia@example.org" });
  const [broken, museum] = ["Pebble 15", "Museum"].map(
    (name) => service.records.projects.first({ name })?.id,
  );
  // Returning undefined lets a request through. Only requests that filter by the broken project
  // fail, so the others can still be opened. Values in a query are text, hence `String`.
  service.disturb(({ query }) =>
    query["filter[project_id]"] === String(broken) ? { status: 500, body: { errors: [] } } : undefined,
  );
  await app.signIn("mia");
  await app.press("menu");
  await app.press("Project Switcher");
  await app.press("Pebble 15");
  await expect(page.getByText(texts.APP_NOTICES.START_UP_FAILED)).toBeVisible();
  // A project that failed to open must not be remembered as the last used one, or the next sign-in
  // would run into it again.
  expect(mia?.last_accessed_project_id).not.toBe(broken);

  await app.press("Switch project");
  await app.press("Archived");
  await app.press("Museum");
  await expectMenuOf(app, "Museum");
  expect(mia?.last_accessed_project_id).toBe(museum);
});

for (const moment of ["while the app runs", "before it starts"]) {
  test(`whoever loses a project ${moment} goes on in the next one, under its own rules`, async ({ app }) => {
    const { page, service } = app;
    const lost = service.records.projects.first({ name: "Lighthouse" });
    const next = service.records.projects.first({ name: "Museum" });
    // Swaps the two: the project about to be lost is archived and the next one is not, so rules
    // carried over from the old project would show.
    Object.assign(lost ?? {}, { is_archived: true });
    Object.assign(next ?? {}, { is_archived: false });
    await app.signIn("mia");
    await expect(home(app)).toBeVisible();
    // Waits until home has checked the membership.
    await expect.poll(() => service.requests.some(({ path }) => path === "project_users")).toBe(true);

    const mia = service.records.users.first({ email: "mia@example.org" });
    const membership = service.records.projectUsers.first({ user_id: mia?.id, project_id: lost?.id });
    Object.assign(membership ?? {}, { is_authorized: false });
    if (moment === "while the app runs") {
      // Going to the profile gives the running app an occasion to notice that the membership is
      // gone.
      await app.press("menu");
      await app.press("My profile");
    } else {
      // Race: the membership's error can arrive before the project's.
      service.next("GET", "v2/projects", { delay: 300 });
      await app.reload();
    }
    await expectMenuOf(app, "Museum");

    // Starting again must lead to the same project, not back to the lost one.
    await app.reload();
    await expectMenuOf(app, "Museum");
    await app.press("Support team");
    // Home alone wouldn't tell whose rules apply. A text box that can be edited shows that the
    // archived state of the lost project wasn't taken along.
    await expect(page.getByRole("textbox")).toBeEditable();
  });
}

test("an update can be put off, unless it is forced", async ({ app }) => {
  const { page, service, texts } = app;
  const { APP_UPDATE, UPDATE, CONTINUE } = texts.SPLASH_SCREEN.ALERT_COMPONENT;
  const [release] = service.records.appReleases.all;
  Object.assign(release ?? {}, { android_version: "9.0.0" });
  await app.signIn("mia");
  await expect(page.getByRole("heading", { name: APP_UPDATE })).toBeVisible();
  await app.press(CONTINUE);
  await expect(home(app)).toBeVisible();

  Object.assign(release ?? {}, { is_android_force_update: true });
  // The first round lets the memberships load normally, the second makes them fail. The demand to
  // update has to win in both.
  for (const loading of [{}, { status: 500 }]) {
    // Everything else may load faster than the version check, or fail because the app is outdated.
    service.next("GET", "app_releases", { delay: 200 });
    service.next("GET", "v2/project_users", loading);
    await app.reload();
    await expect(page.getByRole("button", { name: UPDATE })).toBeVisible();
    await expect(page.getByRole("button", { name: CONTINUE })).toBeHidden();
  }
  // A link to a chat that arrives from outside must not lead past the forced update.
  await app.receive(`/channels/${service.as("Mia").channel("Mia and Max").id}`);
  // Nothing is expected to change, so there is no event to wait for; the pause gives a wrong
  // navigation time to happen.
  await page.waitForTimeout(1_000);
  await expect(page.getByRole("button", { name: UPDATE })).toBeVisible();

  await app.store(new Map());
  await app.reload();
  await expect(page.getByRole("button", { name: UPDATE })).toBeVisible();
});

test("new users see the slides once, whatever the server hears of it", async ({ app }) => {
  const { page, service } = app;
  service.next("PATCH", "project_users", { status: 500, body: { errors: [{ detail: "Out of order" }] } });
  await app.signIn("amy");
  await expect(page.getByText("Hello Amy")).toBeVisible();
  await app.press("skip");
  await expect(home(app)).toBeVisible();
  const told = () => service.requests.filter(({ method }) => method === "PATCH").length;
  // The first PATCH is refused, so a second one shows that the app tries again to tell the
  // service.
  await expect.poll(told).toBeGreaterThanOrEqual(2);
  await app.reload();
  await expect(home(app)).toBeVisible();
});

test("who loses the project while leaving a survey is not led to a home that knows nobody", async ({
  app,
}) => {
  const { page, service } = app;
  const { id } = service.as("Ella").user;
  const { project_id } = service.records.projectUsers.first({ user_id: id }) ?? {};
  // Makes this project the one that opens after signing in.
  service.records.users.change(id, { last_accessed_project_id: project_id });
  await app.signIn("ella");
  const survey = page.getByRole("button", { name: "Exit questionnaire" });
  await survey.click();
  await expect(survey).toBeHidden();

  // Remembers whether the project itself has been refused yet. Until then memberships load
  // normally; afterwards they are refused too. A membership request before that moment passes, the
  // project's gets a 404, and the next membership request gets a 404 as well.
  let isRefused = false;
  service.disturb(({ path }) => {
    const isProject = path === `v2/projects/${project_id}`;
    const refuses = isProject || (isRefused && path === "v2/project_users");
    // Set after `refuses` was worked out, and `||=` doesn't turn it back to false on later
    // requests.
    isRefused ||= isProject;
    return refuses ? { status: 404, body: { errors: [{ title: "Not found" }] } } : undefined;
  });
  await app.press("Go back");
  await expect(page.getByText("Your project couldn't be opened")).toBeVisible();
  // Called without a function, this ends the disturbance, so the retry meets a service that
  // answers normally.
  service.disturb();
  await app.press("Retry");
  await expect(survey).toBeVisible();
});
