import { film } from "./support/film.ts";
import { expect, test } from "./support/test.ts";

for (const [person, said] of [
  ["mia", "Take me to my conversations!"],
  ["max", "Top Tip"],
  ["dai", "Upcoming Events"],
  ["zoe", "Chat to my mentor"],
  ["gus", "View dashboard"],
] as const) {
  test(`nothing that can be pressed moves while the home of ${person} opens`, async ({ app, service }) => {
    const { page } = app;
    // Responses arrive one after the other, as on a slow network.
    let asked = 0;
    service.disturb(() => ({ delay: 100 + (asked++ % 8) * 100 }));
    // Disables the animations of dialogs.
    await page.emulateMedia({ reducedMotion: "reduce" });
    const moved = await film(page);
    await app.signIn(person);
    await expect(page.getByText(said).filter({ visible: true }).first()).toBeVisible({ timeout: 10_000 });
    await page.waitForLoadState("networkidle");
    expect(await moved()).toEqual([]);
  });
}
