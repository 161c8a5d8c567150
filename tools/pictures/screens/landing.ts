import { people } from "../../../service/index.ts";
import {
  as,
  closePopUp,
  logIn,
  nobody,
  open,
  press,
  refused,
  type Screen,
  type Step,
  scrollDown,
  write,
} from "./steps.ts";

/** Later requests to this address never get a response, to show loading states. */
const unanswered =
  (address: RegExp): Step =>
  ({ page }) =>
    page.route(address, () => undefined);

const toCrossroads = press("menu", "Project Switcher", "Oak Fund: Crossroads");

/** Waits until the state has been saved to the phone. */
const kept: Step = ({ page }) => page.waitForTimeout(2_000);

/** The server refuses users whose e-mail address isn't confirmed. */
const unconfirmed = nobody(press("Log in"), logIn("otto"));

const everybodysHome = Object.fromEntries(
  Object.keys(people).map((name) => {
    const firstName = name.split(" ")[0]?.toLowerCase() ?? "";
    return [`home-${firstName}`, firstName === "otto" ? unconfirmed : as(firstName)];
  }),
);

/** Closes the buddy's tips above the dashboard. */
const closeTips: Step = async ({ page }) => {
  const tips = page.getByRole("button", { name: /^(Close|Cau)$/ });
  await tips.first().waitFor();
  for (let left = await tips.count(); left > 0; left--) await tips.first().click();
};

export const landing: Record<string, Screen> = {
  ...everybodysHome,
  "home-offline": as(
    "mia",
    kept,
    (app) => app.goOffline(),
    (app) => app.reload(),
  ),
  "home-failed": as("mia", refused(/landing_pages/), (app) => app.reload()),
  "home-loading": as("mia", unanswered(/landing_pages/), (app) => app.reload()),
  "feed-loading": as("carol", toCrossroads, unanswered(/landing_pages|posts/), (app) => app.reload()),
  "dashboard-loading": as("zoe", unanswered(/dashboard_details/), (app) => app.reload()),
  "mentees-loading": as("jon", unanswered(/mentor_dashboards/), (app) => app.reload()),
  "mentor-profile-failed": as("ida", refused(/mentor_profiles/), (app) => app.reload()),
  "dashboard-slides-mentor": as("jon", open("DashboardSliderStackMentor")),
  "feed-failed": as("carol", toCrossroads, refused(/connection_landing_pages/), (app) => app.reload()),
  dashboard: as("zoe", closePopUp, closeTips),
  "dashboard-goals": as("zoe", closePopUp, scrollDown(330)),
  "dashboard-weeks": as("zoe", closePopUp, scrollDown(5_000)),
  "dashboard-failed": as("tom", refused(/dashboard_details/), (app) => app.reload()),
  "dashboard-slides": as("zoe", closePopUp, press("Chat to my mentor"), write, press("Send message")),
  feed: as("carol", toCrossroads),
  "feed-cards": as("carol", toCrossroads, scrollDown(500)),
  "feed-end": as("carol", toCrossroads, scrollDown(5_000)),
  "mentee-dashboard": as("jon", press("View dashboard")),
  "mentee-dashboard-moods": as("jon", press("View dashboard"), scrollDown(500)),
  "mentee-dashboard-end": as("jon", press("View dashboard"), scrollDown(5_000)),
};
