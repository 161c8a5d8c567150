import type { App } from "./app.ts";
import { expect, test } from "./test.ts";

const submitForm = ({ page }: App) =>
  page.frameLocator("iframe").getByRole("button", { name: "Submit" }).click();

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
  service.next("POST", "matching_users", { status: 500 });
  await submitForm(app);
  await expect(page.getByText(texts.TOAST_MESSAGES.MATCHING_TOAST_MESSAGE)).toBeVisible();
  await app.press(texts.RETRY);
  await app.press(/: Vera Taken/);
  await app.press(texts.MENTOR_CARD.CHOOSE_AS_MENTOR);
  await app.press(texts.MENTOR_DETAIL.CONFIRM);
  await expect(page.getByText(texts.TOAST_MESSAGES.MENTOR_UNAVAILABLE)).toBeVisible();

  await app.press(/: Mair Owen/);
  await app.expectAccessible();
  await app.press(texts.MENTOR_CARD.CHOOSE_AS_MENTOR);
  await app.press(texts.MENTOR_DETAIL.CONFIRM);
  await expect(page.getByText(texts.TOAST_MESSAGES.MENTEE_MATCHED_SUCCESSFULLY)).toBeVisible();
  await page.getByRole("textbox").fill("Hello Mair!");
  await app.press("Send message");
  await expect(page.getByText("Hello Mair!")).toBeVisible();
});

test("a mentor writes the profile on one page; what the server refuses at first stays and is sent again", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  const words = texts.GENERIC_LANDING_PAGE;
  await app.signIn("ida");
  await app.press(texts.MENTEE_TYPEFORM.LETS_GET_STARTED);
  const biography = page.getByRole("textbox", { name: words.SHORT_BIO.trim() });
  await biography.fill("Ask me about the sea.");
  await app.press(words.SUBMIT_FOR_REVIEW);
  await expect(page.getByRole("dialog")).toContainText(texts.VALIDATION_MESSAGES.PLEASE_SELECT_ONE_OPTION);
  await app.press("Dismiss");

  await page.getByRole("checkbox", { name: "Nurse" }).click();
  for (const choice of ["Biology", "Health", "Music"])
    await page.getByRole("checkbox", { name: choice }).click();
  await page.getByRole("textbox", { name: "What would you like your mentee to know?" }).fill("I like tea.");
  for (const topic of ["Managing your finances", "Writing university applications"])
    await page.getByRole("checkbox", { name: topic }).click();
  await app.expectAccessible();

  service.next("PUT", "users", { status: 500 });
  await app.press(words.SUBMIT_FOR_REVIEW);
  await app.press("Dismiss");
  await expect(biography).toHaveValue("Ask me about the sea.");
  await app.press(words.SUBMIT_FOR_REVIEW);
  await expect(page.getByText(texts.TOAST_MESSAGES.MENTOR_MATCHING_PROFILE)).toBeVisible();
  await expect(page.getByRole("heading", { name: texts.HEADER_TEXTS.LANDING_SCREEN })).toBeVisible();
  expect(
    service.requests.filter(({ method, path }) => method === "PUT" && path.startsWith("mentor_profiles")),
  ).toHaveLength(1);
  expect(service.as("Ida").user).toMatchObject({ biography: "Ask me about the sea.", tasks: { length: 4 } });
});

