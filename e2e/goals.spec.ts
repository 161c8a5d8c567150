import type { Route } from "@playwright/test";
import type { App } from "./support/app.ts";
import { openRoute } from "./support/everyRoute.ts";
import { expect, test } from "./support/test.ts";

/** Opens the goals of one mentee, as the mentor's dashboard does. */
async function openTopics(app: App, mentee: string) {
  await expect(app.page.getByRole("button", { name: app.texts.APP_NOTICES.SPOKEN.MENU })).toBeVisible();
  const { id } = app.service.as(mentee).user;
  const { projectUsers, channels } = app.service.records;
  const project_user_id = projectUsers.first({ user_id: id })?.id;
  const menteeData = { mentee_name: mentee, channel_id: channels.first({ name: `${mentee} and Jon` })?.id };
  await openRoute(app.page, "ProgrammeGoals", { project_user_id, menteeData });
}

test("a second press on ADD deletes no note, though the notes move up under it", async ({ app, service }) => {
  const { page, texts } = app;
  await page.setViewportSize({ width: 320, height: 568 });
  await app.signIn("zoe");
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await app.press("Personal goal");
  await app.press(/: Say hello/);
  await app.press("Write notes");
  await page.getByRole("textbox").fill("I said hello to the neighbour.");
  service.next("POST", "goal_notes", { status: 500 });
  await app.press("ADD");
  await expect(page.getByText(texts.GOAL_STEP.NOTE_NOT_SAVED)).toBeVisible();
  await page.getByRole("button", { name: texts.GOALS_SCREEN.POP_UP.ADD, exact: true }).dblclick();
  await expect(page.getByRole("checkbox", { name: "I said hello to the neighbour." })).toBeInViewport();
  // The next note can be added while the list is still reloading.
  service.next("GET", "project_user_goal_actions", { delay: 2_000 });
  for (const note of ["She waved.", "I waved back."]) {
    await page.getByRole("textbox").fill(note);
    await app.press("ADD");
    await expect(page.getByRole("textbox")).toHaveValue("");
  }
  await expect(page.getByRole("checkbox", { name: "I waved back." })).toBeVisible();
  // If the list can't be reloaded after the note was saved, it offers a retry.
  let isSaved = false;
  service.disturb(({ method, path }) => {
    isSaved ||= method === "POST" && path === "goal_notes";
    return isSaved && method === "GET" && path.endsWith("goal_notes") ? { status: 500 } : undefined;
  });
  await page.getByRole("textbox").fill("We talked.");
  await app.press("ADD");
  await expect(page.getByRole("button", { name: texts.RETRY })).toBeVisible();
  service.disturb();
  await app.press("Retry");
  await expect(page.getByRole("checkbox", { name: "We talked." })).toBeVisible();
  expect(
    service.requests.filter(({ method }) => method === "PATCH").map(({ path }) => path),
  ).not.toContainEqual(expect.stringMatching(/^goal_notes/));
  // A deleted note is gone, even if the list can't be reloaded.
  const remove = page.getByRole("button", { name: "Delete Note" });
  const count = await remove.count();
  service.next("GET", "project_user_goal_actions", { status: 500 });
  await remove.last().click();
  await expect(page.getByText(texts.TOAST_MESSAGES.NOTE_DELETED_SUCCESSFULLY)).toBeVisible();
  await expect(page.getByRole("button", { name: texts.RETRY })).toBeVisible();
  await expect(remove).toHaveCount(count - 1);
});

