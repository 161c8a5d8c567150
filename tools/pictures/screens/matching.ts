import { answered, as, fill, nobody, press, refused, type Screen, type Step } from "./steps.ts";

/** Fills in a mentor's questionnaire up to this page (0-based). */
const answerUpTo =
  (last: number): Step =>
  async (app) => {
    const { page } = app;
    for (let place = 0; place < last; place++) {
      await page.getByRole("heading", { name: new RegExp(`^${place + 1}\\.`) }).waitFor();
      const ticks = await page.getByRole("checkbox").all();
      for (const tick of ticks.slice(0, ticks.length === 8 ? 4 : 1)) {
        if ((await tick.getAttribute("aria-checked")) === "false") await tick.click();
      }
      for (const field of await page.getByRole("textbox").all()) await field.fill("Cardiff");
      await app.press(/^(OK|Iawn)$/);
    }
    await page.waitForTimeout(900);
  };

/** Signs in to the bilingual programme and sets this user's language to the picture's. */
const inMeadow =
  (person: "cai" | "emyr"): Step =>
  async (app) => {
    app.service.as(person).user.language = app.language === "cy" ? "dy" : "en";
    await app.signIn(person);
  };

/** Ben has completed the survey and the quiz, and now looks for a mentor. */
const seeking: Step = async (app) => {
  const { projectUsers } = app.service.records;
  Object.assign(projectUsers.first({ user_id: app.service.as("ben").user.id }) ?? {}, {
    survey_state: "completed",
    "is_mentee_response_available?": true,
    mentee_typeform_id: "ben=",
  });
  await app.signIn("ben");
};

export const matching: Record<string, Screen> = {
  "start-of-mentee": as("amy", press("skip")),
  "start-of-mentor": as("ray", press("skip")),
  survey: as("ben", press("Start")),
  "survey-reasons": as("ben", press("Why we collect this information and how we use it")),
  "survey-failed": as(
    "ben",
    ({ page }) => page.route(/forms\/survey/, (route) => route.abort()),
    press("Start"),
  ),
  quiz: nobody(seeking, press("Resubmit form!")),
  proposals: nobody(seeking, press("Find my mentor now!")),
  "proposals-biography": nobody(seeking, press("Find my mentor now!", /(about|am) Gareth/)),
  "proposals-none": nobody(
    seeking,
    answered(/matching_users/, {
      data: { type: "matching_users", attributes: { potential_matching_users: [] } },
    }),
    press("Find my mentor now!"),
  ),
  "proposals-failed": nobody(seeking, refused(/matching_users/), press("Find my mentor now!")),
  "proposed-mentor": nobody(seeking, press("Find my mentor now!", /: Gareth/)),
  "proposed-mentor-confirm": nobody(seeking, press("Find my mentor now!", /: Gareth/, "Choose as mentor")),
  "my-mentor": as("mia", press("menu", "My mentor")),
  "mentor-form": as("ida", press("Let's get started!")),
  "mentor-form-end": as("ida", press("Let's get started!"), ({ page }) =>
    page.getByRole("button", { name: /Update Profile|Diweddaru/ }).scrollIntoViewIfNeeded(),
  ),
  "mentor-form-refused": as("ida", press("Let's get started!", "Submit For Review", "Dismiss")),
  ...Object.fromEntries(
    [0, 3, 7, 8, 9, 10, 11].map((page) => [
      `questionnaire-${page + 1}`,
      nobody(inMeadow("emyr"), press("Let's get started!"), answerUpTo(page)),
    ]),
  ),
  "questionnaire-refused": nobody(inMeadow("emyr"), press("Let's get started!", "OK")),
  "questionnaire-tips": nobody(
    inMeadow("emyr"),
    press("Let's get started!"),
    answerUpTo(8),
    press("Biography info"),
  ),
  mentors: as("leo", press("Find my mentor now!")),
  "mentors-search": as("leo", press("Find my mentor now!"), fill("music")),
  "mentors-ranked": as(
    "leo",
    press("Find my mentor now!", "Filters", "Music", "Maths", "Engineer", "Show results"),
  ),
  "mentors-none": as("leo", answered(/mentor_filters/, { data: [] }), press("Find my mentor now!")),
  "mentors-failed": as("leo", refused(/mentor_filters/), press("Find my mentor now!")),
  "mentors-filters": as("leo", press("Find my mentor now!", "Filters", "Music")),
  "mentors-both-languages": nobody(inMeadow("cai"), press("Find my mentor now!", "Filters")),
  "listed-mentor": nobody(inMeadow("cai"), press("Find my mentor now!", /: Owain/)),
  "proposed-mentor-stranger": nobody(seeking, press("Find my mentor now!", /: Dan/)),
};
