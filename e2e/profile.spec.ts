/*
 * Drives the profile screen in a browser and compares what it shows with what the service has
 * recorded. Each test signs a person in, opens the profile and works with the controls that a user
 * would touch. Failures, delays and lost responses are prepared with `service.next` ahead of the
 * action that is to meet them, so the order of those lines matters. The tests in the loop run once
 * per language; the later ones set no language of their own.
 */
import { png } from "../service/pictures/png.ts";
import type { App, Language } from "./support/app.ts";
import { choosePicture, openProfile } from "./support/profile.ts";
import { expect, test } from "./support/test.ts";

/**
 * Without `exact`, Playwright takes a name as a case-insensitive part of the label, so a longer
 * label that contains it would match too and the action would be refused as ambiguous.
 */
const field = ({ page }: App, name: string) => page.getByRole("textbox", { name, exact: true });
/**
 * Looked up at each call instead of being kept in a variable, so an assertion after a save asks
 * for the record as it is then.
 */
const user = ({ service }: App, firstName: string) => service.as(firstName).user;
/**
 * Gives a fraction from 0 up to, but not including, 256. Three separate calls for each pixel keep
 * the colour channels independent, which is what makes the picture noise.
 */
const shade = () => Math.random() * 256;
/** Noise can't be compressed, so this is larger than any file that may be sent. */
const largePhoto = () => png({ width: 2400, height: 1600, drawing: () => [shade(), shade(), shade()] });

/** Expects the message that everything was saved. */
async function seesSuccess({ page, texts }: App) {
  const { PROFILE_UPDATE_MESSAGE } = texts.PROFILE_SCREEN;
  await expect(page.getByRole("dialog", { name: texts.ALERT_MESSAGES.SUCCESS })).toContainText(
    PROFILE_UPDATE_MESSAGE,
  );
  // Closing the dialog belongs to the check: callers go on using the screen beneath it.
  await page.getByRole("button", { name: texts.ALERT_MESSAGES.DISMISS }).click();
}

