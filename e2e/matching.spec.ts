/*
 * Covers the way to a mentoring match from both sides: mentees take surveys, search and choose,
 * mentors write the profile by which they are found. The first group runs in English and in Welsh.
 * Many tests provoke trouble through the service: `next` prepares the answer to one coming
 * request, `disturb` keeps a rule until it is replaced or lifted. They then check that the same
 * step can be repeated without losing or doubling anything. Other tests delay an answer and go
 * elsewhere meanwhile, to see that it doesn't pull the user back when it comes.
 */
import { joinProject } from "../service/membership.ts";
import type { App, Language } from "./support/app.ts";
import { pressTwice } from "./support/hand.ts";
import { openProfile } from "./support/profile.ts";
import { expect, test } from "./support/test.ts";

/**
 * The survey is a page inside an iframe, so its button has to be sought there. The pattern covers
 * both languages of the tests.
 */
const submitForm = ({ page }: App) =>
  page
    .frameLocator("iframe")
    .getByRole("button", { name: /Submit|Cyflwyno/ })
    .click();

const write = async (app: App, text: string) => {
  await app.page.getByRole("textbox").fill(text);
  await app.press("Send message");
  await expect(app.page.getByText(text)).toBeVisible();
};

/** Selects answers by position, which is the same in every language. */
const tick = async ({ page }: App, ...places: number[]) => {
  // Positions start at 0 and run through all checkboxes of the page, across its questions. A click
  // toggles, so a place that is already ticked would be cleared.
  for (const place of places) await page.getByRole("checkbox").nth(place).click();
};

