/*
 * Drives the app in a browser through the ways of getting in: a password, one tap, a link, a
 * password reset, a new profile and an invitation. Short helpers fill fields and press buttons
 * through an `App`, which also carries the page, the texts and the `service` that answers its
 * requests. A test queues a bad or slow answer with `service.next` before the press that causes
 * the request. It takes links and codes from `service.sent`, and looks into `service.records` and
 * `service.requests` for what the screen doesn't show. The tests inside the loop run once per
 * language.
 */
import type { Locator } from "@playwright/test";
import { DEMONSTRATION_PASSWORD } from "../service/index.ts";
import type { App, Language } from "./support/app.ts";
import { homeOf } from "./support/homeOf.ts";
import { expect, test } from "./support/test.ts";

/** Opens the app without a session, in the test's language. */
async function start(app: App) {
  await app.open();
  // Doubles as a wait: callers press a button or follow a link straight after this, so the first
  // screen has to be there.
  await expect(app.page.getByText(app.texts.SIGN_UP_SCREEN.BY_CONTINUING)).toBeVisible();
}

/**
 * By default, Playwright matches parts of names in any case, so "Password" would also find "New
 * password", and an action on two matches fails.
 */
const field = ({ page }: App, name: string) => page.getByRole("textbox", { name, exact: true });
/**
 * `toBeVisible` would also accept a home that lies outside the viewport, for example on a screen
 * that has been moved aside.
 */
const seesHome = (app: App, person: "Mia" | "Max") => expect(homeOf(app, person)).toBeInViewport();

/**
 * Works on empty and on prefilled fields, as `fill` replaces what is there. It doesn't check the
 * outcome: callers go on to expect a home, an error or a project. The button's name begins with
 * "Enabled" or "Disabled", so this press also requires that the form can be sent.
 */
async function logIn(app: App, name: string, password: string) {
  const { EMAIL, PASSWORD } = app.texts.LOGIN_SCREEN.PLACEHOLDERS;
  await field(app, EMAIL).fill(name);
  await field(app, PASSWORD).fill(password);
  await app.press("Enabled Log in");
}

/**
 * Also closes the dialog, so that the next step reaches the form behind it. Part of the message is
 * enough as `text`.
 */
async function seesError({ page, texts }: App, text: string) {
  await expect(page.getByRole("dialog", { name: texts.ALERT_MESSAGES.ERROR })).toContainText(text);
  await page.getByRole("button", { name: texts.ALERT_MESSAGES.DISMISS }).click();
}

/**
 * What differs between the profiles that the tests create; `fillIn` supplies the rest.
 */
interface NewUser {
  name: string;
  /**
   * Goes into the field for the user name. The tests pass an e-mail address and later find the new
   * user's record or sign in by it.
   */
  contact: string;
}

/**
 * Leaves out gender and ethnicity, which the tests pick with `choose`, and doesn't send the form.
 * Tests rely on the fixed values: one signs in with this password, another compares the date of
 * birth with the stored record.
 */
async function fillIn(app: App, { name, contact }: NewUser) {
  const { FIRST_NAME, LAST_NAME, USERNAME, PASSWORD, POST_CODE, DOB } = app.texts.PLACEHOLDERS;
  await field(app, FIRST_NAME).fill(name);
  await field(app, LAST_NAME).fill("Rees");
  await field(app, USERNAME).fill(contact);
  await field(app, PASSWORD).fill("my-own-password");
  await field(app, POST_CODE).fill("CF10 1AA");
  await app.press(DOB);
  // Playwright takes the value of a date input as year, month and day, however the browser
  // displays it in either language.
  await app.page.locator("input[type=date]").fill("2008-05-04");
  await app.press(app.texts.ALERT_MESSAGES.DONE);
}

/** Opens a selection list and presses the entries in order: a heading, then an option. */
async function choose({ page }: App, list: string, ...entries: string[]) {
  await page.getByRole("combobox", { name: list }).click();
  // One after the other, since an option may appear only once its heading has been pressed. The
  // exact match keeps "Irish" from also finding a longer entry that contains the word.
  for (const name of entries) await page.getByRole("dialog").getByText(name, { exact: true }).click();
}

/**
 * Names of options that the tests pick, looked up by the language of the run.
 */
