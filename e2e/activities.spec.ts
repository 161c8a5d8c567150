/*
 * Follows activities from a mentee's answers to the mentor's review, and checks what happens when
 * answers are refused, late or lost. Tests sign in through `app`, go to the list with
 * `openActivities` and work on the question's text box, which `answer` finds. They prepare the
 * data in `service.records` before the app loads it, and use `service.next` or `page.route` to
 * delay or spoil a reply. Such a reply has to be set up before the press that causes the request.
 */
import type { App, Language } from "./support/app.ts";
import { expect, test } from "./support/test.ts";

/**
 * Needs somebody who is signed in, on a screen that shows the menu button.
 */
async function openActivities(app: App) {
  await app.press("menu");
  await app.press("Activities");
}
/**
 * Relies on a question showing a single text box: with two, Playwright's strict mode would reject
 * the action.
 */
const answer = ({ page }: App) => page.getByRole("textbox");

for (const language of ["en", "cy"] satisfies Language[]) {
  test.describe(language, () => {
    test.use({ language });

    test("a mentee answers an activity, corrects what was refused, and the mentor reads it", async ({
      app: mia,
      secondWindow,
      service,
    }) => {
      const { page, texts } = mia;
      const { SUBMIT, QUESTION, OF, TOAST_MESSAGE, ERROR_MESSAGE_2 } = texts.ACTIVITIES_SCREEN;
      await mia.signIn("mia");
      await openActivities(mia);
      await mia.press("Your first CV");
      await expect(page.getByText(`${QUESTION} 1 ${OF} 2`)).toBeVisible();
      // The word "hate" gets this answer refused, and the dialog quotes it.
      await answer(mia).fill("That I hate giving up");
      await mia.press(SUBMIT);
      await expect(page.getByRole("dialog")).toContainText("'hate'");
      await mia.press("Dismiss");
      await answer(mia).fill("That I never give up");
      // Leaving the screen doesn't lose the draft.
      await mia.press("Go Back");
      await mia.press("Your first CV");
      await expect(answer(mia)).toHaveValue("That I never give up");

      // The answer is saved, but the next request fails: a retry continues from there.
      service.next("PATCH", "project_user_activities", { status: 500 });
      await mia.press(SUBMIT);
      await mia.press("Dismiss");
      await expect(answer(mia)).toHaveValue("That I never give up");
      // The same press as before, but this time there is no answer left to save, just the step to
      // the next question.
      await mia.press(SUBMIT);
      await expect(page.getByText(`${QUESTION} 2 ${OF} 2`)).toBeVisible();
      // The focus moves to the question, for screen readers.
      await expect(page.locator(":focus")).toHaveText(/\?$/);
      // One request for the refused answer and one for the corrected answer. A retry that sent the
      // answer again would make it three.
      expect(
        service.requests.filter(({ method, path }) => method === "PATCH" && path.startsWith("attempted")),
      ).toHaveLength(2);

      // A wrong choice: it is refused, and the tick is taken away again.
      await page.getByRole("checkbox", { name: "Your life story" }).click();
      await mia.press(SUBMIT);
      await expect(page.getByRole("dialog")).toContainText(ERROR_MESSAGE_2);
      await mia.press("Dismiss");
      await expect(page.getByRole("checkbox", { checked: true })).toHaveCount(0);
      // The reason stays below the options until one is ticked.
      const reason = page.getByText(ERROR_MESSAGE_2, { exact: true });
      await expect(reason).toBeVisible();
      for (const name of ["A greeting", "Why you are writing"])
        await page.getByRole("checkbox", { name }).click();
      await expect(reason).toBeHidden();
      await mia.press(SUBMIT);
      await expect(page.getByRole("status")).toContainText(TOAST_MESSAGE);
      await expect(
        page.getByRole("button", { name: `${texts.ACTIVITIES_SCREEN.SEE_ANSWERS}: Your first CV` }),
      ).toBeVisible();

      // The mentor is notified in the conversation, with a link to the answers.
      const max = await secondWindow("max");
      // Mia's window stays open; Max works in a second one against the same service.
      await max.press("menu");
      await max.press("Mia Field");
      // `trim` removes spaces around the text in the translations, and `last` picks the newest
      // message of the conversation.
      await max.page.getByText(texts.MESSAGE_SCREEN.REVIEW_IT_NOW.trim()).last().click();
      await expect(answer(max)).toHaveValue("That I never give up");
      // The mentor sees the mentee's words in the same kind of field, but can't change them.
      await expect(answer(max)).not.toBeEditable();
      await max.press(texts.ACTIVITIES_SCREEN.NEXT);
      await expect(max.page.getByRole("checkbox", { name: "A greeting" })).toBeChecked();
    });
  });
}

