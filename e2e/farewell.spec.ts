import type { App } from "./support/app.ts";
import { pressTwice } from "./support/hand.ts";
import { expect, test } from "./support/test.ts";

const finishQuestionnaire = async (app: App) => {
  await app.press("Exit questionnaire");
  await app.page
    .frameLocator("iframe")
    .getByRole("button", { name: /Submit|Cyflwyno/ })
    .click();
};
const closeDialog = ({ page, texts }: App) =>
  page.getByRole("dialog").getByRole("button", { name: texts.APP_NOTICES.SPOKEN.CLOSE }).click();

async function staysAtHome(app: App) {
  const menu = app.page.getByRole("button", { name: app.texts.APP_NOTICES.SPOKEN.MENU, exact: true });
  await expect(menu).toBeVisible();
  await app.open();
  await expect(menu).toBeVisible();
  await app.page.waitForLoadState("networkidle");
  await expect(menu).toBeVisible();
}

for (const language of ["en", "cy"] as const) {
  test.describe(language, () => {
    test.use({ language });

    test("a pair looks back, says goodbye and gets its certificates", async ({
      app,
      service,
      secondWindow,
    }) => {
      const { page, texts } = app;
      const { OFF_BOARDING_SCREEN, PREPARED_MESSAGE } = texts;
      const { id } = service.as("Eva").channel("Eva and Hal");
      const lastWords = () =>
        service.records.messages.where({ channel_id: id, automated: false }).at(-1)?.body;
      await app.signIn("eva");
      await finishQuestionnaire(app);
      // A double press must not skip the next page, which has its button in the same place.
      await pressTwice(page.getByRole("button", { name: texts.RECAP_SCREEN.TAP_FOR_THE_BIG_REVEAL }));
      await expect(page.getByText(texts.RECAP_SCREEN.MESSAGES_EXCHANGED)).toBeVisible();
      await app.press("Mentoring journey results");
      await expect(page.getByLabel(/45.*80/)).toBeVisible();
      await app.expectAccessible();

      // After a failure the draft is kept, and a button to continue without sending appears.
      await app.press("Share with mentor");
      const goOn = page.getByRole("button", { name: PREPARED_MESSAGE.GO_ON });
      await page.getByRole("textbox").fill("");
      await closeDialog(app);
      await app.press("Share with mentor");
      await expect(goOn).toBeHidden();
      service.next("POST", "off_boardings/share", { status: 500 });
      await app.press("SEND");
      await expect(goOn).toBeVisible();
      await expect(page.getByRole("textbox")).toHaveValue(/"I can talk to anybody".\nTeachers & friends/);
      await app.press("SEND");
      await closeDialog(app);
      expect(lastWords()).toContain("Teachers & friends");

      // The message is sent, but its response is lost.
      await app.press("Goodbye message to mentor");
      service.next("POST", "off_boardings/share", { status: 504, malformed: true, takesEffect: true });
      await app.press("SEND");
      await closeDialog(app);
      expect(lastWords()).toMatch(/^Hi Hal,[\s\S]*Eva$/);
      expect(service.records.messages.where({ channel_id: id, body: lastWords() })).toHaveLength(1);
      await expect(page.getByRole("img", { name: "Certificate" })).toBeVisible();
      // A failed save doesn't end the farewell; a successful one does, for good.
      await page.evaluate(() => {
        URL.createObjectURL = () => {
          throw new Error("No room");
        };
      });
      await app.press("Download certificate");
      await expect(page.getByText(texts.VALIDATION_MESSAGES.FAILED_TO_SAVE_THE_CERTIFICATE)).toBeVisible();
      await app.open();
      await expect(page.getByText(texts.RECAP_SCREEN.THANKS_FOR_PARTICIPATION)).toBeVisible();
      await app.press("Download certificate");
      await expect(page.getByText(texts.ACHIEVEMENT_SCREEN.DOWNLOAD_TOAST_TEXT)).toBeVisible();
      await staysAtHome(app);

      const mentor = await secondWindow("hal");
      await finishQuestionnaire(mentor);
      await expect(
        mentor.page.getByText(
          OFF_BOARDING_SCREEN.YOUR_TIME_GUIDANCE_AND_SUPPORT_HAVE_HELPED_SHAPE_A_YOUNG_PERSONS_FUTURE,
        ),
      ).toBeVisible();
      service.next("PATCH", "project_users", { status: 500 });
      await mentor.press("Back to dashboard");
      // Users who continue without sending aren't brought back here. The server is updated later.
      await mentor.press(texts.FAREWELL.LATER);
      await mentor.press("View mentoring journey results");
      // The back arrow also leaves the recap.
      await mentor.press("Go Back");
      await mentor.press("View wrap-up");
      await mentor.press("Mentoring journey results");
      await mentor.press(/Eva Stone/);
      // The request succeeds, but its response is lost.
      service.next("POST", "off_boardings/share", { status: 504, malformed: true, takesEffect: true });
      await mentor.press("SEND");
      await closeDialog(mentor);
      const toEva = service.records.messages.where({ channel_id: id, automated: false });
      expect(toEva.filter(({ body }) => body?.startsWith("Hi Eva,"))).toHaveLength(1);
      await expect(
        mentor.page.getByRole("button", { name: texts.DASHBOARD_SCREEN.MENTOR.VIEW_WRAP_UP }),
      ).toBeVisible();
      for (const name of ["Eva", "Hal"]) {
        const { user } = service.as(name);
        expect(service.records.projectUsers.first({ user_id: user.id })?.view_wrap_up).toBe(true);
      }
    });
  });
}

