/*
 * Signs test people into the app in a browser and checks what home shows each of them and where it
 * leads: to surveys, conversations, dashboards, a project's feed. Each test works from two sides.
 * Through `app` it presses and reads what a person would, and through `service` it changes
 * records, delays or refuses coming answers and reads the log of requests. Timing matters
 * throughout: records and prepared answers are set before the step that asks for them, and a wait
 * for a request or a visible text comes before a check that something is absent.
 */
import type { Service } from "../service/index.ts";
import { match, mentoringChannels } from "../service/membership.ts";
import type { App } from "./support/app.ts";
import { expect, test } from "./support/test.ts";

/**
 * The same text can be in the page several times, and Playwright refuses to assert on a locator
 * with several matches, so this narrows it to the first visible one. With `toBeHidden` the result
 * therefore means that no visible element has the text, while hidden copies may exist.
 */
const words = ({ page }: App, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first();

// Each pair becomes a test of its own. `as const` keeps the pairs as tuples, so that `said` stays
// a text or a pattern; Meg's is a pattern because either of two greetings will do.
for (const [person, said] of [
  ["ben", "Get ready for mentoring"],
  ["sam", "Your mentoring project is coming to an end"],
  ["eva", "You're almost at the end of your mentoring journey"],
  ["hal", "You have almost arrived at the end"],
  ["ivy", "Our team is currently reviewing"],
  ["zoe", "You have earned a badge"],
  ["jon", "My mentees"],
  ["liz", "Happy Mentoring!"],
  ["meg", /good to see you|what's new with you/],
  ["finn", "been where you are"],
] as const) {
  test(`${person} comes to a home of their own`, async ({ app }) => {
    await app.signIn(person);
    await expect(words(app, said)).toBeVisible();
  });
}

test("whoever leaves a survey half done finds it again, and home is loaded anew once", async ({
  app,
  service,
}) => {
  await app.signIn("ben");
  await app.press("Start");
  // Home has to be gone before the log is emptied, or a load from the first visit could be counted
  // as one from the return.
  await expect(app.page.getByRole("heading", { name: app.texts.HEADER_TEXTS.LANDING_SCREEN })).toBeHidden();
  // Empties the log in place, so that the count below starts with the way back.
  service.requests.length = 0;
  await app.press("Go Back");
  await expect(words(app, "Get ready for mentoring")).toBeVisible();
  const loads = () => service.requests.filter(({ path }) => path.startsWith("v2/projects")).length;
  await expect.poll(loads).toBe(1);
  // The detour through the notifications must not load home again: the count is still 1
  // afterwards, not 2.
  await app.press("notification icon");
  await app.press("Go Back");
  await expect(words(app, "Get ready for mentoring")).toBeVisible();
  expect(loads()).toBe(1);
});

test("without an answer home still greets and leads into the conversations, and fills in later", async ({
  app,
}) => {
  const { page, texts } = app;
  // The browser answers these requests itself, so they don't reach the service, and home has to
  // manage with an error.
  await page.route("**/landing_pages*", (route) => route.fulfill({ status: 500, json: { errors: [] } }));
  await app.signIn("mia");
  await expect(words(app, texts.GENERIC_LANDING_PAGE.INTRO)).toBeVisible();
  await app.expectAccessible();
  // Waits for handlers that are still running, so that the request sent by Retry goes to the
  // service and isn't caught by the old route.
  await page.unrouteAll({ behavior: "wait" });
  await app.press(texts.RETRY);
  await expect(words(app, "been where you are")).toBeVisible();

  // The second way to be without an answer is to start offline. Here nobody presses Retry: the
  // return of the connection alone has to fill the page in.
  await app.goOffline();
  await app.reload();
  await expect(words(app, texts.GENERIC_LANDING_PAGE.INTRO)).toBeVisible();
  await app.goOnline();
  await expect(words(app, "been where you are")).toBeVisible();
  await app.press(texts.GENERIC_LANDING_PAGE.TAKE_ME_TO_CONVERSATIONS);
  await expect(page.getByRole("heading", { name: "Max Moor" })).toBeVisible();
});

test("home speaks the language that was chosen while it was loaded", async ({ app, service }) => {
  // Done for every partner and before signing in, so that it holds whichever partner Meg belongs
  // to and is there at the first load.
  for (const { id } of service.records.partners.all)
    service.records.partners.change(id, { multilingual_enabled: true });
  // Holds the answer back for two seconds, which leaves time to change the language while the
  // request is under way.
  service.next("GET", "generic_landing_pages", { delay: 2_000 });
  // The page doesn't wait for the experts, which it doesn't show.
  service.next("GET", "ask_graduates", { noReply: true });
  await app.signIn("meg");
  // The language may be changed only after the request has left; otherwise home would simply be
  // loaded in the new language and the test would show nothing.
  await expect
    .poll(() => service.requests.some(({ path }) => path.endsWith("generic_landing_pages")))
    .toBe(true);
  await app.press("menu");
  await app.press("Cymraeg");
  await expect(words(app, /braf dy weld di|beth sy'n newydd/)).toBeVisible();
});

test("that there are no mentors left is said at home only", async ({ app, service }) => {
  const { page, texts } = app;
  const { projects, projectUsers } = service.records;
  const notice = page.getByText(texts.TOAST_MESSAGES.MENTOR_MATCHING_TOOL);
  // Projects and memberships are both changed before signing in, so that the first load already
  // finds that no mentor can be had.
  for (const { id } of projects.all)
    projects.change(id, { typeform_enabled: true, matching_enabled: false, current_survey: null });
  for (const { id } of projectUsers.where({ user_id: service.as("Mia").user.id }))
    projectUsers.change(id, { state: "unmatched", survey_state: "unstarted" });
  await app.signIn("mia");
  await expect(notice).toBeVisible();
  await app.press("menu");
  await app.press("Communities");
  // The message stays visible long enough to read.
  await expect(notice).toBeHidden({ timeout: 15_000 });
  await app.goOffline();
  // Emptied while offline, so that an `ask_graduates` found below was sent after the connection
  // came back.
  service.requests.length = 0;
  await app.goOnline();
  await expect.poll(() => service.requests.some(({ path }) => path.endsWith("ask_graduates"))).toBe(true);
  // `toBeHidden` passes at once when nothing is there. The request shows that the app is loading
  // again, and the pause gives a wrongly repeated notice time to appear.
  await page.waitForTimeout(300);
  await expect(notice).toBeHidden();
});

test("a coordinator's page has no other title before its own has come", async ({ app, service }) => {
  // The two checks below have to fall within these two seconds, before the page's own title can
  // arrive.
  service.next("GET", "landing_pages", { delay: 2_000 });
  await app.signIn("carol");
  await expect(app.page.getByRole("progressbar", { name: app.texts.APP_NOTICES.LOADING })).toBeVisible();
  // Checked after the progress bar has been seen, so that the absence is that of a page still
  // loading and not of one not yet drawn.
  await expect(app.page.getByText("Welcome to mentoring")).toBeHidden();
  await expect(words(app, "Lighthouse for coordinators")).toBeVisible();
});

test("a mentee's dashboard tells what is new once, and doesn't take a failure for nothing done", async ({
  app,
  service,
}) => {
  const { page } = app;
  const member = service.records.projectUsers.first({ user_id: service.as("Zoe").user.id });
  // A function and not a value, because the record is read again at each poll while the app
  // changes it.
  const details = () => service.records.dashboardDetails.first({ project_user_id: member?.id });
  await page.route("**/dashboard_details/*", (route) => route.fulfill({ status: 500, json: { errors: [] } }));
  await app.signIn("zoe");
  await expect(words(app, "the progress couldn't be loaded")).toBeVisible();
  // A failed load must not look like a count of zero, such as "0 of 5".
  await expect(words(app, /0 of/)).toBeHidden();
  await page.unrouteAll({ behavior: "wait" });
  await app.press("Retry");

  // A badge that the server hasn't marked as seen is shown again.
  const closeBadge = () => page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  // The first closing hides the badge on the screen, but the service refuses to note it. After
  // pulling down, the badge is there again, and the second closing gets through, which sets
  // `show_badge` to false.
  service.next("PUT", "dashboard_details", { status: 500 });
  await closeBadge();
  await expect(page.getByRole("dialog")).toBeHidden();
  await app.pullDown();
  await closeBadge();
  await expect.poll(() => details()?.show_badge).toBe(false);
  // The two marks are separate: closing the badge leaves the news of the goal standing until the
  // personal goal is opened at the end of the test.
  expect(details()?.show_goal_unlocked).toBe(true);
  await expect(words(app, "2 of 5")).toBeVisible();
  await app.expectAccessible();

  // With the dialog gone, the first Close belongs to the introduction on the dashboard. Closing it
  // clears the mark for the dashboard and must leave the one for the personal page.
  await page.getByRole("button", { name: "Close" }).first().click();
  await expect
    .poll(() => service.records.projectUsers.get(member?.id))
    .toMatchObject({
      buddy_intro_dashboard: false,
      buddy_intro_personal: true,
    });
  // A badge already seen can still be opened from its week.
  await app.press("Week 5: badge earned");
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();

  await app.press("Personal goal");
  await expect.poll(() => details()?.show_goal_unlocked).toBe(false);
});

test("whoever has done nothing yet, and whose project says nothing, gets a home all the same", async ({
  app,
  service,
  secondWindow,
}) => {
  const { texts } = app;
  // Answers both kinds of request with an empty list and a success, not with an error. Returning
  // `undefined` leaves other requests to their usual answer.
  service.disturb(({ path }) =>
    /^(dashboard_details|generic_landing_pages)/.test(path) ? { body: { data: [] } } : undefined,
  );
  await app.signIn("zoe");
  await expect(words(app, "0 of 0")).toBeVisible();
  await app.press(texts.DASHBOARD_SCREEN.CHAT_WITH_MY_MENTOR);
  await expect(app.page.getByRole("heading", { name: "Jon South" })).toBeVisible();

  const meg = await secondWindow("meg");
  await expect(words(meg, texts.GENERIC_LANDING_PAGE.INTRO)).toBeVisible();
  // An empty answer is still an answer, so home greets Meg in general words without offering to
  // try again, unlike after a failure.
  await expect(meg.page.getByRole("button", { name: texts.RETRY })).toBeHidden();
});

/**
 * Sends the event by hand that a browser sends when a page is hidden or shown. The page's
 * visibility itself doesn't change.
 */
const lookAtPhone = ({ page }: App) =>
  page.evaluate(() => document.dispatchEvent(new Event("visibilitychange")));
async function lookNextDay(app: App) {
  // The service's clock moves first and the page's clock is then set to the same time, so that
  // both agree on the date. The event comes last, because whoever listens for it reads the clock
  // at that moment.
  app.service.letPass(1);
  await app.page.clock.setSystemTime(app.service.records.clock.time);
  await lookAtPhone(app);
}

test("a dashboard that the phone has kept overnight is loaded anew", async ({ app, service }) => {
  await app.signIn("zoe");
  await expect(words(app, "2 of 5")).toBeVisible();
  const loads = () => service.requests.filter(({ path }) => path.startsWith("dashboard_details")).length;
  // Counted from here, since the first showing has already caused loads of its own.
  const before = loads();
  // Of three looks only the middle one falls on a new day, so the count may grow by one: not on
  // the same day before it, nor on the second look of the new day.
  await lookAtPhone(app);
  await lookNextDay(app);
  await lookAtPhone(app);
  await expect.poll(loads).toBe(before + 1);
});

test("what was today is so no longer on the next day", async ({ app, secondWindow }) => {
  await app.signIn("jon");
  const seen = words(app, "Last active:");
  // Kept as a string, because the locator reads the page anew at each use and would otherwise be
  // compared with itself.
  const before = await seen.innerText();
  await lookNextDay(app);
  await expect(seen).not.toHaveText(before);

  const feed = await secondWindow("carol");
  await feed.press("menu");
  await feed.press("Project Switcher");
  await feed.press("Oak Fund: Crossroads");
  const written = words(feed, /Posted/);
  const then = await written.innerText();
  // The second window has a page clock of its own, so it needs its own step to the next day.
  await lookNextDay(feed);
  await expect(written).not.toHaveText(then);
});

test("a mentor sees who ends soon, how each mentee gets on, and writes to them", async ({ app, service }) => {
  const { page } = app;
  await app.signIn("gus");
  await expect(words(app, "Mentees ending soon")).toBeVisible();
  const names = page.getByRole("heading", { name: /^(Ella|Theo|Kit)$/ });
  // With a list, `toHaveText` checks number and order too: exactly these three, and Ella first, on
  // which the presses of the first "View dashboard" below rely.
  await expect(names).toHaveText(["Ella", "Theo", "Kit"]);
  // One request has to serve all three mentees, not one request each.
  expect(service.requests.filter(({ path }) => path.startsWith("mentor_dashboards"))).toHaveLength(1);
  await expect(page.getByRole("button", { name: "View wrap-up" })).toHaveCount(2);
  await app.expectAccessible();

  await page.getByRole("button", { name: "View dashboard" }).first().click();
  await expect(page.getByRole("heading", { name: "Ella's dashboard" })).toBeVisible();
  // The drawer keeps the screen mounted, so it must replace stale data.
  const ella = service.records.projectUsers.first({ user_id: service.as("Ella").user.id });
  const steps = service.records.projectUserGoalActions.where({ project_user_id: ella?.id });
  await app.press("menu");
  await app.press("My dashboard");
  // Removed while another screen is in front, so that the steps shown on the first visit are stale
  // on the second.
  for (const { id } of steps) service.records.projectUserGoalActions.remove(id);
  await page.getByRole("button", { name: "View dashboard" }).first().click();
  await expect(words(app, "0 of 0")).toBeVisible();
  await app.press("Chat to Ella");
  await expect(page.getByRole("heading", { name: "Ella Frost" })).toBeVisible();
});

test("going to a connection project leads to its feed, and from there to all that it tells of", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await app.signIn("carol");
  await app.press("menu");
  await app.press("Project Switcher");
  await app.press("Archived");
  await expect(words(app, texts.PROJECT_LIST_SCREEN.NO_RECORDS_FOUND)).toBeVisible();
  await app.press("Active");
  // Pressing the selected tab again reloads the list.
  const loads = () => service.requests.filter(({ query }) => query["filter[is_archived]"] === "false").length;
  // Waiting for two loads first makes sure that the third comes from the press that follows.
  await expect.poll(loads).toBe(2);
  await app.press("Active");
  await expect.poll(loads).toBe(3);
  await app.press("Oak Fund: Crossroads");
  await expect(words(app, "Hi Carol! Here is what's new")).toBeVisible();
  await app.expectAccessible();
  await app.press("Register for event");
  await expect(page.getByRole("heading", { name: "Register Event" })).toBeVisible();
  await app.press("Go Back");
  await app.press("Submit my article");
  await expect(page.getByRole("heading", { name: texts.HEADER_TEXTS.LANDING_SCREEN })).toBeHidden();

  // After the event its invitation is hidden.
  for (const { id } of service.records.connectionLandingPages.all)
    service.records.connectionLandingPages.change(id, { event_end_time: "2025-01-05T15:00:00.000Z" });
  await app.reload();
  // Seeing the article's invitation first proves that the feed has loaded, so the event's absence
  // means something.
  await expect(words(app, "Submit an article")).toBeVisible();
  await expect(words(app, "Meet an engineer")).toBeHidden();
});

/** Staff match two people of Orchard, in place of the mentee's present mentor. Returns the new conversation. */
function giveMentor({ as, records }: Service, mentee: string, mentor: string) {
  // Names are looked up within this project, so both people have to be members of Orchard;
  // otherwise the function throws and the test stops here rather than at a puzzling later step.
  const project_id = records.projects.first({ name: "Orchard" })?.id;
  const [one, other] = [mentee, mentor].map((name) =>
    records.projectUsers.first({ project_id, user_id: as(name).user.id }),
  );
  if (!one || !other) throw new Error("They aren't in one project");
  // Takes everybody out of the mentee's present mentoring conversations before the new match is
  // made, so that the old mentor's conversation can't be found in place of the new one. The
  // channels themselves aren't removed here.
  for (const { id } of mentoringChannels(records, one))
    for (const row of records.channelUsers.where({ channel_id: id })) records.channelUsers.remove(row.id);
  return match(records, one, other).id;
}

test("a mentee who is matched while she answers the survey meets her mentor, not the group", async ({
  app,
  service,
}) => {
  await app.signIn("amy");
  await app.press("skip");
  await app.press("Let's go");
  // Comes after the survey was opened and before it is sent, so what the app loaded at the start
  // knows of no mentor.
  giveMentor(service, "amy", "liz");
  await app.page.frameLocator("iframe").getByRole("button", { name: "Submit" }).click();
  await app.press("Next");
  await app.press("Continue");
  await expect(app.page.getByRole("heading", { name: "Liz East" })).toBeVisible();
});

test("a mentee whose mentor is changed while the app is open writes to the new one", async ({
  app,
  service,
}) => {
  const { page } = app;
  await app.signIn("zoe");
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  const goTo = async (entry: string) => {
    await app.press("menu");
    await app.press(entry);
  };
  await goTo("My profile");
  giveMentor(service, "zoe", "liz");
  // Remembers how long the log is, so that `isAsked` looks only at requests made after the change
  // of mentor.
  const { length } = service.requests;
  await goTo("My dashboard");
  const isAsked = () => service.requests.slice(length).some(({ path }) => path === "v3/channel_users");
  await expect.poll(isAsked).toBe(true);
  await app.press("Chat to my mentor");
  await expect(page.getByRole("heading", { name: "Liz East" })).toBeVisible();

  // Private notes, too, even if the change comes while she selects them.
  await goTo("My dashboard");
  await app.press("Personal goal");
  await app.press("Open: Join a club");
  await app.press("Write notes");
  await page.getByRole("textbox").fill("I was afraid.");
  await app.press("ADD");
  await page.getByRole("checkbox", { name: "I was afraid." }).click();
  // The note is already selected when the mentor changes from Liz to Jon, so both the greeting and
  // the conversation have to follow the match at the time of sharing.
  giveMentor(service, "zoe", "jon");
  await app.press("Share with mentor");
  await expect(page.getByRole("textbox")).toHaveValue(/^Hi Jon,/);
  await app.press("SEND");
  await app.press("GO TO CHANNELS");
  await expect(page.getByRole("heading", { name: "Jon South" })).toBeVisible();
  await expect(words(app, /I was afraid\./)).toBeVisible();
});

for (const mentor of ["jon", "liz"]) {
  test(`a new mentee writes, and ${mentor} finds the words and the person without pulling anything down`, async ({
    app,
    service,
  }) => {
    const { page } = app;
    // Starts listening before signing in, since a socket opened earlier would be missed. The match
    // is made only after a frame has come in, so the news has to reach an app that is already
    // connected.
    const connected = page
      .waitForEvent("websocket")
      .then((socket) => socket.waitForEvent("framereceived", ({ payload }) => payload.includes('"update"')));
    await app.signIn(mentor);
    await connected;
    const id = giveMentor(service, "leo", mentor);
    service.as("leo").write(id, "Hello, I'm Leo");
    await expect(page.getByRole("heading", { name: "Leo" })).toBeVisible();
    await app.press("menu");
    // The menu has to know both the name and that there is something unread, though the page was
    // neither reloaded nor pulled down.
    await expect(page.getByRole("button", { name: /^Leo.*unread/ })).toBeVisible();
  });
}

test("the bell counts only the notifications of the current project", async ({ app, service }) => {
  const bell = app.page.getByRole("button", { name: /^notification icon/ });
  await app.signIn("mia");
  await expect(bell).toHaveAccessibleName(/unread/);
  await app.press("menu");
  await app.press("Project Switcher");
  await app.press("Oak Fund: Crossroads");
  // Query values are compared as text, so the number has to become a string.
  const crossroads = String(service.records.projects.first({ name: "Crossroads" })?.id);
  const isCounted = () =>
    service.requests.some(
      ({ path, query }) => path === "user_notifications" && query["filter[project_id]"] === crossroads,
    );
  await expect.poll(isCounted).toBe(true);
  // A plain string has to match the whole name, so this fails while "unread" is still part of it.
  await expect(bell).toHaveAccessibleName("notification icon");
  // The live number is that of the other project.
  service.next("GET", "user_notifications", { delay: 1_000 });
  service.awardBadge("Mia", "Lighthouse", 5);
  await expect(bell).toHaveAccessibleName(/unread/);
  await expect(bell).toHaveAccessibleName("notification icon");
});

test("a mentor who starts the app in a tunnel sees the mentees' goals, too, when there is light again", async ({
  app,
}) => {
  const { page } = app;
  await app.signIn("jon");
  await expect(page.getByRole("button", { name: "View dashboard" })).toBeVisible();
  await app.goOffline();
  await app.reload();
  await expect(page.getByRole("button", { name: "menu", exact: true })).toBeVisible();
  // Gives the start without a connection time to fail, so that the goals have to come from a new
  // attempt once it is back.
  await page.waitForTimeout(500);
  await app.goOnline();
  await expect(page.getByText("Talk to people I don't know")).toBeVisible();
});