const languages = ["en", "cy"] satisfies Language[];
// Everything in this block runs once per language, so labels that are translated come from
// `texts`, while the names of people stay as they are.
for (const language of languages) {
  test.describe(language, () => {
    test.use({ language });

    test("a new mentee takes the survey and the quiz, meets somebody faster, and writes to the mentor", async ({
      app,
      service,
    }) => {
      const { page, texts } = app;
      await app.signIn("ben");
      await app.press(texts.SURVEY_LANDING_PAGE.START);
      await submitForm(app);
      await expect(page.getByText(texts.TOAST_MESSAGES.SURVEY_TYPEFORM_TOAST_MESSAGE)).toBeVisible();

      await app.press(texts.MENTEE_TYPEFORM.FIND_MENTOR);
      // Prepared before the form is sent, because sending it leads to the search for mentors. Only
      // one request fails, so the retry gets through.
      service.next("POST", "matching_users", { status: 500 });
      await submitForm(app);
      await expect(page.getByText(texts.TOAST_MESSAGES.MATCHING_TOAST_MESSAGE)).toBeVisible();
      await app.press(texts.RETRY);
      // The first choice is a mentor who is no longer free. The refusal has to take her off the
      // list, and another choice must still be possible.
      await app.press(/: Vera Taken/);
      await app.press(texts.MENTOR_CARD.CHOOSE_AS_MENTOR);
      await app.press(texts.MENTOR_DETAIL.CONFIRM);
      await expect(page.getByText(texts.TOAST_MESSAGES.MENTOR_UNAVAILABLE)).toBeVisible();
      await expect(page.getByRole("button", { name: /: Vera Taken/ })).toBeHidden();

      await app.press(/: Mair Owen/);
      await app.expectAccessible();
      await app.press(texts.MENTOR_CARD.CHOOSE_AS_MENTOR);
      await app.press(texts.MENTOR_DETAIL.CONFIRM);
      await expect(page.getByText(texts.TOAST_MESSAGES.MENTEE_MATCHED_SUCCESSFULLY)).toBeVisible();
      await write(app, "Hello Mair!");
    });

    test("a new mentee of an automated programme goes from the profile builder to the first message", async ({
      app,
      service,
    }) => {
      const { page, texts } = app;
      const words = texts.MATCHING_NOTICES;
      await app.signIn("amy");
      await app.press("skip");
      await app.press(texts.ONBOARDING_SCREEN.LETS_GO);
      await submitForm(app);
      await app.press(texts.PROFILE_BUILDER_SLIDER.NEXT);
      // Has to be set before the button is pressed, as that is what loads the filters.
      service.next("GET", "mentor_filters", { status: 500 });
      await app.press(texts.MENTEE_TYPEFORM.FIND_MY_MENTOR_NOW);
      await app.press(texts.RETRY);

      await app.press(`${words.VIEW_PROFILE}: Liz East`);
      // Without a connection the choice must fail with a message and leave the profile open: the
      // same two buttons are pressed again further down.
      await app.goOffline();
      await app.press(texts.MENTOR_CARD.CHOOSE_AS_MENTOR);
      await app.press(texts.MENTOR_DETAIL.CONFIRM);
      await expect(page.getByText(texts.NETWORK_ERROR)).toBeVisible();
      await app.press("Dismiss");
      await app.goOnline();
      // The match is created, but the response is lost.
      service.next("POST", "project_matches", { cut: true, takesEffect: true });
      await app.press(texts.MENTOR_CARD.CHOOSE_AS_MENTOR);
      await app.press(texts.MENTOR_DETAIL.CONFIRM);
      // The app has to report success although it never got the answer to its request, and must
      // not take the match that exists by now for a failure.
      await expect(page.getByText(texts.TOAST_MESSAGES.MENTEE_MATCHED_SUCCESSFULLY)).toBeVisible();
      await write(app, "Hello Liz!");
    });

    test("whoever waits for staff to find a mentor can write to the support team", async ({ app }) => {
      await app.signIn("ivy");
      await app.press(app.texts.DRAWER_HEADINGS.SUPPORT_TEAM);
      await write(app, "How long will it take?");
    });

    test("a mentor writes the profile on one page; what the server refuses at first stays and is sent again", async ({
      app,
      service,
    }) => {
      const { page, texts } = app;
      const words = texts.GENERIC_LANDING_PAGE;
      await app.signIn("ida");
      await app.press(texts.MENTEE_TYPEFORM.LETS_GET_STARTED);
      // Pull-to-refresh must not overwrite the draft, nor fail in silence.
      const name = page.getByRole("textbox").first();
      await name.fill("Ida N.");
      // The first pull fails and has to say so in a dialog; the second one finds the service
      // working again.
      service.next("GET", "mentor_profiles", { status: 500, body: { errors: [{ title: "Out of order" }] } });
      await page.mouse.wheel(0, -200);
      await expect(page.getByRole("dialog")).toContainText("Out of order");
      await app.press("Dismiss");
      await page.mouse.wheel(0, -200);
      const loads = () => service.requests.filter(({ path }) => path.startsWith("get_form")).length;
      // Waits for the second request for the form, so that the name is compared after a refresh
      // that could have overwritten it.
      await expect.poll(loads).toBe(2);
      await expect(name).toHaveValue("Ida N.");
      // `trim()` takes off spaces at the ends of the text, which an accessible name doesn't have.
      const biography = page.getByRole("textbox", { name: words.SHORT_BIO.trim() });
      await biography.fill("Ask me about the sea.");
      // Sent too early on purpose: no option has been selected yet, so the form has to complain.
      await app.press(words.SUBMIT_FOR_REVIEW);
      await expect(page.getByRole("dialog")).toContainText(
        texts.VALIDATION_MESSAGES.PLEASE_SELECT_ONE_OPTION,
      );
      await app.press("Dismiss");

      // A job, a subject, a sector and a hobby; then two topics in addition to the saved ones.
      await tick(app, 1, 5, 8, 12, 17, 19);
      await page.getByRole("textbox").nth(3).fill("I like tea.");
      await app.expectAccessible();
      // Only the request for the user's own data is refused, so the profile is saved in part at
      // most.
      service.next("PUT", "users", { status: 500 });
      await app.press(words.SUBMIT_FOR_REVIEW);
      await app.press("Dismiss");
      // Home asks for the profile until all of it is saved, also after a restart.
      await app.reload();
      await app.press(texts.MENTEE_TYPEFORM.LETS_GET_STARTED);
      // The draft has to outlive both the refusal and the restart.
      await expect(biography).toHaveValue("Ask me about the sea.");
      await app.press(words.SUBMIT_FOR_REVIEW);
      await expect(page.getByText(texts.TOAST_MESSAGES.MENTOR_MATCHING_PROFILE)).toBeVisible();
      await expect(page.getByRole("heading", { name: texts.HEADER_TEXTS.LANDING_SCREEN })).toBeVisible();
      const saved = service.requests.filter(({ method, path }) =>
        /^PUT mentor_pro/.test(`${method} ${path}`),
      );
      // The form was submitted twice after it was filled in, yet the mentor profile may be sent
      // only once: what has been saved isn't repeated.
      expect(saved).toHaveLength(1);
      // `toMatchObject` ignores fields that aren't named, and `arrayContaining` allows for the
      // topics that were saved before.
      expect(service.as("Ida").user).toMatchObject({
        biography: "Ask me about the sea.",
        tasks: expect.arrayContaining(["Writing university applications", "Building your CV"]),
      });
    });

    test("a mentor writes the profile page by page, and keeps it through a failure", async ({
      app,
      service,
    }) => {
      const { page, texts } = app;
      const words = texts.CODE_OF_CONDUCT;
      const [membership] = service.records.projectUsers.where({ user_id: service.as("Ray").user.id });
      // Switches on the introductory slides for this mentor before he signs in; the "skip" below
      // depends on them.
      service.records.projectUsers.change(membership?.id, { automation_dashboard_slides: true });
      await app.signIn("ray");
      await app.press("skip");
      await app.press(texts.ONBOARDING_SCREEN.MENTOR.LETS_GET_STARTED);
      // A double press must not skip the next question, or submit the last one unseen.
      const next = () => pressTwice(page.getByRole("button", { name: words.OK, exact: true }));
      const field = page.getByRole("textbox");
      // A string goes into the text field, a list of numbers ticks those places. An empty string
      // leaves the field empty and moves on, which works for questions that may be skipped.
      const answer = async (given: string | number[]) => {
        if (typeof given === "string") await field.fill(given);
        else await tick(app, ...given);
        await next();
      };

      // Goes on without an answer first: the name is required, so the form has to stay and say
      // why.
      await next();
      await expect(page.getByRole("alert")).toHaveText(texts.VALIDATION_MESSAGES.PLEASE_ENTER_TEXT);
      await field.fill("Ray");
      await page.getByRole("button", { name: words.OK, exact: true }).press("Enter");
      // The focus moves to the next question, for screen readers.
      await expect(page.getByRole("heading", { name: /^2\. / })).toBeFocused();
      // Eight answers for questions 2 to 9, one each. If a double press skipped a question, the
      // following answers would land in the wrong fields and the comparison at the end would fail.
      for (const given of ["", "Swansea", [3], [2, 3], [1], [3], "I burn toast.", "I draw maps."])
        await answer(given);
      // The header's back arrow leaves the form; it doesn't go to the previous question. Then the app is restarted, as
      // if an old phone had terminated it.
      await app.press("Go Back");
      await app.reload();
      // The form must open where it was left, since the next answer belongs to the tenth question
      // and not to the first.
      await app.press(texts.ONBOARDING_SCREEN.MENTOR.LETS_GET_STARTED);
      await app.press(texts.MATCHING_NOTICES.SPOKEN.BIOGRAPHY_INFO);
      await app.expectAccessible();
      await app.press("Close");
      await answer("Hello, I'm Ray!");
      // On a small phone the page has to scroll.
      await page.setViewportSize({ width: 320, height: 568 });
      // Three topics aren't enough. The alert asks for four, and place 0 below adds the missing
      // one: 3 + 1 = 4.
      await answer([3, 4, 6]);
      await expect(page.getByRole("alert")).toHaveText(texts.GENERIC_LANDING_PAGE.SELECT_FOUR_TASKS);
      // A ratio of 1 means that the whole alert is in view, although the page is longer than this
      // small screen.
      await expect(page.getByRole("alert")).toBeInViewport({ ratio: 1 });
      await answer([0]);
      // One skill per field, by position: "Drawing" goes into the first, "Maps" into the third.
      for (const [place, skill] of ["Drawing", "Patience", "Maps"].entries())
        await field.nth(place).fill(skill);
      await next();

      // Fails the first attempt only. The second press sends the same answers, so none of them may
      // have been dropped after the failure.
      service.next("PUT", "mentor_profiles", { status: 500 });
      await app.press(words.SUBMIT);
      await expect(page.getByText(texts.TOAST_MESSAGES.UNABLE_TO_UPDATE_MENTOR_PROFILE)).toBeVisible();
      await app.press(words.SUBMIT);
      await expect(page.getByText(words.THANKS_FOR_COMPLETING_YOUR_MENTOR_PROFILE)).toBeVisible();
      expect(service.as("Ray").user).toMatchObject({
        custom_message: "Hello, I'm Ray!",
        biography: "I draw maps.",
      });
      // `at(-1)` takes the newest profile. Ticking places 2 and 3 of the subjects has become
      // [false, false, true, true], one value for each option in order.
      expect(service.records.mentorProfiles.all.at(-1)).toMatchObject({
        submit_for_review: true,
        data: { "field-location": "Swansea", "field-subjects": [false, false, true, true] },
      });
      // Every way out of here opens the dashboard's introduction.
      await app.press("Go Back");
      const { MENTOR_ONBOARDING } = texts.DASHBOARD_SCREEN;
      await expect(
        page.getByText(
          MENTOR_ONBOARDING.NOW_SIT_BACK_AND_RELAX_WE_WILL_LET_YOU_KNOW_WHEN_YOU_HAVE_BEEN_MATCHED_TO_A_MENTEE,
        ),
      ).toBeVisible();
    });
  });
}