test("home leads back to the wrap-up until its last page is passed", async ({ app, service }) => {
  const { page, texts } = app;
  const { RESULTS, FAREWELL, OFF_BOARDING_SCREEN } = texts;
  const { id } = service.as("Eva").channel("Eva and Hal");
  const toResults = async () => {
    await app.press("Tap to reveal wrap-up");
    await app.press("Mentoring journey results");
  };
  await app.signIn("eva");
  await finishQuestionnaire(app);
  await expect(page.getByRole("button", { name: "Tap to reveal wrap-up" })).toBeVisible();
  const { assessmentScores } = service.records;
  const exit = assessmentScores.where({ assessment_type: "exit_self_assessment" }).at(-1);
  assessmentScores.remove(exit?.id);
  await toResults();
  await expect(page.getByText(RESULTS.TO_COME)).toBeVisible();

  // A deep link to a conversation interrupts the recap.
  await app.receive(`/channels/${id}`);
  await expect(page.getByRole("heading", { name: "Hal" })).toBeVisible();
  if (exit) assessmentScores.add(exit);
  await app.press("menu");
  await app.press("My dashboard");
  await toResults();
  await expect(page.getByLabel(/45.*80/)).toBeVisible();
  await app.press("Share with mentor");
  // A message that was sent isn't asked for again, although its dialog was never closed.
  const sendAndRestart = async () => {
    await app.press("SEND");
    await expect(page.getByRole("heading", { name: texts.GOALS_SCREEN.POP_UP.MESSAGE_SENT })).toBeVisible();
    await app.open();
  };
  await sendAndRestart();

  const thanks = page.getByText(
    OFF_BOARDING_SCREEN.WE_HOPE_YOU_HAVE_ENJOYED_YOUR_MENTORING_EXPERIENCE_WITH_US,
  );
  await expect(thanks).toBeVisible();
  await app.press("Goodbye message to mentor");
  await page.getByRole("textbox").fill("Thank you for everything");
  await app.open();
  await app.press("Goodbye message to mentor");
  await expect(page.getByRole("textbox")).toHaveValue("Thank you for everything");
  await sendAndRestart();
  await expect(page.getByText(texts.RECAP_SCREEN.THANKS_FOR_PARTICIPATION)).toBeVisible();
  await app.press(FAREWELL.TO_DASHBOARD);
  await staysAtHome(app);
  await expect(page.getByRole("heading", { name: texts.DASHBOARD_SCREEN.DASHBOARD_TITLE })).toBeVisible();
});

test("whoever goes on without a message leaves no text behind", async ({ app, service }) => {
  const { page, texts } = app;
  const stored = () => page.evaluate(() => Object.values(localStorage).join());
  await app.signIn("eva");
  await finishQuestionnaire(app);
  const write = async (control: string) => {
    await app.press(control);
    await page.getByRole("textbox").fill("Half a sentence");
    await expect.poll(stored).toContain("Half a sentence");
  };
  const goOn = async () => {
    await app.press(texts.PREPARED_MESSAGE.GO_ON);
    await expect.poll(stored).not.toContain("Half a sentence");
  };
  await app.press("Tap to reveal wrap-up");
  await app.press("Mentoring journey results");
  await write("Share with mentor");
  // The page itself offers it, too, while its results are to come.
  await closeDialog(app);
  const { assessmentScores } = service.records;
  assessmentScores.remove(assessmentScores.where({ assessment_type: "exit_self_assessment" }).at(-1)?.id);
  await app.pullDown();
  await goOn();
  await write("Goodbye message to mentor");
  service.next("POST", "off_boardings/share", { status: 500 });
  await app.press("SEND");
  await goOn();
});

test("a mentor comes back to the dashboard though the server doesn't answer his farewell", async ({
  app,
  service,
}) => {
  await app.signIn("hal");
  await finishQuestionnaire(app);
  service.next("PATCH", "project_users", { noReply: true });
  await app.press("Back to dashboard");
  await expect(app.page.getByText("Mentees ending soon")).toBeVisible({ timeout: 9_000 });
});

test("a certificate that can't be had at first comes with the next visit", async ({ app, service }) => {
  const { page, texts } = app;
  const certificate = page.getByRole("img", { name: texts.DASHBOARDS.CERTIFICATE });
  service.next("POST", "automation_certificates", { status: 500 });
  await app.signIn("tom");
  await expect(page.getByText(texts.FAREWELL.NO_CERTIFICATE)).toBeVisible();
  await app.press("menu");
  await app.press("My profile");
  await expect(certificate).toBeHidden();
  await app.press("menu");
  await app.press("My dashboard");
  await expect(certificate).toBeVisible();
});

test("a mentee who thinks of leaving can stay", async ({ app, service }) => {
  const { page, texts } = app;
  const { THINKING_OF_LEAVING, SORRY_TO_SEE_YOU_GO } = texts.OFF_BOARDING_SCREEN;
  await app.signIn("eva");
  await app.press("Exit questionnaire");
  await app.press("Go Back");
  await expect(page.getByRole("heading", { name: THINKING_OF_LEAVING })).toBeVisible();
  await app.press("Confirm exit and end mentoring relationship");
  await expect(page.getByRole("heading", { name: SORRY_TO_SEE_YOU_GO })).toBeVisible();
  await app.press("I'd like to stay");
  await expect(page.getByRole("heading", { name: "Hello Eva" })).toBeVisible();
  expect(service.records.projectUsers.first({ user_id: service.as("Eva").user.id })?.state).toBe("matched");
});
