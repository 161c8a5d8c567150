import { join } from "node:path";
import type { App } from "../../e2e/app.ts";
import { test } from "../../e2e/test.ts";
import { fileName, type Order, picturesFolder, sizes } from "./order.ts";
import { type Screen, screens } from "./screens.ts";

const order: Order = JSON.parse(process.env.PICTURES ?? "{}");

for (const name of order.screens) {
  for (const size of order.sizes) {
    for (const language of order.languages) {
      test.describe(() => {
        test.use({ viewport: sizes[size], language });
        const file = fileName(name, language, size);
        test(file, async ({ app }) => {
          // A way that leads nowhere is worth a picture too.
          await goTo(screens[name] as Screen, app).finally(() => take(app, join(picturesFolder, file)));
        });
      });
    }
  }
}

async function goTo({ person, path, steps }: Screen, app: App) {
  await (person ? app.signIn(person) : app.open(path));
  for (const step of steps) await step(app);
}

async function take({ page }: App, path: string) {
  // Whatever still loads after this is a state that people see too.
  await page.waitForLoadState("networkidle", { timeout: 5_000 }).catch(() => undefined);
  await page.screenshot({ path, animations: "disabled" });
}
