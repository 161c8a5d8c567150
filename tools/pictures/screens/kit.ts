import { at, type Screen, type Step } from "./steps.ts";

/** The component gallery always starts in English. */
const inLanguage: Step = ({ page, language }) =>
  page.getByRole("button", { name: language, exact: true }).click();

const section = (name: string, ...steps: Step[]) => at(`/?gallery=${name}`, inLanguage, ...steps);

/** The gallery's own buttons are in English in both languages. */
const dialog = (button: string) =>
  section("dialogs", ({ page }) => page.getByRole("button", { name: button, exact: true }).click());

const sections = [
  "fields",
  "people",
  "html",
  "buttons",
  "cards",
  "controls",
  "moments",
  "progress",
  "streaks",
];

export const kit: Record<string, Screen> = {
  gallery: at("/?gallery", inLanguage),
  ...Object.fromEntries(sections.map((name) => [`gallery-${name}`, section(name)])),
  "gallery-web-page": section("web pages"),
  "gallery-confirm": dialog("Confirm"),
  "gallery-reason": dialog("Reason"),
  "gallery-check-list": dialog("Check list"),
  "gallery-sheet": dialog("Bottom sheet"),
  "gallery-week-badge": section("streaks", ({ page }) =>
    page
      .getByRole("button", { name: /^(Week|Wythnos) 1:/ })
      .first()
      .click(),
  ),
  "gallery-cards-end": section("cards", ({ page }) => page.getByText("Anonymous").scrollIntoViewIfNeeded()),
};