test("an activity that is opened again while its answer is on its way goes on with the next question", async ({
  app,
  service,
}) => {
  const { SUBMIT, QUESTION, OF, NEXT } = app.texts.ACTIVITIES_SCREEN;
  await app.signIn("mia");
  await openActivities(app);
  await app.press("Your first CV");
  await answer(app).fill("That I never give up");
  // Doesn't wait for the answer to arrive: the point is to be back on the activity while the
  // request is still under way.
  const submitAndReturn = async () => {
    await app.press(SUBMIT);
    await app.press("Go Back");
    await app.press("Your first CV");
  };
  // Three seconds are short enough for the app to wait by itself and then go on to question 2.
  service.next("PATCH", "attempted_questions", { delay: 3_000 });
  await submitAndReturn();
  await expect(app.page.getByText(`${QUESTION} 2 ${OF} 2`)).toBeVisible({ timeout: 10_000 });

  // After five seconds it says so: until the answer has arrived, what is changed in it would be lost.
  for (const name of ["A greeting", "Why you are writing"]) await app.press(name);
  // Eight seconds outlast those five, so this time a button to retry appears.
  service.next("PATCH", "attempted_questions", { delay: 8_000 });
  await submitAndReturn();
  await app.press(app.texts.RETRY);
  // That was the last question: the whole activity can be read now.
  await expect(app.page.getByRole("button", { name: NEXT, exact: true })).toBeVisible({ timeout: 10_000 });
});

test("with two mentees on one activity, each row opens its own answers", async ({ app }) => {
  const { page } = app;
  await app.signIn("max");
  await openActivities(app);
  // The pattern needs the activity and the person, since two rows bear the same title. Going back
  // at the end leaves the list ready for the next call.
  const open = async (name: RegExp, words: string) => {
    await page.getByRole("button", { name }).click();
    await expect(answer(app)).toHaveValue(words);
    await app.press("Go Back");
  };
  await open(/Planning a week.*Sam R/, "I ask somebody who has done it before.");
  await open(/Planning a week.*Mia F/, "I would not say that I hate the idea.");
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page
    .getByRole("button", { name: /Interviews/ })
    .first()
    .hover();
  await page.mouse.wheel(0, 3_000);
  // Proves that the list really scrolls to this row; `toBeVisible` would also pass for a row below
  // the edge of the screen.
  await expect(page.getByRole("button", { name: /Asking for help/ })).toBeInViewport();
  await app.expectAccessible();
});

test("a review opened from a conversation names its activity, wherever that stands in the mentor's list", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  const { activities, projectUserActivities } = service.records;
  // The message below needs the id of one mentee's run through the activity, not that of the
  // activity itself.
  const run = projectUserActivities
    .where({ activity_id: activities.first({ title: "Asking for help" })?.id })
    .at(-1);
  // A link in the form that the app turns into a button: the label, a bar, then the address in
  // angle brackets. The id at the end of the address tells the app which answers to open.
  service.as("Sam").write("Sam and Max", `Done! (Review it now|<https://tavora.example/review/${run?.id}>)`);
  await app.signIn("max");
  await app.press("menu");
  await app.press("Sam Reed");
  await page.getByText(texts.MESSAGE_SCREEN.REVIEW_IT_NOW.trim()).last().click();
  await expect(page.getByRole("heading", { name: "Asking for help" })).toBeVisible();
});