test("a mentor writes the profile page by page, and keeps it through a failure", async ({ app, service }) => {
  const { page, texts } = app;
  await app.signIn("ray");
  await app.press("skip");
  await app.press(texts.ONBOARDING_SCREEN.MENTOR.LETS_GET_STARTED);
  const next = () => page.getByRole("button", { name: texts.CODE_OF_CONDUCT.OK, exact: true }).click();
  const field = page.getByRole("textbox");
  const write = async (text: string) => {
    await field.fill(text);
    await next();
  };
  const tick = async (...options: string[]) => {
    for (const name of options) await page.getByRole("checkbox", { name }).click();
    await next();
  };

  await next();
  await expect(page.getByRole("alert")).toHaveText(texts.VALIDATION_MESSAGES.PLEASE_ENTER_TEXT);
  await write("Ray");
  await next();
  await write("Swansea");
  await tick("Designer");
  await tick("Art", "History");
  await tick("Education");
  await tick("Cooking");
  await write("I burn toast.");
  await write("I draw maps.");
  await app.press(texts.MATCHING_NOTICES.SPOKEN.BIOGRAPHY_INFO);
  await app.expectAccessible();
  await app.press("Close");
  await write("Hello, I'm Ray!");
  await tick("Building your CV", "Managing your finances", "Preparing for interviews");
  await expect(page.getByRole("alert")).toHaveText(texts.GENERIC_LANDING_PAGE.SELECT_FOUR_TASKS);
  await tick("Choosing courses");
  for (const [place, skill] of ["Drawing", "Patience", "Maps"].entries()) await field.nth(place).fill(skill);
  await next();

  service.next("PUT", "mentor_profiles", { status: 500 });
  await app.press(texts.CODE_OF_CONDUCT.SUBMIT);
  await expect(page.getByText(texts.TOAST_MESSAGES.UNABLE_TO_UPDATE_MENTOR_PROFILE)).toBeVisible();
  await app.press(texts.CODE_OF_CONDUCT.SUBMIT);
  await expect(page.getByText(texts.CODE_OF_CONDUCT.THANKS_FOR_COMPLETING_YOUR_MENTOR_PROFILE)).toBeVisible();
  expect(service.as("Ray").user).toMatchObject({
    custom_message: "Hello, I'm Ray!",
    biography: "I draw maps.",
  });
  expect(service.records.mentorProfiles.all.at(-1)).toMatchObject({
    submit_for_review: true,
    data: { "field-location": "Swansea", "field-subjects": [false, false, true, true] },
  });
  await app.press("Close");
});

test("in an automated programme the mentors are searched, filtered and chosen from", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  const words = texts.MATCHING_NOTICES;
  const isShown = (name: string) => expect(page.getByRole("heading", { name })).toBeVisible();
  const search = page.getByRole("textbox", { name: words.SEARCH_KEY_WORDS });
  service.next("GET", "mentor_filters", { status: 500 });
  await app.signIn("leo");
  await app.press(texts.MENTEE_TYPEFORM.FIND_MY_MENTOR_NOW);
  await app.press(texts.RETRY);
  await isShown("Liz East");
  await search.fill("cooking");
  await expect(page.getByText("1 mentor match found")).toBeVisible();
  await search.fill("nobody like this");
  await expect(page.getByText(texts.ACTIVITIES_SCREEN.NO_RECORD_FOUND)).toBeVisible();
  await search.fill("");

  await app.press(words.FILTERS);
  await app.press("Music");
  await app.press("Close");
  await isShown("Liz East");
  await app.press(words.FILTERS);
  for (const label of ["Engineer", "Maths", "History"]) await app.press(label);
  await app.expectAccessible();
  await app.press(words.SHOW_RESULTS);
  await expect(page.getByText(words.BEST_MATCH).first()).toBeVisible();
  await expect(page.getByRole("heading", { name: "Vera Taken" })).toBeHidden();
  await app.press(`${words.VIEW_PROFILE}: Liz East`);
  await app.press(texts.MENTOR_DETAIL.BACK);
  await expect(page.getByRole("button", { name: `${words.FILTERS} (3)` })).toBeVisible();

  await app.press(`${words.VIEW_PROFILE}: Liz East`);
  await app.goOffline();
  await app.press(texts.MENTOR_CARD.CHOOSE_AS_MENTOR);
  await app.press(texts.MENTOR_DETAIL.CONFIRM);
  await expect(page.getByText(texts.NETWORK_ERROR)).toBeVisible();
  await app.press("Dismiss");
  await app.goOnline();
  // The match is made, but its answer gets lost.
  service.next("POST", "project_matches", { cut: true, takesEffect: true });
  await app.press(texts.MENTOR_CARD.CHOOSE_AS_MENTOR);
  await app.press(texts.MENTOR_DETAIL.CONFIRM);
  await expect(page.getByText(texts.TOAST_MESSAGES.MENTEE_MATCHED_SUCCESSFULLY)).toBeVisible();
  await page.getByRole("textbox").fill("Hello Liz!");
  await app.press("Send message");
  await expect(page.getByText("Hello Liz!")).toBeVisible();
});

test("whoever waits for staff to find a mentor can write to the support team", async ({ app }) => {
  const { page, texts } = app;
  await app.signIn("ivy");
  await app.press(texts.DRAWER_HEADINGS.SUPPORT_TEAM);
  await page.getByRole("textbox").fill("How long will it take?");
  await app.press("Send message");
  await expect(page.getByText("How long will it take?")).toBeVisible();
});
