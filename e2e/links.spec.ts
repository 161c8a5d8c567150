/*
 * Follows links into the app, for signing in, invitations, projects and conversations, and checks
 * where the user ends up and whose session is active. `comesHome` is the recurring check that the
 * home of a given user is showing. The tests prepare the service's records directly and make
 * chosen answers fail or come late. Two of them also count DELETE requests in the service's log,
 * to tell a session that was left alone from one that was ended once.
 */
import { DEMONSTRATION_PASSWORD, type Service } from "../service/index.ts";
import type { App } from "./support/app.ts";
import { homeOf } from "./support/homeOf.ts";
import { expect, test } from "./support/test.ts";

const comesHome = (app: App, person: "Mia" | "Max") => expect(homeOf(app, person)).toBeVisible();

/** A sign-in link whose session has expired. */
function endedLink(service: Service): string {
  // The order matters: the link is made first, so the reset afterwards takes away the session it
  // refers to. The reset concerns the whole service, so callers do this before they sign anybody
  // in.
  const link = service.signInLink("mia");
  service.reset();
  return link;
}

test("links take somebody without a session to the right place", async ({ app }) => {
  const { page, service, texts } = app;
  // The array is complete before the loop starts, so the reset inside `endedLink` happens before
  // the first link is opened.
  const places: [link: string, sees: string][] = [
    ["/invitations/new", "Already have a profile?"],
    ["/?project_code=LIGHT3", "Already have a profile?"],
    ["/invitations/known", texts.LOGIN_SCREEN.GET_MAGIC_LINK],
    ["/invitations/expired", texts.APP_NOTICES.INVITATION_EXPIRED],
    ["/emails/1", texts.APP_NOTICES.EMAIL_VERIFIED],
    ["/phone_numbers/1", texts.APP_NOTICES.PHONE_VERIFIED],
    ["/passwords/reset-ok", texts.FORGOT_PASSWORD_SCREEN.RESET_YOUR_PASSWORD],
    ["/sign-in", texts.LOGIN_SCREEN.GET_MAGIC_LINK],
    ["/?session=not-a-token", texts.APP_NOTICES.SIGN_IN_LINK_NOT_USABLE],
    [endedLink(service), texts.TOAST_MESSAGES.YOUR_LINK_HAS_EXPIRED_PLEASE_LOG_IN_AGAIN],
  ];
  for (const [link, sees] of places) {
    await app.open(link);
    // The second argument of `expect` is the message of a failure; it tells which link of the list
    // went wrong.
    await expect(page.getByText(sees).first(), link).toBeVisible();
  }
});

test("a link that can't be used leaves the session alone", async ({ app }) => {
  const { page, service, texts } = app;
  // Has to come before signing in, because making this link resets the service.
  const ended = endedLink(service);
  await app.signIn("max");
  await comesHome(app, "Max");
  // An entry without a second value has no message to look for; then the check is just that the
  // user is still at home.
  const useless: [link: string, says?: string][] = [
    ["/invitations/expired", texts.APP_NOTICES.INVITATION_EXPIRED],
    ["/invitations/..%2F..%2Fsessions"],
    [ended, texts.TOAST_MESSAGES.YOUR_LINK_HAS_EXPIRED_PLEASE_LOG_IN_AGAIN],
    ["/?session=a.b.c", texts.APP_NOTICES.SIGN_IN_LINK_NOT_USABLE],
    ["/passwords/reset-ok"],
    ["/channels/999999"],
  ];
  for (const [link, says] of useless) {
    await app.open(link);
    if (says) await expect(page.getByText(says).first(), link).toBeVisible();
    await comesHome(app, "Max");
  }
  expect(service.requests.filter(({ method }) => method === "DELETE")).toEqual([]);
  // The reload shows that the stored session has survived too, not merely the screen that was
  // open.
  await app.reload();
  await comesHome(app, "Max");
});

