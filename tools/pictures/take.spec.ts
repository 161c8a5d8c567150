/*
 * Turns the JSON in PICTURES into one Playwright test for each combination of screen, size and
 * language: 2 screens in 3 sizes and 2 languages make 12 tests. Each test walks through the steps
 * of its screen, waits for loading to end and saves a picture under the name that is also the
 * test's title.
 */
import { join } from "node:path";
import type { App } from "../../e2e/support/app.ts";
import { test as onBuild } from "../../e2e/support/test.ts";
import { phoneSizes } from "../phoneSizes.ts";
import { onRunningApp } from "./live.ts";
import { fileName, type Order, picturesFolder } from "./order.ts";
import { screens } from "./screens/index.ts";
import type { Screen } from "./screens/steps.ts";
import { watchLoading } from "./settled.ts";

const order: Order = JSON.parse(process.env.PICTURES ?? "{}");
const test = order.live ? onRunningApp(order.live) : onBuild;

for (const name of order.screens) {
  for (const size of order.sizes) {
    for (const language of order.languages) {
      // `test.use` applies to its whole group, so each combination needs a group of its own.
      test.describe(() => {
        test.use({ viewport: phoneSizes[size], language });
        const file = fileName(name, language, size, order.letters);
        test(file, async ({ app }) => {
          await app.setLetters(order.letters);
          const settled = watchLoading(app.page);
          try {
            await goTo(screens[name] as Screen, app);
          } finally {
            // If a step fails, take the screenshot anyway: it shows where.
            await settled();
            await app.page.screenshot({ path: join(picturesFolder, file), animations: "disabled" });
          }
        });
      });
    }
  }
}

/**
 * `path` only counts for a screen without a person. The steps run in order, each after the last
 * has finished.
 */
async function goTo({ person, path, steps }: Screen, app: App) {
  await (person ? app.signIn(person) : app.open(path));
  for (const step of steps) await step(app);
}