// `satisfies` checks the entries against `Language` without widening them to `string`.
for (const language of ["en", "cy"] satisfies Language[]) {
  test.describe(language, () => {
    test.use({ language });

    test("a mentee changes details and picture", async ({ app, service }) => {
      const { page, texts } = app;
      await app.signIn("mia");
      await openProfile(app);
      // A single space is not an empty value, so this covers a name that only looks filled in.
      await field(app, "Last name").fill(" ");
      await app.press("Update Profile Info");
      await expect(page.getByRole("dialog")).toContainText(texts.VALIDATION_MESSAGES.INVALID_LAST_NAME);
      await app.press("Dismiss");
      await expect(field(app, "Last name")).toBeFocused();

      await field(app, "Last name").fill("Forest");
      await field(app, "Phone number").fill(" 07700 900 555 ");
      await page.getByRole("combobox", { name: texts.SIGN_UP_SCREEN.ETHINICITY }).click();
      // The choices are nested: the heading has to be clicked first, then the choice below it.
      // Both are matched exactly and in the language of the run.
      const [heading, choice] =
        language === "en"
          ? ["Asian or Asian British", "Bangladeshi"]
          : ["Asiaidd neu Asiaidd Prydeinig", "Bangladeshaidd"];
      for (const name of [heading, choice]) {
        await page.getByRole("dialog").getByText(name, { exact: true }).click();
      }
      await app.press("I want to receive new message notifications");
      await app.press("Update Profile Info");
      await seesSuccess(app);
      // The field keeps the number as typed, spaces included, while the record holds it without
      // them: " 07700 900 555 " becomes "07700900555".
      await expect(field(app, "Phone number")).toHaveValue(" 07700 900 555 ");
      expect(user(app, "Mia")).toMatchObject({ last_name: "Forest", phone_number: "07700900555" });
      // The last PUT to a user is the save just made. Its body carries the English description in
      // both languages, so "Bangladeshaidd" on the screen is still sent as "Bangladeshi". If no
      // such request was made, `?.` yields undefined and the expectation fails.
      expect(
        service.requests.filter(({ method, path }) => method === "PUT" && path.startsWith("users/")).at(-1)
          ?.body,
      ).toMatchObject({ data: { attributes: { ethnicity_description: "Bangladeshi" } } });

      // If the upload fails, the old picture is shown again and a retry is possible at once.
      service.next("POST", "files", { status: 500 });
      await app.press("Change profile picture");
      // The press is handed over as a function, so the helper decides when it happens.
      await choosePicture(app, () => app.press("Photo Library"));
      await expect(page.getByRole("dialog")).toContainText(texts.APP_NOTICES.UPLOAD_FAILED);
      await app.press("Dismiss");
      await app.press("Change profile picture");
      await choosePicture(app, () => app.press("Photo Library"), largePhoto());
      await expect(page.getByRole("status")).toContainText(
        texts.VALIDATION_MESSAGES.PROFILE_PICTURE_NEEDS_TO_BE_APPROVED,
      );
      await expect(page.getByText(texts.PROFILE_PICTURE.UNDER_REVIEW)).toBeVisible();
      // A new picture is found under `pending_avatar_id`, because it still has to be approved.
      const sent = await fetch(`${service.url}/images/${user(app, "Mia").pending_avatar_id}`);
      const picture = Buffer.from(await sent.arrayBuffer());
      // A PNG starts with 8 bytes of signature, then 4 of length and 4 of chunk type, so the width
      // is at byte 16 and the height at byte 20, both big-endian. The photo of 2400 by 1600 must
      // therefore have been made smaller and square before it was stored.
      expect([picture.readUInt32BE(16), picture.readUInt32BE(20)]).toEqual([300, 300]);
    });

    test("the account's deletion is asked for, once and for all", async ({ app }) => {
      const { page } = app;
      await app.signIn("max");
      await openProfile(app);
      await app.press("FURTHER ACCOUNT SETTINGS");
      const statement = page.getByRole("checkbox");
      await statement.click();
      await app.press("Cancel");
      // Ticking the box opens a question first; cancelling it must take the tick back.
      await expect(statement).not.toBeChecked();
      await statement.click();
      // The button that agrees is found by its place, as the last one in the dialog. A change in
      // the order of the buttons would break this step.
      await page.getByRole("dialog").getByRole("button").last().click();
      await expect(statement).toBeChecked();
      // Agreeing only ticks the box. The record stays unchanged until the profile is saved.
      expect(user(app, "Max").deletion_state).toBeNull();
      // `.last()` picks one button where several may carry this name; Playwright refuses to click
      // an ambiguous match.
      await page
        .getByRole("button", { name: app.texts.GENERIC_LANDING_PAGE.UPDATE_PROFILE_INFO })
        .last()
        .click();
      await seesSuccess(app);
      expect(user(app, "Max").deletion_state).toBe("pending");
      await expect(statement).toBeDisabled();
    });
  });
}

test("a profile that couldn't be loaded says so, and nothing can be saved over it", async ({ app }) => {
  const { page, texts } = app;
  await app.signIn("mia");
  // Set up after signing in and before the profile is opened. The browser answers these requests
  // itself, so they don't reach the service.
  await page.route("**/ethnicities*", (route) => route.fulfill({ status: 500, json: {} }));
  await app.press("menu");
  await app.press("My profile");
  await app.press("Dismiss");
  // `toBeHidden` also passes for a button that doesn't exist, so it doesn't matter whether the
  // form is hidden or not rendered at all.
  await expect(
    page.getByRole("button", { name: texts.GENERIC_LANDING_PAGE.UPDATE_PROFILE_INFO }),
  ).toBeHidden();
  // Must come before the retry, which would otherwise be given the same 500.
  await page.unrouteAll();
  await app.press(texts.RETRY);
  await expect(field(app, "First name")).toHaveValue("Mia");
  await app.expectAccessible();
});

