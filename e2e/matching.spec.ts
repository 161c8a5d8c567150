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