test("a mentor whose programme has no form answers what every mentor is asked, and keeps earlier answers", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  // Without a match, `?? {}` leaves `project_user_id` undefined instead of making the
  // destructuring throw.
  const { id: project_user_id } =
    service.records.projectUsers.first({ user_id: service.as("Jon").user.id }) ?? {};
  // A deep copy, because a reference to the record would show later changes in `before` as well,
  // and the comparison at the end would prove nothing.
  const saved = () => structuredClone(service.records.mentorProfiles.first({ project_user_id }));
  const before = saved();
  // A lost connection says nothing about the form.
  service.disturb(({ path }) => (path.startsWith("get_form") ? { cut: true } : undefined));
  await app.signIn("jon");
  await openProfile(app);
  await app.press("Click here to edit your mentor profile");
  await expect(page.getByRole("button", { name: texts.RETRY })).toBeVisible();
  // Replaces the rule above. A 404 is a real answer and means that there is no form, so the app
  // goes on to the general questions; after a cut connection it may only offer to try again.
  service.disturb(({ path }) => (path.startsWith("get_form") ? { status: 404 } : undefined));
  await app.press(texts.RETRY);
  for (const place of [1, 2, 3, 4]) {
    // The number in the heading proves that the last press has led on by one question before the
    // next one is made.
    await expect(page.getByRole("heading", { name: `${place}. ` })).toBeVisible();
    if (place === 3) await tick(app, 0, 1);
    await app.press(texts.CODE_OF_CONDUCT.OK);
  }
  await app.press(texts.GENERIC_LANDING_PAGE.UPDATE_PROFILE_INFO);
  await expect(page.getByText(texts.CODE_OF_CONDUCT.THANKS_FOR_COMPLETING_YOUR_MENTOR_PROFILE)).toBeVisible();
  // After the two clicks on the third page, four topics have to be stored in all.
  expect(service.as("Jon").user.tasks).toHaveLength(4);
  // These answers belong to the user, so the mentor profile with the earlier ones has to be
  // unchanged.
  expect(saved()).toEqual(before);
});