test("who comes again by the menu before a save has arrived finds what was saved", async ({
  app,
  service,
}) => {
  await app.signIn("sam");
  await openProfile(app);
  await field(app, "Last name").fill("Forest");
  // The delay of 1.5 seconds keeps the save under way while the profile is opened again below.
  service.next("PUT", "users", { delay: 1_500 });
  await app.press("Update Profile Info");
  await openProfile(app);
  await seesSuccess(app);
  await expect(app.page.getByRole("button", { name: "Update Profile Info" })).toBeVisible();
  // The reopened form must show the saved name, not the one that was loaded before the save
  // arrived.
  await expect(field(app, "Last name")).toHaveValue("Forest");
});

test("who comes again by the menu is asked whether to begin afresh, also after the app has ended", async ({
  app,
}) => {
  const answer = (name: string) => app.page.getByRole("dialog").getByRole("button", { name }).click();
  await app.signIn("sam");
  await openProfile(app);
  // Remembered before the change, so that discarding can be compared with the true former value.
  const name = await field(app, "Last name").inputValue();
  await field(app, "Last name").fill("Forest");
  // Reloading ends the running app, so only a draft that was stored outside its memory can be
  // offered afterwards.
  await app.reload();
  await openProfile(app);
  await answer("Keep writing");
  await expect(field(app, "Last name")).toHaveValue("Forest");
  await openProfile(app);
  await answer("Discard them");
  await expect(field(app, "Last name")).toHaveValue(name);
  // After discarding, a further visit must show the former name without any question being
  // answered first.
  await openProfile(app);
  await expect(field(app, "Last name")).toHaveValue(name);
});

test("a switch that belongs to one project isn't changed in another one", async ({ app }) => {
  const { page } = app;
  const messages = page.getByRole("checkbox", { name: /new message notifications/ });
  await app.signIn("max");
  await openProfile(app);
  await messages.click();
  // Left unsaved on purpose: the change exists only as a draft of the first project.
  await expect(messages).not.toBeChecked();
  await app.press("menu");
  await app.press("Project Switcher");
  await app.press("Crossroads");
  // Waits for the other project's home. Opening the menu earlier could still lead to the profile
  // of the first project.
  await expect(page.getByText("Here is what's new")).toBeVisible();
  await openProfile(app);
  // No question about unsaved changes may appear here, since the draft belongs to the other
  // project.
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(messages).toBeChecked();
});

test("what the server refuses is marked where it stands", async ({ app, service }) => {
  const { page, texts } = app;
  await app.signIn("max");
  await openProfile(app);
  // Mia's number is already in use, so the service itself refuses it and no response has to be
  // prepared.
  await field(app, "Phone number").fill(user(app, "Mia").phone_number ?? "");
  await app.press("Update Profile Info");
  await expect(page.getByRole("dialog")).toContainText("Phone number has already been taken");
  await app.press("Dismiss");
  await expect(field(app, "Phone number")).toHaveAttribute("aria-invalid", "true");
  // Replaces the number that was taken, so that the next refusal concerns the date of birth alone.
  await field(app, "Phone number").fill("07700 900 111");

  // The detail names the attribute before the dash. The form has to find the control by "dob" and
  // show only the rest, "must be in the past", beside it.
  const refusal = { errors: [{ title: "Invalid", detail: "dob - must be in the past" }] };
  service.next("PUT", "users", { status: 422, body: refusal });
  await app.press("Update Profile Info");
  await app.press("Dismiss");
  const birthday = page.getByRole("button", { name: texts.PLACEHOLDERS.DOB });
  await expect(birthday).toBeFocused();
  await expect(page.getByText("must be in the past", { exact: true })).toBeVisible();
  await birthday.click();
  // A date input takes its value as year-month-day, whatever format it displays.
  await page.locator("input[type=date]").fill("2001-02-03");
  await app.press("Done");
  // Choosing another date removes the mark at once, before anything is saved.
  await expect(page.getByText("must be in the past")).toBeHidden();
  await app.press("Update Profile Info");
  await seesSuccess(app);
  expect(user(app, "Max").dob).toBe("2001-02-03");
});