test("a mentee works through a step: a note, a mood, and words that reach the mentor", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  const { GOAL_STEP, GOALS_SCREEN, TOAST_MESSAGES } = texts;
  await app.signIn("zoe");
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await app.press("Personal goal");
  await app.press("Open: Make a phone call");
  await app.press("Write notes");

  // The draft is kept until the server has accepted it, even if the user opens something else.
  const field = page.getByRole("textbox");
  await field.fill("I called the museum.");
  service.next("POST", "goal_notes", { status: 500 });
  await app.press("ADD");
  await expect(page.getByText(GOAL_STEP.NOTE_NOT_SAVED)).toBeVisible();
  await app.press("Go Back");
  await app.press("Write notes");
  await expect(field).toHaveValue("I called the museum.");
  // While the note is being sent it can't be sent again, even after opening something else.
  service.next("POST", "goal_notes", { delay: 1_000 });
  await app.press("ADD");
  await app.press("Go Back");
  await app.press("Write notes");
  await expect(page.getByRole("button", { name: GOALS_SCREEN.POP_UP.ADD, exact: true })).toBeDisabled();
  await expect(field).toHaveValue("");
  await page.getByRole("checkbox", { name: "I called the museum." }).click();
  await app.expectAccessible();

  await app.press("Update tracker");
  await expect(page.getByRole("radio", { checked: true })).toHaveCount(0);
  // Dragging along the scale selects a mood like a press does.
  const place = (mood: number) => page.getByRole("radio", { name: `${mood} out of 5` });
  await place(4).hover();
  await page.mouse.down();
  await place(3).hover();
  await place(2).hover();
  await page.mouse.up();
  await expect(place(2)).toBeChecked();
  await place(1).click();
  await expect(page.getByText(TOAST_MESSAGES.TRACKER_UPDATED_SUCCESSFULY)).toBeVisible({ timeout: 8_000 });
  await expect(page.getByRole("img", { name: /is 1 out of 5 now/ })).toBeVisible();
  await app.press("Go Back");

  await page.getByRole("checkbox", { name: "I called the museum." }).click();
  await app.press("Share with mentor");
  await expect(field).toHaveValue(/^Hi Jon,[\s\S]*Make a phone call[\s\S]*I called the museum\.$/);
  // The dialog closes with its screen, and reopens with the draft.
  await field.press("End");
  await field.pressSequentially(" Bye!");
  await openRoute(page, "Profile");
  await expect(page.getByRole("dialog")).toHaveCount(0);
  service.next("GET", "project_user_goals", { status: 500 });
  await openRoute(page, "PersonalGoals");
  await expect(field).toHaveValue(/ Bye!/);
  await app.press("SEND");
  await expect(page.getByRole("heading", { name: GOALS_SCREEN.POP_UP.MESSAGE_SENT })).toBeVisible();
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await expect(page.getByRole("button", { name: "Completed: Make a phone call" })).toBeVisible();

  // A step whose date has come is unlocked on the next visit.
  const last = page.getByRole("button", { name: "Open: Give a short talk" });
  await expect(last).toBeHidden();
  for (const step of service.records.projectUserGoalActions.all) step.unlock_date = null;
  await openRoute(page, "Profile");
  await openRoute(page, "PersonalGoals");
  await expect(last).toBeVisible();

  const { id } = service.as("Jon").channel("Zoe and Jon");
  expect(service.records.messages.where({ channel_id: id, automated: false }).at(-1)?.body).toContain(
    "I called the museum.",
  );
});

async function openNotes(app: App) {
  for (const control of ["Personal goal", /: Say hello/, "Write notes"]) await app.press(control);
}

test("a suggested message leaves out deleted notes, and arrives once though its answer is lost", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  const kept = "It was easier than I thought.";
  const deleted = ["Next time I will smile first.", "She smiled."] as const;
  const { goalNotes } = service.records;
  for (const note of goalNotes.where({ notes: kept }))
    goalNotes.add({ ...note, id: undefined, notes: deleted[1] });
  await app.signIn("zoe");
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await openNotes(app);
  for (const note of [kept, ...deleted]) await app.press(note);
  await app.press("Share with mentor");
  await app.press("Go Back");
  // Both are pressed before the first is gone.
  service.disturb(({ method }) => (method === "PATCH" ? { delay: 500 } : undefined));
  for (const place of [1, 2]) await page.getByRole("button", { name: "Delete Note" }).nth(place).click();
  await expect(page.getByRole("checkbox")).toHaveCount(1);
  service.disturb();
  await app.press("Share with mentor");
  const { id } = service.as("Jon").channel("Zoe and Jon");
  const arrived = () =>
    service.records.messages
      .where({ channel_id: id })
      .flatMap(({ body }) => body?.match(/^Hi Jon,.*: \s*(.*)$/s)?.[1] ?? []);
  // The message arrives, but the connection is lost before its answer.
  const losesAnswer = async (route: Route) => {
    await app.goOffline();
    await route.fetch();
    await route.abort("internetdisconnected");
  };
  await page.route("**/goal_notes/share", losesAnswer, { times: 1 });
  await app.press("SEND");
  await expect(page.getByText(texts.PREPARED_MESSAGE.NOT_SENT)).toBeVisible({ timeout: 10_000 });
  await app.goOnline();
  await app.press("Go Back");
  await app.press("Share with mentor");
  await app.press("SEND");
  await expect(page.getByRole("heading", { name: texts.GOALS_SCREEN.POP_UP.MESSAGE_SENT })).toBeVisible();
  expect(arrived()).toEqual([kept]);
});