test("activities that can't be loaded say so; archived members read on, but begin nothing", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await app.signIn("mia");
  // Set up after the sign-in and before the list is opened, so that the list's own request is the
  // one that fails.
  await page.route("**/attached_activities*", (route) => route.fulfill({ status: 500, json: {} }));
  await openActivities(app);
  await expect(page.getByText(texts.APP_NOTICES.SOMETHING_WENT_WRONG)).toBeVisible();
  // A failed request must not look like an empty list, which would tell the mentee that there is
  // nothing to do.
  await expect(page.getByText(texts.ACTIVITIES_SCREEN.NO_ACTIVITIES_ASSIGNED_YET)).toBeHidden();
  await page.unrouteAll();
  // Archives all of Mia's memberships directly in the records. The running app doesn't know of it
  // until the reload below.
  for (const member of service.records.projectUsers.where({ user_id: service.as("Mia").user.id })) {
    member.is_archived = true;
  }
  await app.reload();
  await openActivities(app);
  await app.expectAccessible();
  // An activity that hasn't been begun stays closed, and a notice gives the reason.
  await app.press("Your first CV");
  await expect(page.getByRole("status")).toContainText(texts.ASK_THE_GURU_SCREEN.USER_ARCHIVED);
  // The colon matches a label such as "See answers: Interviews", which belongs to a finished
  // activity. Its answers stay readable.
  await app.press(/: Interviews/);
  await expect(page.getByRole("checkbox", { name: "A greeting" })).toBeChecked();
});

test("questions are drawn as far as they can be, and what others wrote runs no code", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  const { activities, activityQuestions, activityAnswers } = service.records;
  // The first two characters would end an attribute and its tag if the text were inserted as it
  // stands. Then a script and a broken picture each try to change the title; `parent` is there for
  // a text that is shown in a frame.
  const attack = `"><script>parent.document.title = "attacked"</script><img src=x onerror="document.title='attacked'">`;
  const odd = activities.first({ title: "Saving money" });
  Object.assign(odd ?? {}, { intro: `<p>Still here</p>${attack}`, video_id: attack, video_type: "youtube" });
  const question = activityQuestions.first({ activity_id: odd?.id });
  // Gives the question another type, "drawing". It still has to show its text and take a written
  // answer.
  Object.assign(question ?? {}, { text: `<p>What now?</p>${attack}`, type_of: "drawing" });
  const empty = activityQuestions.first({
    activity_id: activities.first({ title: "A picture of the future" })?.id,
  });
  // Leaves the question without a single option, so that the app has to say so instead of showing
  // an empty form.
  for (const { id } of activityAnswers.where({ question_id: empty?.id })) activityAnswers.remove(id);

  await app.signIn("mia");
  await openActivities(app);
  await app.press("Saving money");
  await expect(page.getByText("What now?")).toBeVisible();
  await answer(app).fill("A house");
  await app.press(texts.ACTIVITIES_SCREEN.SUBMIT);
  await expect(page.getByRole("status")).toContainText(texts.ACTIVITIES_SCREEN.TOAST_MESSAGE);
  // Comes after the texts have been displayed and the answer sent, when any code in them would
  // have had its chance to run.
  expect(await page.title()).not.toBe("attacked");

  await app.press("A picture of the future");
  await expect(page.getByText(texts.ACTIVITY.NO_OPTIONS)).toBeVisible();
});

