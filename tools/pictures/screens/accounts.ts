/*
 * Maps names to the steps that bring the app to a sign-in or sign-up state. The steps in an entry
 * run from left to right on one app, so each relies on the page the one before it left behind.
 * Entries built with nobody walk there through the buttons, while those built with at start from a
 * path.
 */
import { at, fill, logIn, nobody, openList, press, type Screen, type Step, signOut } from "./steps.ts";

/**
 * The key goes to whichever element has focus, so this belongs straight after a step that leaves
 * the cursor in the form.
 */
const enter: Step = ({ page }) => page.keyboard.press("Enter");

const openHeading: Step = ({ page }) => page.getByRole("dialog").getByRole("button").first().click();

/** The sign-up form, scrolled to the consent section. */
const consent: Step = async ({ page }) => {
  // The last link is whichever is last at that moment, so the form has to be there before the
  // scroll picks one.
  await page.getByRole("combobox").first().waitFor();
  await page.getByRole("link").last().scrollIntoViewIfNeeded();
};

/** Fills in the sign-up form for a user without personal details. */
const fillInProfile: Step = async (app) => {
  // The date has its own picker, which must be open before its input can be filled. Playwright
  // takes only the year-month-day form for date inputs, here 4 May 2008.
  await app.press("Date of birth");
  await app.page.locator("input[type=date]").fill("2008-05-04");
  await app.press("Done");
  await fill("Seren", "Rees", "seren@example.org", "my-own-password", "CF10 1AA")(app);
};

/**
 * Changes the records in the service, not the page, so it runs before the sign-up that depends on
 * them.
 */
const confirmAddresses: Step = async ({ service }) => {
  for (const project of service.records.projects.all) project.automation_enabled = true;
};

export const accounts: Record<string, Screen> = {
  welcome: nobody(),
  "welcome-back": nobody(press("Log in", "Remember Me"), logIn("mia"), signOut),
  login: nobody(press("Log in")),
  "login-refused": nobody(press("Log in"), fill("mia@example.org", "not-my-password"), enter),
  "login-fault": nobody(press("Log in"), fill("mia@example", "my-password"), enter, press("Dismiss")),
  "sign-in-link": nobody(press("Log in", "Send me a sign-in link")),
  "forgotten-password": nobody(press("Log in", "Get help signing in.")),
  "reset-mailed": nobody(press("Log in", "Get help signing in."), fill("max@example.org"), enter),
  "reset-code": nobody(press("Log in", "Get help signing in."), fill("07700900123"), enter),
  "new-password": at("/passwords/reset-ok"),
  "access-code": nobody(press("Sign up")),
  "access-code-explained": nobody(press("Sign up", /: (information|gwybodaeth)/)),
  "sign-up": nobody(press("Sign up"), fill("LIGHT3"), enter),
  "sign-up-faults": nobody(
    press("Sign up"),
    fill("LIGHT3"),
    enter,
    fillInProfile,
    press("Create profile", "Dismiss"),
  ),
  "sign-up-invited": at("/invitations/new", consent),
  "sign-up-partner": nobody(press("Sign up"), fill("ORCH33"), enter, consent),
  "check-your-email": nobody(
    confirmAddresses,
    press("Sign up"),
    fill("LIGHT1"),
    enter,
    fillInProfile,
    press("Create profile"),
  ),
  "sign-up-gender": at("/invitations/new", openList(0)),
  "sign-up-ethnicity": at("/invitations/new", openList(1), openHeading),
  policy: at("/invitations/new", consent, press("Terms and Conditions")),
};