const chinese = { en: "Chinese", cy: "Tsieineaidd" };
const irish = { en: "Irish", cy: "Gwyddelig" };

/** The last link or code sent by e-mail or text message. */
const sent = ({ service }: App) => service.sent.at(-1)?.value ?? "";

/**
 * `satisfies` checks the entries but keeps their type as "en" or "cy", which allows lookups such
 * as `chinese[language]`.
 */
const languages = ["en", "cy"] satisfies Language[];
test("the phone keeps the language that somebody chooses", async ({ app }) => {
  const { page } = app;
  await app.open();
  await expect(page.getByRole("button", { name: "Log in" })).toBeVisible();
  await app.press("Change language");
  await expect(page.getByRole("button", { name: "Mewngofnodi" })).toBeVisible();
  // After a reload nothing is left in the page's memory, so Welsh can only come from what the app
  // has stored.
  await app.reload();
  await expect(page.getByRole("button", { name: "Mewngofnodi" })).toBeVisible();

  // Only the form is in English, as the project is English-only.
  await page.getByRole("button", { name: "Cofrestru" }).click();
  await page.getByRole("textbox").fill("ORCH33");
  await page.getByRole("textbox").press("Enter");
  await expect(page.getByRole("textbox", { name: "First name" })).toBeVisible();
  // Leaving the English form has to bring Welsh back: the project's language must not replace the
  // person's choice.
  await app.press("Go Back");
  await expect(page.getByRole("button", { name: "Mewngofnodi" })).toBeVisible();
});

