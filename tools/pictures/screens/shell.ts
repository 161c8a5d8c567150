import { as, press, type Screen, type Step } from "./steps.ts";

/** First start while the server doesn't respond or returns errors. */
const unreachable =
  (how: "abort" | "refuse"): Step =>
  async (app) => {
    await app.page.route("**/v2/project_users*", (route) =>
      how === "abort" ? route.abort() : route.fulfill({ status: 500, json: {} }),
    );
    await app.signIn("mia");
  };

/** A message and a notification whose rendering crashes, to show the error boundary. */
const fault: Step = async (app) => {
  await app.addFault("Kaboom");
  app.service.as("Max").write("Mia and Max", "Kaboom");
  app.service.as("Max").write("Mia and Max", "Did you see that?");
  app.service.notify("Mia", "Lighthouse", "earned_badge", "Kaboom 3");
  await app.reload();
};

export const shell: Record<string, Screen> = {
  drawer: as("mia", press("menu")),
  "sign-out": as("mia", press("menu", "Sign out")),
  "other-projects": as("mia", press("menu", "Project Switcher")),
  "slides-end": as("amy", ({ page }) => page.getByRole("button", { name: "indicator" }).last().click()),
  "link-signs-out": as("max", (app) => app.open("/invitations/new")),
  "link-not-usable": as("max", (app) => app.open("/invitations/expired")),
  "screen-broken": as("mia", fault, press("notification icon")),
  "message-broken": as("mia", fault, press("menu", "Max Moor")),
  "start-offline": as("mia", unreachable("abort")),
  "start-failed": as("mia", unreachable("refuse")),
  "start-update": as("mia", async (app) => {
    for (const release of app.service.records.appReleases.all)
      Object.assign(release, { android_version: "9.0", ios_version: "9.0" });
    await app.reload();
  }),
};