test("what is marked in a form goes with its language", async ({ app }) => {
  // Holds the message in the language the test starts with. A locator searches anew each time it
  // is used, so the same one can show that this wording is gone after the switch.
  const mark = app.page.getByText(app.texts.VALIDATION_MESSAGES.INVALID_LAST_NAME, { exact: true });
  await app.signIn("mia");
  await openProfile(app);
  await field(app, "Last name").fill(" ");
  await app.press("Update Profile Info");
  await app.press("Dismiss");
  await expect(mark).toBeVisible();
  await app.press("menu");
  await app.press("Cymraeg");
  await expect(mark).toBeHidden();
});

test("a mentor takes one of the pictures on offer", async ({ app, service }) => {
  const { page, texts } = app;
  await app.signIn("max");
  await openProfile(app);
  const change = () => app.press("Change profile picture");
  await change();
  await choosePicture(app, () => app.press("Upload from gallery"));
  // The upload stays unanswered, so "Cancel" is pressed while it is still waiting and must close
  // the dialog all the same.
  service.next("POST", "files", { noReply: true });
  await app.press("Done");
  await app.press("Cancel");
  await expect(page.getByRole("dialog")).toBeHidden();

  await change();
  await app.press("Default Avatar Image 2");
  await app.expectAccessible();
  // The selected picture is kept when the user presses "back" while saving, and when saving fails.
  service.next("PUT", "users", { status: 500, delay: 1_500 });
  await app.press("Done");
  await page.keyboard.press("Escape");
  await app.press("Dismiss");
  // No picture is selected again before this press, so the success below depends on the earlier
  // selection having been kept.
  await app.press("Done");
  await expect(page.getByRole("status")).toContainText(
    texts.VALIDATION_MESSAGES.PROFILE_PICTURE_UPDATED_SUCCESSFULLY,
  );
  await expect(page.getByRole("dialog")).toBeHidden();
  // The chosen picture is in `avatar_id` directly, whereas the mentee's upload above went to
  // `pending_avatar_id`.
  expect(user(app, "Max").avatar_id).toContain("robin");
});

test("a mentee of an automated programme reads their results and asks for another mentor", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await app.signIn("gwen");
  await openProfile(app);
  // Prepared before the section is opened, so that its results fail to load and the retry has
  // something to mend.
  service.next("GET", "assessment_scores", { status: 500 });
  await app.press("Mentoring profile");
  await app.press(texts.RETRY);
  await expect(page.getByRole("progressbar", { name: "Know yourself" })).toHaveAttribute(
    "aria-valuenow",
    "45",
  );
  await expect(page.getByRole("checkbox", { name: "Option A Curious" })).toBeChecked();
  await app.expectAccessible();

  // A validation error opens the section that it belongs to.
  await app.press("Contact details");
  await field(app, "Last name").fill("");
  // Moves away from the section with the empty name; the focus expected below therefore needs that
  // section to open again.
  await app.press("Notifications");
  await app.press("Both");
  await app.press("Update Profile Info");
  await app.press("Dismiss");
  await expect(field(app, "Last name")).toBeFocused();
  await field(app, "Last name").fill("Vale");
  await app.press("Update Profile Info");
  await seesSuccess(app);
  expect(user(app, "Gwen")).toMatchObject({ notification_type: "push_and_email_or_sms", dob: null });

  await app.press("Account settings");
  await app.press("Change Mentor");
  const reason = page.getByRole("dialog").getByRole("textbox");
  await reason.fill("We never find the time");
  service.next("POST", "mentor_change_requests", { status: 422, body: { errors: [{ title: "Not now" }] } });
  await app.press("Confirm");
  await expect(page.getByText("Not now")).toBeVisible();
  await app.press("Dismiss");
  // A refusal must not cost the user the text. The second "Confirm" sends it without typing it
  // again.
  await expect(reason).toHaveValue("We never find the time");
  await app.press("Confirm");
  await expect(reason).toBeHidden();
  expect(service.records.mentorChangeRequests.all.at(-1)).toMatchObject({
    moderation_type: "mentor_change",
    channel_id: expect.any(Number),
    reason: "We never find the time",
  });
});

