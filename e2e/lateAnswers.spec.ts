/*
 * Checks that an answer which comes late, is refused or doesn't come at all neither leads people
 * away from where they are nor loses what they should see. The first group delays the answer to
 * one action, opens a conversation from a notification meanwhile and looks whether a half-written
 * message survives. The second group asks for another project while a saving of two requests is
 * under way, the second of which is refused. The last test leaves a request unanswered.
 */
import type { App } from "./support/app.ts";
import { choosePicture, openProfile } from "./support/profile.ts";
import { expect, test } from "./support/test.ts";

/** Taps a notification about a message from the support team. */
async function hearFromSupport(app: App, person: string, project_name: string) {
  const { channels, channelUsers, projects } = app.service.records;
  const project_id = projects.first({ name: project_name })?.id;
  // Narrows the channels down to the person's own, then to the support channel of the given
  // project, since one person can have such channels in several projects.
  const own = channelUsers.where({ user_id: app.service.as(person).user.id });
  const channel = own
    .map(({ channel_id }) => channels.get(channel_id))
    .find((each) => each.project_id === project_id && each.channel_type === "support");
  await app.tapNotification({ channel_id: String(channel?.id), project_id, project_name });
}

/**
 * `before` goes as far as the button at normal speed, and `press` sets off the one request that
 * `slow` names.
 */
interface Case {
  person: string;
  project: string;
  /** The way to the button. */
  before?: (app: App) => Promise<unknown>;
  press: (app: App) => Promise<unknown>;
  /**
   * The path is given to the service and also searched for in the address after a slash, so it is
   * written without a leading one.
   */
  slow: [method: string, path: string];
}

const cases: Record<string, Case> = {
  "an activity": {
    person: "Mia",
    project: "Lighthouse",
    async before(app) {
      await app.press("menu");
      await app.press("Activities");
    },
    press: (app) => app.press(`${app.texts.ACTIVITIES_SCREEN.DO_ACTIVITY}: How others chose`),
    slow: ["POST", "project_user_activities"],
  },
  "a mentee's answers": {
    person: "Max",
    project: "Lighthouse",
    async before(app) {
      // The link needs the id of an activity that is really completed, so it is taken from the
      // records and sent as a message from Sam.
      const [run] = app.service.records.projectUserActivities.where({ state: "completed" });
      const link = `(Review it now|<https://tavora.example/review/${run?.id}>)`;
      app.service.as("Sam").write("Sam and Max", `Done! ${link}`);
      await app.press("menu");
      await app.press("Sam Reed");
    },
    // The message was written just now, so its link is the last one with these words.
    press: ({ page, texts }) => page.getByText(texts.MESSAGE_SCREEN.REVIEW_IT_NOW.trim()).last().click(),
    slow: ["GET", "project_user_activities"],
  },
  "the experts": {
    person: "Mia",
    project: "Lighthouse",
    before: (app) => app.press("menu"),
    press: (app) => app.press(/^Ask the/),
    slow: ["GET", "ask_graduates"],
  },
  "another project": {
    person: "Mia",
    project: "Lighthouse",
    // Here the slow step is itself a tapped notification, into Crossroads; the second one, from
    // Lighthouse, has to win.
    press: (app) => hearFromSupport(app, "Mia", "Crossroads"),
    slow: ["GET", "v2/projects"],
  },
  "the chosen mentor": {
    person: "Leo",
    project: "Lighthouse",
    async before(app) {
      await app.press(app.texts.MENTEE_TYPEFORM.FIND_MENTOR);
      await app.press(/: Liz East/);
      await app.press(app.texts.MENTOR_CARD.CHOOSE_AS_MENTOR);
    },
    press: (app) => app.press(app.texts.MENTOR_DETAIL.CONFIRM),
    slow: ["POST", "project_matches"],
  },
  "the first page after the introduction": {
    person: "Amy",
    project: "Orchard",
    press: (app) => app.press("skip"),
    slow: ["PATCH", "project_users"],
  },
  "the dashboard after the farewell": {
    person: "Hal",
    project: "Harvest",
    async before(app) {
      await app.press("Exit questionnaire");
      await app.page.frameLocator("iframe").getByRole("button", { name: "Submit" }).click();
    },
    press: (app) => app.press("Back to dashboard"),
    slow: ["PATCH", "project_users"],
  },
};