test("a survey whose answer was lost isn't asked for again", async ({ app, service }) => {
  const { page, texts } = app;
  await app.signIn("ben");
  await app.press(texts.SURVEY_LANDING_PAGE.START);
  await expect(page.frameLocator("iframe").getByRole("button")).toBeVisible();
  // Sends the request on, so that the service records the survey, and then drops the answer. With
  // `maxRedirects: 0` the redirect isn't followed, so nothing beyond the submission itself is
  // requested.
  await page.route("**/forms/survey*", async (route) => {
    await route.fetch({ maxRedirects: 0 });
    await route.abort();
  });
  await submitForm(app);
  await expect(page.getByText(texts.NETWORK_ERROR)).toBeVisible();
  // `wait` lets a handler that is still running finish, so that it can't interfere with the retry.
  await page.unrouteAll({ behavior: "wait" });
  // The retry has to find out that the survey is done, instead of showing the form again.
  await app.press(texts.RETRY);
  await expect(page.getByText(texts.TOAST_MESSAGES.SURVEY_TYPEFORM_TOAST_MESSAGE)).toBeVisible();
  await expect(page.getByRole("button", { name: texts.MENTEE_TYPEFORM.FIND_MENTOR })).toBeVisible();
  const member = service.records.projectUsers.first({ user_id: service.as("Ben").user.id });
  // The exit survey has a state of its own, which must not change along with this one.
  expect(member).toMatchObject({ survey_state: "completed", exit_survey_state: "unstarted" });
});

