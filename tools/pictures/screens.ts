import type { App } from "../../e2e/app.ts";
import { DEMONSTRATION_PASSWORD, people } from "../../service/index.ts";

type Step = (app: App) => Promise<unknown>;
/** Where to begin, and the way from there. */
export type Screen = { person?: string; path?: string; steps: Step[] };

const nobody = (...steps: Step[]): Screen => ({ steps });
const as = (person: string, ...steps: Step[]): Screen => ({ person, steps });
const at = (path: string, ...steps: Step[]): Screen => ({ path, steps });

/** Presses one control after the other, each by English words of its spoken name. */
const press =
  (...controls: string[]): Step =>
  async (app) => {
    for (const words of controls) await app.press(words);
  };

const logIn =
  (person: string): Step =>
  async (app) => {
    await app.page.getByRole("textbox").nth(0).fill(`${person}@example.org`);
    await app.page.getByRole("textbox").nth(1).fill(DEMONSTRATION_PASSWORD);
    await app.page.keyboard.press("Enter");
  };

/** The service lets nobody in before their address is confirmed. */
const unconfirmed = nobody(press("Log in"), logIn("otto"));

const everybodysHome = Object.fromEntries(
  Object.keys(people).map((name) => {
    const firstName = name.split(" ")[0]?.toLowerCase() ?? "";
    return [`home-${firstName}`, firstName === "otto" ? unconfirmed : as(firstName)];
  }),
);

/** Every screen and state worth a look, a line each: its name, who is signed in, and the way from home. */
export const screens: Record<string, Screen> = {
  gallery: at("/?gallery"),

  welcome: nobody(),
  login: nobody(press("Log in")),

  ...everybodysHome,
  drawer: as("mia", press("menu")),
  "sign-out": as("mia", press("menu", "Sign out")),
};