for (const [what, { person, project, before, press, slow }] of Object.entries(cases)) {
  test(`${what} may come late: nobody is led away from a conversation opened meanwhile`, async ({
    app,
    service,
  }) => {
    const { page } = app;
    await app.signIn(person.toLowerCase());
    await expect(page.getByRole("button", { name: /^(menu|skip)$/ })).toBeVisible();
    await before?.(app);
    const [method, path] = slow;
    // Set after `before`, or a request on the way to the button could use up the delay.
    service.next(method, path, { delay: 2_500 });
    // Listening starts before the press, because a request sent earlier would be missed.
    const request = page.waitForRequest(
      (each) => each.method() === method && each.url().includes(`/${path}`),
    );
    await press(app);
    await request;
    await hearFromSupport(app, person, project);
    const field = page.getByRole("textbox", { name: /^Message/ });
    await field.fill("Hello");
    // Waits for the late answer itself and then a second more, so that the app has had time to act
    // on it.
    await (await request).response();
    await page.waitForTimeout(1_000);
    // A screen left behind can stay in the page, so being in view is checked and not mere
    // existence. The kept text shows that the field wasn't emptied or built anew.
    await expect(field).toBeInViewport();
    await expect(field).toHaveValue("Hello");
  });
}

/** Savings of two requests, of which the first is slow and the second is refused. */
const chains: Record<string, { slow: Case["slow"]; refused: Case["slow"]; send: Case["press"] }> = {
  "a profile": {
    slow: ["GET", "users"],
    refused: ["PUT", "users"],
    async send(app) {
      await app.page.getByRole("textbox", { name: "Last name", exact: true }).fill("Forest");
      await app.press("Update Profile Info");
    },
  },
  "a picture": {
    slow: ["POST", "files"],
    refused: ["PUT", "users"],
    async send(app) {
      await app.press("Change profile picture");
      await choosePicture(app, () => app.press("Photo Library"));
    },
  },
  "an assignment": {
    slow: ["POST", "files"],
    refused: ["POST", "assignments"],
    async send(app) {
      // Presses the three controls one after the other, as each leads to the next.
      for (const control of ["menu", "Assignments", "Upload Assignment"]) await app.press(control);
      await choosePicture(app, () => app.press("Files"));
      await app.page.getByRole("dialog").getByRole("button", { name: "Upload" }).click();
    },
  },
};

for (const [what, { slow, refused, send }] of Object.entries(chains)) {
  test(`a switch of projects waits for all of ${what}, and gives way to its refusal`, async ({
    app,
    service,
  }) => {
    const { page, texts } = app;
    await app.signIn("mia");
    await openProfile(app);
    // Prepared after the profile is open, since opening it may ask for the same path and would
    // take the slow answer.
    service.next(...slow, { delay: 2_000 });
    service.next(...refused, { status: 422, delay: 300, body: { errors: [{ detail: "Not now" }] } });
    const asked = () =>
      service.requests.filter(({ method, path }) => method === slow[0] && path.startsWith(slow[1]));
    const before = asked().length;
    await send(app);
    // The switch has to be asked for while the first request is still waiting. Comparing with the
    // earlier count shows that this request was sent by the saving.
    await expect.poll(() => asked().length).toBeGreaterThan(before);
    await hearFromSupport(app, "Mia", "Crossroads");
    const refusal = page.getByText("Not now").or(page.getByText(texts.APP_NOTICES.UPLOAD_FAILED));
    await expect(refusal).toBeVisible();
    // A second look after a pause: a switch carried out late would take the refusal off the
    // screen.
    await page.waitForTimeout(1_000);
    await expect(refusal).toBeVisible();
    // The stored choice shows that the switch was given up and not just put off. When nothing is
    // stored, the empty text passes as well.
    expect(await page.evaluate(() => localStorage.PROJECT_SWITCHER_DATA ?? "")).not.toContain("Crossroads");
  });
}

test("the introduction ends although the server never answers", async ({ app, service }) => {
  const { page, texts } = app;
  await app.signIn("amy");
  await expect(page.getByRole("button", { name: "skip" })).toBeVisible();
  // The answer stays out for good, so the app has to go on by itself; the longer timeout below
  // leaves it time to stop waiting.
  service.next("PATCH", "project_users", { noReply: true });
  await app.press("skip");
  const begin = page.getByRole("button", { name: texts.ONBOARDING_SCREEN.LETS_GO });
  await expect(begin).toBeVisible({ timeout: 9_000 });
});