test("a request to leave is sent once, and again only after it was declined", async ({ app, service }) => {
  const { page, texts } = app;
  const { LEAVE_REQUEST_SENT, LEAVE_REQUEST_WAITS } = texts.PROFILE_SCREEN;
  // A function, so that each use queries the records afresh. It may mention `gwen` before the line
  // that declares it, because it is first called after that line has run.
  const requests = () => service.records.mentorChangeRequests.where({ project_user_id: gwen.id });
  const gwen = service.records.projectUsers.where({ user_id: user(app, "Gwen").id })[0] ?? { id: 0 };
  const ask = async (reason: string) => {
    await app.press("Leave Project");
    await page.getByRole("dialog").getByRole("textbox").fill(reason);
    await app.press("Confirm");
    // Earlier messages may still be on the page, so the latest one is read.
    await expect(page.getByRole("status").last()).toContainText(LEAVE_REQUEST_SENT);
  };
  await app.signIn("gwen");
  await openProfile(app);
  await app.press("Account settings");
  service.next("POST", "mentor_change_requests", { status: 500 });
  // These steps are spelled out instead of calling `ask`, which expects success, while this
  // attempt is to fail.
  await app.press("Leave Project");
  await page.getByRole("dialog").getByRole("textbox").fill("We are moving");
  await app.press("Confirm");
  await expect(page.getByText(texts.APP_NOTICES.SOMETHING_WENT_WRONG)).toBeVisible();
  await app.press("Dismiss");
  // The request is created, but its response is lost.
  service.next("POST", "mentor_change_requests", { status: 504, malformed: true, takesEffect: true });
  // The dialog is still open with its reason, so confirming again is enough. The app must report
  // the request as sent although the response was a 504.
  await app.press("Confirm");
  await expect(page.getByRole("status").last()).toContainText(LEAVE_REQUEST_SENT);
  // While a request is pending, the button only answers with a message and opens no dialog.
  await app.press("Leave Project");
  await expect(page.getByRole("status").last()).toContainText(LEAVE_REQUEST_WAITS);
  await expect(page.getByRole("dialog")).toBeHidden();
  // Plays the part of whoever decides on the request. Only a declined one may be followed by
  // another.
  for (const request of requests()) request.status = "declined";
  await ask("We really are");
  // `toMatchObject` also compares the length of an array, so exactly one request may be left:
  // neither a duplicate from the lost response nor the declined one.
  expect(requests()).toMatchObject([{ status: "pending", reason: "We really are" }]);
  for (const request of requests()) request.status = "approved";
  // A late response must not navigate after the user has left.
  service.next("GET", "mentor_change_requests", { delay: 1_000 });
  await app.press("Leave Project");
  await app.press("Contact details");
  // The press above asked for the requests, and the delay of a second leaves time to change the
  // section and start waiting before the response comes.
  await page.waitForResponse(/mentor_change_requests/);
  await app.press("Account settings");
  // With the request approved and the user still there, the same button now leads to the screen
  // about leaving.
  await app.press("Leave Project");
  await expect(
    page.getByRole("heading", { name: texts.OFF_BOARDING_SCREEN.THINKING_OF_LEAVING }),
  ).toBeVisible();
});