test("a picture that comes late doesn't push the answer away", async ({ app, service }) => {
  const { page } = app;
  const { activities, activityQuestions } = service.records;
  const activity = activities.first({ title: "Saving money" });
  const picture = (name: string) => `tavora-assets/upload/picture-${name}.png`;
  Object.assign(activity ?? {}, { image_id: picture("late-1") });
  // The picture's height of 900 pixels makes a shift unmistakable, should the layout grow when it
  // arrives.
  const text = `<p>Where is this?</p><img src="${service.url}/images/${picture("late-2")}" style="height: 900px">`;
  Object.assign(activityQuestions.first({ activity_id: activity?.id }) ?? {}, { text });
  // Holds both pictures back until `arrive` is called, so the position can be measured while they
  // are missing.
  const { promise: isLate, resolve: arrive } = Promise.withResolvers<void>();
  await page.route(/picture-late/, async (route) => {
    await isLate;
    await route.continue();
  });

  await app.signIn("mia");
  await openActivities(app);
  await app.press("Saving money");
  await expect(page.getByText("Where is this?")).toBeVisible();
  const before = await answer(app).boundingBox();
  // Listens for both before they are released, or a quick response could be missed.
  const pictures = [1, 2].map((place) => page.waitForResponse(new RegExp(`picture-late-${place}`)));
  arrive();
  // A response is reported once its headers are there; `finished` waits for the picture's data as
  // well. The pause below leaves time for drawing.
  for (const reply of await Promise.all(pictures)) await reply.finished();
  await page.waitForTimeout(300);
  expect(await answer(app).boundingBox()).toEqual(before);
  // Without a box, the comparison above would hold between null and null. This makes sure that a
  // real position was compared.
  expect(before?.y).toBeGreaterThan(0);
});

test("an answer that arrives late leaves the next activity open", async ({ app, service }) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await openActivities(app);
  await app.press("Saving money");
  await answer(app).fill("A house");
  // Long enough to leave and open the other activity before the reply comes.
  service.next("PATCH", "attempted_questions", { delay: 1_500 });
  await app.press(texts.ACTIVITIES_SCREEN.SUBMIT);
  await app.press("Go Back");
  await app.press("Your first CV");
  await expect(page.getByRole("status")).toContainText(texts.ACTIVITIES_SCREEN.TOAST_MESSAGE);
  // The notice about the first activity may appear here, but it must not take the mentee away from
  // the second.
  await expect(page.getByText("What are you proud of?")).toBeVisible();
  await app.press("Go Back");
  await expect(page.getByRole("button", { name: /See answers: Saving money/ })).toBeVisible();
});

test("an answer that the server has taken isn't called unsent, though a reply was lost", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  // The service carries the request out, but its reply is an unreadable error. The app therefore
  // can't tell from the reply alone whether the answer was saved.
  const lost = { status: 504, malformed: true, takesEffect: true };
  await app.signIn("mia");
  await openActivities(app);
  await app.press("Saving money");
  await answer(app).fill("A house");
  service.next("PATCH", "attempted_questions", lost);
  await app.press(texts.ACTIVITIES_SCREEN.SUBMIT);
  // The notice of success has to appear despite the error, because the answer did arrive.
  await expect(page.getByRole("status")).toContainText(texts.ACTIVITIES_SCREEN.TOAST_MESSAGE);

  // The answer arrives, but the step to the next question seems to fail.
  await app.press("Your first CV");
  await answer(app).fill("That I never give up");
  service.next("PATCH", "project_user_activities", lost);
  await app.press(texts.ACTIVITIES_SCREEN.SUBMIT);
  // Here the error is shown, unlike above: the answer to question 1 is saved, but the step after
  // it seems to have failed.
  await app.press("Dismiss");
  await app.press("Go Back");

  // Signing out would ask first if anything were unsent.
  await app.press("menu");
  await app.press("Sign out");
  // The usual question is the one dialog expected here. A warning about unsent answers would stand
  // in its way, and the login button below wouldn't appear.
  await page.getByRole("dialog").getByRole("button", { name: "Sign out" }).click();
  await expect(page.getByRole("button", { name: "Log in" })).toBeVisible();
});