test("a survey that ends late leads nobody away from a conversation, and counts for its own project only", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  const { channelUsers, channels, projects, projectUsers, users } = service.records;
  const { user } = service.as("Amy");
  // The result keeps the order of the names, so the destructuring depends on it.
  const [orchard, lighthouse] = ["Orchard", "Lighthouse"].map((name) => projects.first({ name }));
  if (!orchard || !lighthouse) throw new Error("A project is missing");
  const member = projectUsers.first({ user_id: user.id, project_id: orchard.id });
  // Without the slides, and with Orchard as the last project used, the first screen after signing
  // in is the start of Orchard's survey.
  projectUsers.change(member?.id, { automation_intro_slides: false });
  joinProject(service.records, user, lighthouse, "mentee");
  users.change(user.id, { last_accessed_project_id: orchard.id });
  await app.signIn("amy");

  const field = page.getByRole("textbox", { name: /^Message/ });
  // Two rounds, both from Orchard's survey: the first goes back and opens a conversation in the
  // same project, the second submits and opens one in the other project.
  for (const [leave, { id: project_id, name }] of [
    [() => app.press("Go Back"), orchard],
    [() => submitForm(app), lighthouse],
  ] as const) {
    await app.press(texts.ONBOARDING_SCREEN.LETS_GO);
    await expect(page.frameLocator("iframe").getByRole("button")).toBeVisible();
    // Holds the project's answer back for three seconds, so that it comes when the conversation is
    // already open.
    service.next("GET", `v2/projects/${orchard.id}`, { delay: 3_000 });
    // Starts listening before the survey is left; afterwards the request might already have gone
    // out and be missed.
    const reload = page.waitForRequest((request) => request.url().includes(`/v2/projects/${orchard.id}`));
    await leave();
    // This awaits the request, but keeps the answer as a promise. Awaiting that here too would use
    // up the very delay in which the conversation is to be opened.
    const slow = (await reload).response();
    const own = channelUsers.where({ user_id: user.id }).map(({ channel_id }) => channels.get(channel_id));
    const conversation = own.find((channel) => channel.project_id === project_id);
    await app.tapNotification({ channel_id: String(conversation?.id), project_id, project_name: name });
    await field.fill(`Hello ${name}`);
    await slow;
    // Half a second more for the app to act on the late answer. A change of screen would lose the
    // typed text, which is compared next.
    await page.waitForTimeout(500);
    await expect(field).toHaveValue(`Hello ${name}`);
    await app.press("menu");
    // The entry has one of two labels, depending on the project.
    await app.press(/^(My dashboard|Home)$/);
  }
  // The submitted survey was Orchard's; Lighthouse, where the last round ended, still has to ask
  // for its own.
  await expect(page.getByText("Get ready for mentoring")).toBeVisible();
});