test("a private note that is no longer ticked doesn't reach the mentor, even after a restart", async ({
  app,
  service,
}) => {
  const { page } = app;
  const field = page.getByRole("textbox");
  await app.signIn("zoe");
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await openNotes(app);
  await app.press("It was easier than I thought.");
  await app.press("Share with mentor");
  await field.fill((await field.inputValue()).replace("Hi", "Dear"));
  // Without a new selection she goes on with what she has begun, also after a failure.
  const comeBack = async () => {
    await app.press("Go Back");
    await app.press("Share with mentor");
    await expect(field).toHaveValue(/^Dear Jon,.*It was easier than I thought\.$/s);
  };
  await comeBack();
  service.next("POST", "goal_notes/share", { status: 500 });
  await app.press("SEND");
  await expect(page.getByText(app.texts.PREPARED_MESSAGE.NOT_SENT)).toBeVisible();
  await comeBack();
  await expect.poll(() => page.evaluate(() => Object.values(localStorage).join())).toContain("Dear Jon");
  await app.reload();
  await openNotes(app);
  await app.press("Next time I will smile first.");
  await app.press("Share with mentor");
  await app.press("SEND");
  const { id } = service.as("Jon").channel("Zoe and Jon");
  await expect
    .poll(() => service.records.messages.where({ channel_id: id, automated: false }).at(-1)?.body)
    .toMatch(/^Dear Jon,.*"Say hello[^"]*":\s*Next time I will smile first\.$/s);
});

test("the topic that a mentee works in stays open when a task is done", async ({ app }) => {
  await app.signIn("zoe");
  await app.page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await app.press("Mentoring topics");
  await app.press("Open: Pick three");
  await app.press("Write notes");
  await app.page.getByRole("textbox").fill("Patience, humour, maths.");
  await app.press("ADD");
  await app.page.getByRole("checkbox", { name: "Patience, humour, maths." }).click();
  await app.press("Share with mentor");
  await app.press("SEND");
  await app.page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await expect(app.page.getByRole("button", { name: "Completed: Pick three" })).toBeVisible();
});

test("a mentor reads a mentee's topics, and never sees one mentee's under another's name", async ({
  app,
  service,
}) => {
  const { page } = app;
  await app.signIn("jon");
  await openTopics(app, "Zoe");
  await expect(page.getByRole("heading", { name: "Zoe's mentoring topics" })).toBeVisible();
  await expect(page.getByRole("img", { name: "Locked Task" })).toBeVisible();

  service.next("GET", "project_user_goals", { status: 500 });
  await openTopics(app, "Leo");
  await expect(page.getByRole("heading", { name: "Leo's mentoring topics" })).toBeVisible();
  await expect(page.getByText("Know my strengths")).toBeHidden();
  await app.press("Retry");
  await expect(page.getByText(app.texts.PROJECT_LIST_SCREEN.NO_RECORDS_FOUND)).toBeVisible();

  await openTopics(app, "Zoe");
  await app.press("See the world of work");
  // The text opens the task, like its button.
  await expect(page.getByRole("button", { name: "Completed: Visit a company" })).toBeVisible();
  await page.getByRole("heading", { name: "Visit a company" }).click();
  await app.press("Chat with Zoe");
  await expect(page.getByRole("heading", { name: /^Zoe / })).toBeVisible();
});
