import { openRoute } from "../../../e2e/support/everyRoute.ts";
import { as, fill, press, refused, type Screen, type Step } from "./steps.ts";

/** Opens the screen in the way the survey does. */
const openResults: Step = async (app) => {
  await app.press("menu");
  await openRoute(app.page, "BuilderSummaryResultsSlider");
};

const toEndOfPage: Step = async ({ page }) => {
  await page.getByRole("textbox").first().hover();
  await page.mouse.wheel(0, 5_000);
};

export const profile: Record<string, Screen> = {
  profile: as("mia", press("menu", "My profile")),
  "profile-mentor": as("max", press("menu", "My profile")),
  "profile-mentor-end": as("max", press("menu", "My profile"), toEndOfPage),
  "profile-picture-sheet": as("max", press("menu", "My profile", "Change profile picture")),
  "profile-picture-advice": as("max", press("menu", "My profile", "Profile picture info")),
  "profile-picture-held": as("sam", press("menu", "My profile")),
  "profile-failed": as("mia", refused(/\/ethnicities/), press("menu", "My profile", "Dismiss")),
  "profile-offline": as("mia", press("menu"), (app) => app.goOffline(), press("My profile")),
  "profile-offline-again": as(
    "mia",
    press("menu", "My profile"),
    ({ page }) => page.getByRole("textbox").first().waitFor(),
    (app) => app.goOffline(),
    press("menu", "My profile"),
  ),
  "profile-fault": as(
    "mia",
    press("menu", "My profile"),
    fill("Mia", " "),
    press("Update Profile Info", "Dismiss"),
  ),
  "profile-sections": as("gwen", press("menu", "My profile")),
  "profile-results": as("gwen", press("menu", "My profile", /Mentoring profile/)),
  "profile-notifications": as("gwen", press("menu", "My profile", /Notifications/)),
  "profile-account": as("gwen", press("menu", "My profile", /Account settings/)),
  "profile-change-mentor": as("gwen", press("menu", "My profile", /Account settings/, "Change Mentor")),
  "profile-badges": as("gwen", press("menu", "My profile", /Badges/)),
  "profile-leave": as("gwen", press("menu", "My profile", /Account settings/, "Leave Project")),
  "results-written": as("gwen", openResults),
  "results-failed": as("gwen", refused(/assessment_scores/), openResults),
  "results-well-done": as("gwen", openResults, press("Next")),
  "account-deletion": as("max", press("menu", "My profile", "FURTHER ACCOUNT SETTINGS")),
  "account-deletion-pending": as("ivy", press("menu", "My profile", "FURTHER ACCOUNT SETTINGS")),
};
