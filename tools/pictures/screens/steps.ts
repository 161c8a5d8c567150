// Steps used by the screenshots of several features.
import type { App } from "../../../e2e/support/app.ts";
import { openRoute, shownRoutes } from "../../../e2e/support/everyRoute.ts";
import { DEMONSTRATION_PASSWORD } from "../../../service/index.ts";

export type Step = (app: App) => Promise<unknown>;

/** The signed-in user, the start path, and the steps from there. */
export type Screen = { person?: string; path?: string; steps: Step[] };

export const nobody = (...steps: Step[]): Screen => ({ steps });

export const as = (person: string, ...steps: Step[]): Screen => ({ person, steps });

export const at = (path: string, ...steps: Step[]): Screen => ({ path, steps });

/** Presses controls one after the other, found by the English words of their accessible names. */
export const press =
  (...controls: (string | RegExp)[]): Step =>
  async (app) => {
    for (const words of controls) await app.press(words);
  };

/** Fills in the fields of the top screen, from top to bottom. */
export const fill =
  (...texts: string[]): Step =>
  async ({ page }) => {
    const fields = page.getByRole("textbox");
    await fields.first().waitFor();
    for (const [place, text] of texts.entries()) await fields.nth(place).fill(text);
  };

/** Opens a dropdown; `place` counts the screen's dropdowns from the top. */
export const openList =
  (place: number): Step =>
  ({ page }) =>
    page.getByRole("combobox").nth(place).click();

export const logIn =
  (person: string): Step =>
  async (app) => {
    await app.page.getByRole("textbox").nth(0).fill(`${person}@example.org`);
    await app.page.getByRole("textbox").nth(1).fill(DEMONSTRATION_PASSWORD);
    await app.page.keyboard.press("Enter");
  };

export const write: Step = ({ page }) =>
  page.getByRole("textbox").fill("I'll be there too.\nSee you on Friday!");

/** Shrinks the window to the area above a phone's keyboard. */
export const withKeyboard: Step = async ({ page }) => {
  const { width, height } = page.viewportSize() ?? { width: 320, height: 568 };
  await page.setViewportSize({ width, height: height - 253 });
};

/** Opens a route directly, for screens without a short way from home. */
export const open =
  (route: string, params?: object): Step =>
  async ({ page, texts }) => {
    await page.getByRole("button", { name: texts.APP_NOTICES.SPOKEN.MENU, exact: true }).waitFor();
    await openRoute(page, route, params);
    if (!(await shownRoutes(page)).includes(route)) throw new Error(`Not reached: ${route}`);
  };

export const signOut: Step = async (app) => {
  await press("menu", "Sign out")(app);
  const name = app.texts.ALERT_MESSAGES.SIGN_OUT;
  await app.page.getByRole("dialog").getByRole("button", { name }).click();
};

/** Replaces the server's reply to all later requests for this address. */
export const answered =
  (address: RegExp, json: object, status = 200): Step =>
  ({ page }) =>
    page.route(address, (route) => route.fulfill({ status, json }));

export const refused = (address: RegExp) =>
  answered(address, { errors: [{ title: "Internal Server Error" }] }, 500);

export const closePopUp: Step = ({ page }) => page.getByRole("dialog").getByRole("button").first().click();

export const scrollDown =
  (distance: number): Step =>
  async ({ page }) => {
    await page.waitForTimeout(500);
    await page.mouse.move(150, 400);
    await page.mouse.wheel(0, distance);
  };

export const allBadges: Step = async ({ service }) => {
  for (let badge = 5; badge <= 10; badge++) service.awardBadge("Mia", "Lighthouse", badge);
};