for (const language of languages) {
  test.describe(language, () => {
    // Applies to the whole group, so that `texts` and the screens are in the same language.
    test.use({ language });

    test("sign in with a password, and again with one tap", async ({ app }) => {
      const { page, texts, service } = app;
      await start(app);
      await app.press(texts.WELCOME_SCREEN.SIGN_IN);
      // Ticks the box with the keyboard. This locator matches an unticked box and finds nothing
      // afterwards, hence the second one with `checked: true`.
      await page.getByRole("checkbox", { checked: false }).press("Space");
      await expect(page.getByRole("checkbox", { checked: true })).toBeVisible();
      // Spoils one answer: the first attempt ends in a network error, and the second one gets
      // through.
      service.next("POST", "sessions", { malformed: true });
      await logIn(app, "07700900123", DEMONSTRATION_PASSWORD);
      await seesError(app, texts.NETWORK_ERROR);
      // Nothing is typed again, so this also shows that the form has kept its contents after the
      // error.
      await app.press("Enabled Log in");
      await seesHome(app, "Mia");

      await app.press(texts.APP_NOTICES.SPOKEN.MENU);
      await app.press(texts.ALERT_MESSAGES.SIGN_OUT);
      // The entry in the menu and the button that confirms have the same name; the search within
      // the dialog tells them apart.
      await page.getByRole("dialog").getByRole("button", { name: texts.ALERT_MESSAGES.SIGN_OUT }).click();
      // No password this time: the button alone has to lead back to Mia's home.
      await app.press("Login with Mia");
      await seesHome(app, "Mia");
    });

    test("sign in by a link", async ({ app }) => {
      const { page, texts } = app;
      await start(app);
      await app.press(texts.WELCOME_SCREEN.SIGN_IN);
      await app.press(texts.LOGIN_SCREEN.GET_MAGIC_LINK);
      await field(app, texts.PLACEHOLDERS.USERNAME).fill("nobody@example.org");
      await app.press("Enabled Send");
      await seesError(app, "User not found");
      await field(app, texts.PLACEHOLDERS.USERNAME).fill("max@example.org");
      await app.press("Enabled Send");
      // Has to come before `sent` is read: that helper doesn't wait, and gives an empty string as
      // long as nothing has been sent.
      await expect(page.getByText("A sign-in link has been sent to your email.")).toBeVisible();
      await page.goto(sent(app));
      await seesHome(app, "Max");
    });

    test("a new password by e-mail", async ({ app }) => {
      const { page, texts } = app;
      await start(app);
      await app.press(texts.WELCOME_SCREEN.SIGN_IN);
      await app.press(texts.LOGIN_SCREEN.GET_HELP_TEXT);
      // The spaces are deliberate: an address that was pasted with them still has to find its
      // user.
      await field(app, texts.PLACEHOLDERS.USERNAME).fill(" max@example.org ");
      await app.press("Enabled Send");
      await expect(page.getByText(texts.ACCOUNT_NOTICES.RESET_LINK_SENT)).toBeVisible();
      await expect(page.getByRole("button", { name: "Disabled Log in" })).toBeVisible();
      const link = sent(app);
      await page.goto(link);
      await field(app, texts.FORGOT_PASSWORD_SCREEN.RESET_PASSWORD).fill("my-new-password");
      await app.press(`Enabled ${texts.FORGOT_PASSWORD_SCREEN.SEND}`);
      // The new password doesn't sign Max in by itself; the login form follows, and has to accept
      // it.
      await logIn(app, "max@example.org", "my-new-password");
      await seesHome(app, "Max");
    });

    test("a new password by text message, with nobody else's code, on the way into a further project", async ({
      app,
    }) => {
      const { page, texts, service } = app;
      const { SEND, RESET_PASSWORD, RESEND_CODE } = texts.FORGOT_PASSWORD_SCREEN;
      const code = field(app, "Enter validation code");
      await start(app);
      await app.press(texts.WELCOME_SCREEN.SIGN_UP);
      await field(app, texts.SIGN_UP_SCREEN.PROJECT_CODE).fill("WAIT33");
      await app.press("Enabled Join project");
      await app.press(texts.SIGN_UP_SCREEN.ALREADY_HAVE_A_PROFILE);
      // Typed just to be forgotten: after the reset, this field has to be empty, or the old
      // password would be sent again.
      await field(app, texts.LOGIN_SCREEN.PLACEHOLDERS.PASSWORD).fill("my-old-password");
      await app.press(texts.LOGIN_SCREEN.GET_HELP_TEXT);
      await field(app, texts.PLACEHOLDERS.USERNAME).fill("07700 900 123");
      await app.press("Enabled Send");
      // The message goes out some time after the press, so this polls until the last one sent
      // consists of five digits. A poll passes no value on, which is why the code is read once
      // more.
      const first = await expect
        .poll(() => sent(app))
        .toMatch(/^\d{5}$/)
        .then(() => sent(app));

      const max = service.records.users.first({ email: "max@example.org" });
      // A code that exists, but belongs to Max. Mia's request must refuse it just as it refuses
      // "0", which was never sent to anybody; a check that merely looked for the code among all
      // resets would let it through.
      service.records.passwordResets.add({ user_id: max?.id ?? 0, code: "54321", presented: false });
      for (const wrong of ["54321", "0"]) {
        await code.fill(wrong);
        await app.press("Enabled Send");
        await seesError(app, texts.VALIDATION_MESSAGES.INVALID_VALIDATION_CODE);
        // The cursor is back in the field after the dialog, so that the code can be corrected at
        // once.
        await expect(code).toBeFocused();
      }
      await app.press(RESEND_CODE);
      // Until the second message is out, `sent` still returns the first code, which would then be
      // filled in below.
      await expect.poll(() => sent(app)).not.toBe(first);
      // Pasted from an Arabic message, with invisible direction marks around the code.
      await code.fill(
        `\u202b${sent(app).replace(/\d/g, (digit) => "٠١٢٣٤٥٦٧٨٩"[Number(digit)] ?? "")}\u202c`,
      );
      // The field now holds Arabic digits between two invisible marks. For a code of 12345, the
      // app has to arrive at the same five digits as if they had been typed on a Latin keyboard.
      await code.press("Enter");
      await field(app, RESET_PASSWORD).fill("my-new-password");
      await app.press(`Enabled ${SEND}`);
      await expect(field(app, texts.LOGIN_SCREEN.PLACEHOLDERS.PASSWORD)).toHaveValue("");
      // The reset was requested by phone number, the sign-in uses the e-mail address: both belong
      // to the same account.
      await logIn(app, "mia@example.org", "my-new-password");
      // The new user's project opens. There staff assign the mentor.
      await expect(page.getByRole("button", { name: texts.DRAWER_HEADINGS.SUPPORT_TEAM })).toBeVisible();
      await expect(page.getByRole("dialog")).toHaveCount(0);
    });

    test("a mentee's profile with an access code, in a project that everybody enters at once", async ({
      app,
    }) => {
      const { page, texts, service } = app;
      const words = texts.SIGN_UP_SCREEN;
      await start(app);
      await app.press(texts.WELCOME_SCREEN.SIGN_UP);
      await field(app, words.PROJECT_CODE).fill("NOCODE");
      await app.press("Enabled Join project");
      await seesError(app, "Project code not found");
      // After the dialog has gone, the focus is on the field and the message can still be read on
      // the screen.
      await expect(field(app, words.PROJECT_CODE)).toBeFocused();
      await expect(page.getByText("Project code not found")).toBeVisible();
      // Lower case and surrounding spaces must not matter in a project code.
      await field(app, words.PROJECT_CODE).fill(" light3 ");
      await app.press("Enabled Join project");

      await fillIn(app, { name: "Seren", contact: "seren@example.org" });
      // Gender and ethnicity are both still open; the form reports gender first and moves the
      // focus there.
      await app.press(words.CREATE_PROFILE);
      await seesError(app, texts.VALIDATION_MESSAGES.INVALID_GENDER);
      await expect(page.getByRole("combobox", { name: words.GENDER })).toBeFocused();
      await choose(app, words.GENDER, words.GENDER_DROPDOWNS.FEMALE);
      await choose(app, words.ETHINICITY, words.ETHINICITY_DROPDOWN.HEADING_3, chinese[language]);
      const postcode = field(app, texts.PLACEHOLDERS.POST_CODE);
      await postcode.fill("CF10");
      await app.press(words.CREATE_PROFILE);
      await seesError(app, texts.VALIDATION_MESSAGES.INVALID_POSTAL_CODE);
      await expect(postcode).toBeFocused();
      await expect(page.getByText(texts.VALIDATION_MESSAGES.INVALID_POSTAL_CODE)).toBeVisible();
      // Types into whatever has the focus, with no locator. It therefore depends on the check
      // above, and on the cursor standing at the end: "CF10" becomes "CF10 1AA", and the message
      // has to vanish without another attempt to send.
      await page.keyboard.type(" 1AA");
      await expect(page.getByText(texts.VALIDATION_MESSAGES.INVALID_POSTAL_CODE)).toHaveCount(0);
      service.next("POST", "users", { malformed: true });
      await app.press(words.CREATE_PROFILE);
      await seesError(app, texts.NETWORK_ERROR);
      // Two quick presses, as an impatient user makes them, must create one profile.
      await page.getByRole("button", { name: words.CREATE_PROFILE }).dblclick();
      await expect(page.getByRole("heading", { name: texts.HEADER_TEXTS.LANDING_SCREEN })).toBeVisible();

      const created = service.requests.filter(({ method, path }) => method === "POST" && path === "users");
      // One request got the malformed answer, and one came from the double click. A third would
      // mean that the second click was sent as well.
      expect(created).toHaveLength(2);
      // The service's records call Welsh "dy", while the app's own code for it is "cy".
      expect(service.records.users.first({ email: "seren@example.org" })).toMatchObject({
        dob: "2008-05-04",
        gender: "female",
        language: language === "cy" ? "dy" : "en",
      });
    });

    test("a profile that waits for its address to be confirmed", async ({ app }) => {
      const { page, texts, service } = app;
      const words = texts.SIGN_UP_SCREEN;
      await start(app);
      await app.press(texts.WELCOME_SCREEN.SIGN_UP);
      await field(app, words.PROJECT_CODE).fill("ORCH33");
      await field(app, words.PROJECT_CODE).press("Enter");
      await fillIn(app, { name: "Seren", contact: "seren@example.org" });
      await choose(app, words.GENDER, words.GENDER_DROPDOWNS.NOT_TO_SAY);
      await choose(app, words.ETHINICITY, words.ETHINICITY_DROPDOWN.HEADING_1, irish[language]);
      // A late rejection of the sign-in must not navigate.
      service.next("POST", "sessions", { delay: 1000 });
      await app.press(words.CREATE_PROFILE);
      await expect(page.getByRole("heading", { name: words.CHECK_YOUR_EMAIL })).toBeVisible();
      // Leaves while the answer to the sign-in may still be held back. `exact` also respects case,
      // which keeps this button apart from one called "Go Back".
      await page.getByRole("button", { name: "Go back", exact: true }).click();
      await expect(page.getByText(texts.TOAST_MESSAGES.PLEASE_VERIFY_YOUR_EMAIL)).toBeVisible();
      await expect(page.getByText(words.BY_CONTINUING)).toBeVisible();

      // Follows the link that confirms the address. The login form then knows the address, and the
      // password is the one from `fillIn`.
      await page.goto(sent(app));
      await expect(field(app, texts.LOGIN_SCREEN.PLACEHOLDERS.EMAIL)).toHaveValue("seren@example.org");
      await logIn(app, "seren@example.org", "my-own-password");
      await expect(page.getByText("Seren").first()).toBeVisible();
    });

    test("an invitation, and what its project asks to agree to", async ({ app }) => {
      const { page, texts, service } = app;
      await start(app);
      await page.goto("/invitations/new");
      await expect(field(app, texts.PLACEHOLDERS.FIRST_NAME)).toHaveValue("Nell");
      await expect(field(app, texts.PLACEHOLDERS.USERNAME)).toHaveValue("nell@example.org");
      await app.press("privacy notice");
      await expect(page.frameLocator("iframe").getByRole("heading")).toBeVisible();
      await app.press(texts.APP_NOTICES.SPOKEN.BACK);
      // Reading the notice and coming back must not empty the form or lose the invitation's
      // details.
      await expect(field(app, texts.PLACEHOLDERS.FIRST_NAME)).toHaveValue("Nell");

      // Another person signing in on this phone must not use up Nell's invitation.
      await app.press(texts.APP_NOTICES.SPOKEN.BACK);
      await app.press(texts.WELCOME_SCREEN.SIGN_IN);
      await logIn(app, "max@example.org", DEMONSTRATION_PASSWORD);
      await seesHome(app, "Max");
      // Read after Max's home has appeared, when his sign-in is complete and would already have
      // used the invitation.
      expect(service.records.projectInvitations.first({ token: "new" })?.state).toBe("pending");

      // Users with an account only need to sign in.
      await app.store(new Map());
      await app.open("/invitations/known");
      await expect(field(app, texts.LOGIN_SCREEN.PLACEHOLDERS.EMAIL)).toHaveValue("leo@example.org");
      await logIn(app, "leo@example.org", DEMONSTRATION_PASSWORD);
      // Waits for the end of the sign-in, as the records below are read once, without polling.
      await expect(page.getByRole("button", { name: texts.APP_NOTICES.SPOKEN.MENU })).toBeVisible();
      const { users, projects, projectUsers } = service.records;
      const membership = {
        user_id: users.first({ first_name: "Leo" })?.id,
        project_id: projects.first({ name: "Lighthouse" })?.id,
      };
      // The screen alone wouldn't prove that the invitation was accepted; the record that joins
      // Leo to the project does.
      expect(projectUsers.first(membership)).toBeDefined();
    });
  });
}