test("a sign-in link brings its own user in place of the one before, who is asked first", async ({ app }) => {
  const { page, service, texts } = app;
  await app.signIn("max");
  await comesHome(app, "Max");
  // One link is used three times: refused, accepted, and then loaded again by its own user.
  const link = service.signInLink("mia");
  await app.open(link);
  await expect(page.getByText(texts.ACCOUNT_NOTICES.ENDS_SESSION.ANOTHER_USER)).toBeVisible();
  await app.press("Stay signed in");
  await comesHome(app, "Max");
  // Having been refused before must not have used up the link.
  await app.open(link);
  await app.press("Sign out");
  await comesHome(app, "Mia");
  // The same link, for the session that is already active.
  await app.reload();
  await comesHome(app, "Mia");
  // One DELETE in all: the confirmed sign-out sends it, while neither the refusal nor the reload
  // may add another.
  expect(service.requests.filter(({ method }) => method === "DELETE")).toHaveLength(1);
  await expect(page.getByText("Max", { exact: true })).toBeHidden();
});

test("after signing in again over a session that has ended elsewhere, the chat is alive", async ({ app }) => {
  const { page, service } = app;
  const openChat = async () => {
    await app.press("menu");
    await app.press("Max Moor");
    await expect(page.getByText("Mentor last active")).toBeVisible();
  };
  await app.signIn("mia");
  await openChat();
  const { sessions } = service.records;
  // Lets the requests of the open chat finish, so that none of them runs into the removal of the
  // sessions.
  await page.waitForLoadState("networkidle");
  // The sessions are removed on the service's side alone; the app itself hasn't signed out and
  // still shows the chat.
  for (const { id } of sessions.where({ user_id: service.as("Mia").user.id })) sessions.remove(id);
  service.dropConnections("mia");
  await app.receive(service.signInLink("mia"));
  await comesHome(app, "Mia");
  await openChat();
  // Written on the service while the chat is already open. Nothing is reloaded afterwards, so the
  // message can appear only if the chat still receives what is new.
  service.as("Max").write("Mia and Max", "Still with us?");
  await expect(page.getByText("Still with us?", { exact: true })).toBeVisible();
});

test("a signed-in user who joins a further project by its code lands in that one", async ({ app }) => {
  const { page, service } = app;
  const { projects } = service.records;
  // Makes another project the last one used, so that landing in Orchard can be due to the code
  // alone.
  service.as("Mia").user.last_accessed_project_id = projects.first({ name: "Lighthouse" })?.id ?? null;
  await app.signIn("mia");
  await comesHome(app, "Mia");
  await app.receive("/?project_code=ORCH33");
  await app.press("Already have a profile?");
  await page.getByRole("textbox", { name: /mail/i }).last().fill("mia@example.org");
  await page
    .getByRole("textbox", { name: /password/i })
    .last()
    .fill(DEMONSTRATION_PASSWORD);
  await page.keyboard.press("Enter");
  // Orchard begins with slides.
  await expect(page.getByRole("button", { name: "skip" })).toBeVisible();
});

test("an invitation that can be used signs out and leads on, if the user likes", async ({ app }) => {
  const { page } = app;
  await app.signIn("mia");
  await comesHome(app, "Mia");
  // A used invitation has to leave the user at home; the new one below asks before it ends the
  // session.
  await app.open("/invitations/used");
  await comesHome(app, "Mia");
  await app.open("/invitations/new");
  await app.press("Sign out");
  // The test never types this name, so the form must have taken it from the invitation.
  await expect(page.getByRole("textbox", { name: "First name" })).toHaveValue("Nell");
});

test("who is signed in comes back into the app from a form that a link has opened", async ({ app }) => {
  const { page, service, texts } = app;
  // English-only projects override the language chosen on this phone.
  for (const partner of service.records.partners.all) partner.multilingual_enabled = false;
  await app.signIn("mia");
  await page.evaluate(() => localStorage.setItem("ENGLISH", "cy"));
  for (const link of ["/?project_code=LIGHT3", "/sign-in"]) {
    await app.open(link);
    await expect(page.getByRole("textbox").first(), link).toBeVisible();
    await app.press(texts.APP_NOTICES.SPOKEN.BACK);
    await comesHome(app, "Mia");
    // `texts` keeps the language the test started with, so a heading in the language stored above
    // would fail here.
    await expect(page.getByRole("heading", { name: texts.HEADER_TEXTS.LANDING_SCREEN })).toBeVisible();
  }
});

