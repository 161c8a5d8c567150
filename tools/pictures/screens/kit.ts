import { at, press, type Screen } from "./steps.ts";

export const kit: Record<string, Screen> = {
  gallery: at("/?gallery"),
  "gallery-fields": at("/?gallery=fields"),
  "gallery-people": at("/?gallery=people"),
  "gallery-html": at("/?gallery=html"),
  "gallery-sheet": at("/?gallery=dialogs", press("Bottom sheet")),
  "gallery-web-page": at("/?gallery=web pages"),
  ...Object.fromEntries(
    ["buttons", "cards", "controls", "moments", "progress", "streaks"].map((section) => [
      `gallery-${section}`,
      at(`/?gallery=${section}`),
    ]),
  ),
  "gallery-week-badge": at("/?gallery=streaks", ({ page }) =>
    page
      .getByRole("button", { name: /^(Week|Wythnos) 1:/ })
      .first()
      .click(),
  ),
  "gallery-cards-end": at("/?gallery=cards", ({ page }) =>
    page.getByText("Anonymous").scrollIntoViewIfNeeded(),
  ),
  ...Object.fromEntries(
    ["Confirm", "Reason", "Check list"].map((name) => [
      `gallery-${name.toLowerCase().replace(" ", "-")}`,
      // Names in the gallery are English in both languages.
      at("/?gallery=dialogs", press(new RegExp(name))),
    ]),
  ),
};