test("after a new password by e-mail, a text message still leads to another one", async ({ app }) => {
  const { page } = app;
  await app.open("/passwords/reset-ok");
  // Ends on the login form with its button disabled, from where the next reset can begin.
  const choosePassword = async (password: string) => {
    await field(app, "New password").fill(password);
    await app.press("Enabled Send");
    await expect(page.getByRole("button", { name: "Disabled Log in" })).toBeVisible();
  };
  await choosePassword("my-new-password");
  await app.press("Get help signing in.");
  await field(app, "Email or phone number").fill("07700900123");
  await app.press("Enabled Send");
  await field(app, "Enter validation code").fill(
    await expect
      .poll(() => sent(app))
      .toMatch(/^\d{5}$/)
      .then(() => sent(app)),
  );
  await app.press("Enabled Send");
  // The form has to open a second time, although a reset has already been completed since the app
  // was started.
  await choosePassword("my-newest-password");
  await logIn(app, "mia@example.org", "my-newest-password");
  await seesHome(app, "Mia");
});

test("a new password can be typed although the answer to the request for its link comes late", async ({
  app,
}) => {
  const { page, texts } = app;
  await start(app);
  await app.press(texts.WELCOME_SCREEN.SIGN_IN);
  await app.press(texts.LOGIN_SCREEN.GET_HELP_TEXT);
  await field(app, texts.PLACEHOLDERS.USERNAME).fill("max@example.org");
  // Lets the request through to the service at once, but holds its answer back for two and a half
  // seconds. The link thus exists while the app is still waiting.
  await page.route("**/password_resets", async (route) => {
    const response = await route.fetch();
    await page.waitForTimeout(2_500);
    await route.fulfill({ response });
  });
  // Begins to listen before the press, as a response that came earlier would be missed. It is
  // awaited further down, once the password has been typed.
  const answer = page.waitForResponse(/password_resets$/);
  await app.press("Enabled Send");
  await expect.poll(() => sent(app)).not.toBe("");
  const { pathname, search } = new URL(sent(app));
  // Goes to the app that is already running. Loading the address with `page.goto` would start the
  // page anew and drop the pending request, and with it the case under test.
  await app.receive(pathname + search);
  const password = field(app, texts.FORGOT_PASSWORD_SCREEN.RESET_PASSWORD);
  await password.fill("my-new-password");
  await answer;
  // `toHaveValue` succeeds as soon as the value fits. Without this pause, it would pass before the
  // app had reacted to the late answer by clearing or leaving the form.
  await page.waitForTimeout(500);
  await expect(password).toHaveValue("my-new-password");
});