test("a link to a conversation acts when it arrives, whatever is open, and in no other one", async ({
  app,
}) => {
  const { page, service, texts } = app;
  const appointment = service.records.scheduleCalls.all[0];
  // For channel 7 and appointment 3, `link("accept")` gives "/channels/7?call=3&state=accept".
  const link = (answer: string) =>
    `/channels/${appointment?.channel_id}?call=${appointment?.id}&state=${answer}`;
  const chatWith = (name: string) => page.getByRole("heading", { name, exact: true });
  await app.signIn("mia");
  await comesHome(app, "Mia");
  await app.open(link("decline"));
  const reason = page.getByRole("textbox", { name: texts.SCHEDULE_SCREEN.DECLINE_REASON_MESSAGE });
  await expect(reason).toBeVisible();
  // Closing the question for a reason must not decline anything; the state is compared further
  // down.
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await expect(chatWith("Max Moor")).toBeVisible();

  await app.press("menu");
  // Goes to a different conversation first, so that the link has to switch back to the right one.
  await app.press(/^Everybody/);
  await expect(chatWith("Everybody")).toBeVisible();
  // Prepares a refusal for the first attempt to accept. The menu is then left open on purpose, so
  // that the link arrives on top of it.
  service.next("PUT", "schedule_calls", { status: 422, body: { errors: [{ title: "Too early" }] } });
  await app.press("menu");
  await app.receive(link("accept"));
  await expect(chatWith("Max Moor")).toBeVisible();
  await expect(page.getByRole("button", { name: "Sign out" })).toBeHidden();
  await expect(page.getByText("Too early")).toBeVisible();

  // Neither the decline that was broken off nor the refused attempt may have changed the record.
  expect(appointment?.state).toBe("pending");
  await app.receive(link("accept"));
  // The request may still be under way when `receive` returns, so the state is read again until it
  // has changed.
  await expect.poll(() => appointment?.state).toBe("accepted");
});

test("no link and no notification leads past a survey that has to be done first", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await app.signIn("ben");
  await expect(page.getByText("Get ready for mentoring")).toBeVisible();
  const [conversation] = service.records.channelUsers.where({ user_id: service.as("Ben").user.id });
  const { id, project_id } = service.records.channels.get(conversation?.channel_id);
  // Functions rather than calls, so that each way is tried in its turn and not while the array is
  // built.
  const ways = [
    () => app.receive(`/channels/${id}`),
    () => app.tapNotification({ channel_id: String(id), project_id, project_name: "Lighthouse" }),
  ];
  for (const leadOn of ways) {
    await leadOn();
    await expect(page.getByRole("dialog")).toContainText(texts.OPEN_SURVEY_INCOMPLETE);
    // No button is named, which works only as long as the dialog has exactly one: Playwright
    // refuses to click an ambiguous match.
    await page.getByRole("dialog").getByRole("button").click();
    await expect(page.getByText("Get ready for mentoring")).toBeVisible();
  }
});

test("a link that is opened while the app still starts is followed once it stands", async ({ app }) => {
  const { page, service } = app;
  await app.signIn("mia");
  await comesHome(app, "Mia");
  // Set before the reload, so that the answer is held back for a second and the link arrives while
  // the app still waits for it.
  service.next("GET", "v2/project_users", { delay: 1_000 });
  await app.reload();
  await app.receive(`/channels/${service.records.scheduleCalls.all[0]?.channel_id}`);
  await expect(page.getByRole("heading", { name: "Max Moor", exact: true })).toBeVisible();
});
