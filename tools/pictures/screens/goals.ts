import { as, closePopUp, open, press, refused, type Screen } from "./steps.ts";

export const goals: Record<string, Screen> = {
  "personal-goal": as("zoe", closePopUp, press("Personal goal")),
  "personal-goal-mentor": as("jon", press("View dashboard", "Personal goal")),
  topics: as("zoe", closePopUp, press("Mentoring topics")),
  goodbye: as("tom", open("GoodByeMentee")),
  "goodbye-message": as("tom", open("GoodByeMentee"), press("Goodbye message to mentor")),
  // Her dashboard opens the farewell by itself.
  "goodbye-mentor": as("pam", ({ page, texts }) =>
    page.getByRole("button", { name: texts.OFF_BOARDING_SCREEN.BACK_TO_DASHBOARD }).waitFor(),
  ),
  "leaving-early": as("eva", open("EarlyRelease")),
  "leaving-early-sure": as("eva", open("EarlyRelease"), press("Confirm exit and end mentoring relationship")),
  "step-mood-touched": as(
    "zoe",
    closePopUp,
    press("Personal goal", /: Say hello/, "Write notes", /^Update/),
    async ({ page }) => {
      const chart = page.getByRole("img", { name: /^Gra/ });
      await chart.scrollIntoViewIfNeeded();
      await chart.hover();
      await page.mouse.down();
    },
  ),
  "step-mood-failed": as(
    "zoe",
    closePopUp,
    refused(/project_user_goals/),
    press("Personal goal", /: Say hello/, "Write notes", /^Update/),
  ),
  "personal-goal-failed": as("zoe", closePopUp, refused(/project_user_goal_actions/), press("Personal goal")),
  "topics-tasks-failed": as(
    "zoe",
    closePopUp,
    refused(/project_user_goal_actions/),
    press("Mentoring topics"),
  ),
  "goodbye-message-failed": as(
    "tom",
    refused(/off_boardings/),
    open("GoodByeMentee"),
    press("Goodbye message to mentor", "SEND"),
  ),
  certificate: as("tom", open("CertificateScreen")),
  "certificate-failed": as("eva", refused(/automation_certificates/), open("CertificateScreen")),
  recap: as("tom", open("RecapScreenStack")),
  "recap-figures": as("tom", open("RecapScreenStack"), press("Tap to reveal wrap-up")),
  "recap-results": as(
    "tom",
    open("RecapScreenStack"),
    press("Tap to reveal wrap-up", "Mentoring journey results"),
  ),
  "recap-figures-failed": as(
    "tom",
    refused(/off_boardings/),
    open("RecapScreenStack"),
    press("Tap to reveal wrap-up"),
  ),
  "recap-results-open": as(
    "eva",
    open("RecapScreenStack"),
    press("Tap to reveal wrap-up", "Mentoring journey results"),
  ),
  "recap-results-failed": as(
    "eva",
    refused(/assessment_scores/),
    open("RecapScreenStack"),
    press("Tap to reveal wrap-up", "Mentoring journey results"),
  ),
  "recap-message": as(
    "tom",
    open("RecapScreenStack"),
    press("Tap to reveal wrap-up", "Mentoring journey results", "Share with mentor"),
  ),
  "recap-mentor": as("pam", press("Back to dashboard", "View wrap-up")),
  "recap-mentor-message": as("pam", press("Back to dashboard", "View mentoring journey results", /Tom/)),
  "topics-mentor": as("jon", press("View dashboard", "Mentoring topics")),
  step: as("zoe", closePopUp, press("Personal goal"), press(/: Make a phone call/)),
  "step-notes": as("zoe", closePopUp, press("Personal goal"), press(/: Say hello/, "Write notes")),
  "step-share": as(
    "zoe",
    closePopUp,
    press("Personal goal"),
    press(/: Say hello/, "Write notes", "Share with mentor"),
  ),
  "step-mood": as(
    "zoe",
    closePopUp,
    press("Personal goal"),
    press(/: Say hello/, "Write notes", /^Update/, /^4 /),
  ),
};