test("a mentor whose profile is saved slowly isn't led away from a conversation opened meanwhile", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  const { id: project_id, name } = service.records.projects.first({ name: "Lighthouse" }) ?? {};
  await app.signIn("ida");
  await app.press(texts.MENTEE_TYPEFORM.LETS_GET_STARTED);
  await page.getByRole("textbox").first().fill("Ida N.");
  await page.getByRole("textbox", { name: texts.GENERIC_LANDING_PAGE.SHORT_BIO.trim() }).fill("The sea");
  await tick(app, 1, 5, 8, 12, 17, 19);
  await page.getByRole("textbox").nth(3).fill("I like tea.");
  // Two seconds are enough to open a conversation and begin typing before the profile is saved.
  service.next("PUT", "mentor_profiles", { delay: 2_000 });
  await app.press(texts.GENERIC_LANDING_PAGE.SUBMIT_FOR_REVIEW);
  const { id } = service.as("Ida").channel("Support");
  await app.tapNotification({ channel_id: String(id), project_id, project_name: name });
  const field = page.getByRole("textbox", { name: /^Message/ });
  await field.fill("Hello");
  // The message marks the moment when saving has ended; if the app led away from here, it would do
  // so around now.
  await expect(page.getByText(texts.TOAST_MESSAGES.MENTOR_MATCHING_PROFILE)).toBeVisible();
  await page.waitForTimeout(300);
  await expect(field).toHaveValue("Hello");
});

test("a mentee knows the mentor also without a connection", async ({ app }) => {
  await app.signIn("mia");
  const lookAtMentor = async () => {
    await app.press("menu");
    await app.press("My mentor");
    await expect(app.page.getByText(/^I went to sea/)).toBeVisible();
  };
  // The first look fetches the mentor. The second follows a restart without a connection, so it
  // has to manage with what the phone has kept.
  await lookAtMentor();
  await app.goOffline();
  await app.reload();
  await lookAtMentor();
});

test("what a lost connection has kept away comes with the next one", async ({ app }) => {
  const { page, texts } = app;
  await app.signIn("ben");
  await expect(page.getByRole("button", { name: texts.SURVEY_LANDING_PAGE.START })).toBeVisible();
  await app.goOffline();
  await app.press(texts.SURVEY_LANDING_PAGE.START);
  await expect(page.getByText(texts.NETWORK_ERROR)).toBeVisible();
  await app.goOnline();
  // Nothing is pressed after the connection is back: the form has to load by itself.
  await expect(page.frameLocator("iframe").getByRole("button", { name: /Submit|Cyflwyno/ })).toBeVisible();
});

test("a mentor whose profile can't be loaded is told so, but whoever has mentees sees them", async ({
  app,
  service,
  secondWindow,
}) => {
  const { page, texts } = app;
  // Stays in force for every request of this kind, including those from the second window.
  service.disturb(({ path }) => (path.startsWith("mentor_profiles") ? { status: 500 } : undefined));
  await app.signIn("ida");
  await expect(page.getByText(texts.DASHBOARDS.PROFILE_NOT_LOADED)).toBeVisible();
  const jon = await secondWindow("jon");
  // The failure still lasts, but for a mentor who has mentees it must not hide them.
  await expect(jon.page.getByRole("heading", { name: "My mentees" })).toBeVisible();

  // Called without a rule, it lifts the disturbance, and the retry can succeed.
  service.disturb();
  await app.press(texts.RETRY);
  await app.press(texts.MENTEE_TYPEFORM.LETS_GET_STARTED);
});

test.describe(() => {
  // Asks the app for reduced motion, so that animations play no part in the timing of the two
  // presses.
  test.use({ contextOptions: { reducedMotion: "reduce" } });

  test("two quick presses choose no mentor, though the second falls on the question's answer", async ({
    app,
  }) => {
    const { page, texts } = app;
    const confirm = page.getByRole("button", { name: texts.MENTOR_DETAIL.CONFIRM, exact: true });
    await app.signIn("leo");
    await app.press(texts.MENTEE_TYPEFORM.FIND_MENTOR);
    await app.press(/: Liz East/);
    await page.getByRole("button", { name: texts.MENTOR_CARD.CHOOSE_AS_MENTOR }).press("Enter");
    // Comes immediately after the question has opened and must have no effect: the button is
    // expected to be there still.
    await confirm.press("Enter");
    await expect(confirm).toBeVisible();
    // After a short pause the same button has to work, so that a deliberate answer counts.
    await page.waitForTimeout(350);
    await confirm.click();
    await expect(page.getByText(texts.TOAST_MESSAGES.MENTEE_MATCHED_SUCCESSFULLY)).toBeVisible();
  });
});

