/*
 * Opens the app's routes one after another by name, in both languages, and collects the title that
 * each one shows. Routes listed in `passages` are left out.
 */
import { openRoute, passages, routeNames } from "./support/everyRoute.ts";
import { expect, test } from "./support/test.ts";

for (const language of ["en", "cy"] as const) {
  test.describe(language, () => {
    test.use({ language });

    test("every route opens, whatever its opener has forgotten to hand over", async ({ app }) => {
      const { HEADER_TEXTS, DRAWER_HEADINGS } = app.texts;
      await app.signIn("mia");
      await expect(app.page.getByRole("heading", { name: HEADER_TEXTS.LANDING_SCREEN })).toBeInViewport();
      // The menu's screens first: once the recap was opened, home redirects to it.
      const names = (await routeNames(app.page)).reverse().flat();
      const titles: Record<string, string> = {};
      for (const name of names.filter((each) => !passages.includes(each)))
        titles[name] = await openRoute(app.page, name);

      // Comparing the failing entries with an empty list, instead of counting them, makes a
      // failure name the routes that showed nothing.
      expect(Object.entries(titles).filter(([, title]) => title === "nothing")).toEqual([]);
      expect(titles).toMatchObject({
        WelcomeScreen: "",
        NotificationScreen: HEADER_TEXTS.NOTIFICATION_SCREEN,
        Activities: DRAWER_HEADINGS.ACTIVITIES,
        language: HEADER_TEXTS.PROFILE_SCREEN,
      });
    });
  });
}