test("everybody gets in with a screen reader, too", async ({ app }) => {
  const { page } = app;
  await start(app);
  await app.expectAccessible();
  // Each entry lists the presses that lead from the first screen to a form.
  for (const way of [["Log in"], ["Log in", "Send me a sign-in link"], ["Sign up"]]) {
    await app.open();
    for (const step of way) await app.press(step);
    // Makes sure that the form has arrived, or the check would examine the screen before it.
    await expect(page.getByRole("textbox").first()).toBeVisible();
    await app.expectAccessible();
  }
  for (const link of ["/passwords/reset-ok", "/invitations/new"]) {
    await app.open(link);
    await expect(page.getByRole("textbox").first()).toBeVisible();
    await app.expectAccessible();
  }
  // Continues on the form of the last link, the invitation.
  await page.getByRole("combobox", { name: "Ethnicity" }).click();
  await app.press("White");
  await app.expectAccessible();
  await page.getByRole("button", { name: "Cancel" }).click();
  await app.press("Gender: information");
  await app.expectAccessible();
});

test("an e-mail address in what a partner asks to agree to opens with the phone", async ({
  app,
  service,
}) => {
  const { page } = app;
  const partner = service.records.partners.first({ name: "Oak Fund" });
  const privacy_text = 'Ask <a href="mailto:data@example.org">our team</a>.';
  // Has to happen before the app opens the invitation and loads the partner's text.
  service.records.partners.change(partner?.id, { privacy: { privacy_check: true, privacy_text } });
  await app.open("/invitations/orchard");
  // Replaces the browser's function with one that notes the address in the title, where the test
  // can read it. This must follow `app.open`, since loading a page discards the replacement.
  await page.evaluate(() => {
    window.open = (address) => {
      document.title = String(address);
      return null;
    };
  });
  await app.press("our team");
  await expect(page).toHaveTitle("mailto:data@example.org");
});

test("why nobody gets in can be read, and doesn't lie over the button that is needed next", async ({
  app,
}) => {
  const { page } = app;
  // On a screen this small, a message has little room beside the button.
  await page.setViewportSize({ width: 320, height: 568 });
  await app.signIn("una");
  // A missing element has no box. The zero height that stands in for it makes `isClear` false, so
  // the poll waits for the message.
  const box = async (what: Locator) => (await what.boundingBox()) ?? { y: 0, height: 0 };
  const isClear = async () => {
    const [text, button] = [
      await box(page.getByRole("status").getByText(/authorised/)),
      await box(page.getByRole("button", { name: "Log in" })),
    ];
    // Compares vertical positions. With a button from 500 to 548, a text from 430 to 490 is clear,
    // as is one that begins at 548; a text from 430 to 510 covers the button's upper edge.
    return text.height > 0 && (text.y >= button.y + button.height || text.y + text.height <= button.y);
  };
  await expect.poll(isClear).toBe(true);
});