test("whoever found no mentor can look again", async ({ app, service }) => {
  const { page, texts } = app;
  // Loops over a copy, because removing from a list while walking through it could skip entries.
  for (const { id } of [...service.records.mentorOffers.all]) service.records.mentorOffers.remove(id);
  await app.signIn("ben");
  await app.press(texts.SURVEY_LANDING_PAGE.START);
  await submitForm(app);
  await app.press(texts.MENTEE_TYPEFORM.FIND_MENTOR);
  await submitForm(app);
  await expect(page.getByText(texts.TOAST_MESSAGES.ALL_THE_MENTORS_TEXT)).toBeVisible();
  // From here on it is about the way back: home must offer the search again, although both forms
  // have been sent.
  await app.press("Go Back");
  await expect(page.getByRole("heading", { name: texts.HEADER_TEXTS.LANDING_SCREEN })).toBeVisible();
  await app.press("menu");
  await app.press(/^Home$/);
  await expect(page.getByRole("button", { name: texts.MENTEE_TYPEFORM.FIND_MENTOR })).toBeVisible();
});

test("whoever has done the exit survey isn't asked again, and nobody else is thanked for it", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await app.signIn("sam");
  await app.press(texts.SURVEY_LANDING_PAGE.START);
  await expect(page.frameLocator("iframe").getByRole("button", { name: /Submit|Cyflwyno/ })).toBeVisible();
  await app.press("Go Back");
  const loads = () => service.requests.filter(({ path }) => path === "v2/project_users").length;
  // The second load shows that the app has looked up the state again after the survey was left.
  // Waiting for it gives a wrong thank-you time to appear before the status is read.
  await expect.poll(loads).toBe(2);
  expect(await page.getByRole("status").textContent()).toBe("");
  await app.press(texts.SURVEY_LANDING_PAGE.START);
  await submitForm(app);
  await expect(page.getByText(texts.TOAST_MESSAGES.SURVEY_TYPEFORM_TOAST_MESSAGE)).toBeVisible();
  await app.press(texts.GENERIC_LANDING_PAGE.TAKE_ME_TO_CONVERSATIONS);
  // Still two: after the submission the app goes on without loading the memberships a third time.
  expect(loads()).toBe(2);
});

test("mentors are searched and filtered, and the list is as it was when one comes back to it", async ({
  app,
}) => {
  const { page, texts } = app;
  const words = texts.MATCHING_NOTICES;
  const isShown = (name: string) => expect(page.getByRole("heading", { name })).toBeVisible();
  const search = page.getByRole("textbox", { name: words.SEARCH_KEY_WORDS });
  await app.signIn("leo");
  await app.press(texts.MENTEE_TYPEFORM.FIND_MY_MENTOR_NOW);
  await isShown("Liz East");
  await search.fill("cooking");
  await expect(page.getByText("1 mentor match found")).toBeVisible();
  await search.fill("nobody like this");
  await expect(page.getByText(texts.ACTIVITIES_SCREEN.NO_RECORD_FOUND)).toBeVisible();
  // Emptied again, because otherwise the search would narrow the list along with the filters
  // below.
  await search.fill("");

  // Filters that weren't applied are dropped.
  await app.press(words.FILTERS);
  await app.press("Music");
  await app.press("Close");
  await isShown("Liz East");
  await app.press(words.FILTERS);
  for (const label of ["Engineer", "Maths", "History"]) await app.press(label);
  await app.expectAccessible();
  await app.press(words.SHOW_RESULTS);
  await expect(page.getByText(words.BEST_MATCH).first()).toBeVisible();
  // This mentor was not ruled out by name but by the three filters.
  await expect(page.getByRole("heading", { name: "Vera Taken" })).toBeHidden();
  await app.press(`${words.VIEW_PROFILE}: Liz East`);
  await app.press(texts.MENTOR_DETAIL.BACK);
  // Coming back from a profile keeps the filters. The count is 3 and not 4, since "Music" was
  // closed without being applied.
  await expect(page.getByRole("button", { name: `${words.FILTERS} (3)` })).toBeVisible();
});
