import { people } from "../service/index.ts";
import { expect, test } from "./support/test.ts";
import { Walker } from "./support/walker.ts";

/**
 * Each walk has its own person, language and random seed: `WALKS=60 npx playwright test walk`. Off by default, as the
 * normal tests must be deterministic.
 */
const walks = Number(process.env.WALKS ?? 0);
const steps = Number(process.env.STEPS ?? 36);
const first = Number(process.env.FIRST ?? 0);

// Two people are signed out at once, so they are left out; one walk starts without an account.
const walkers = [...Object.keys(people).filter((name) => !/Una|Otto/.test(name)), undefined];

for (let walk = first; walk < first + walks; walk++) {
  const [person] = walkers[(walk * 7) % walkers.length]?.toLowerCase().split(" ") ?? [];
  test.describe(() => {
    test.use({
      language: walk % 2 ? "cy" : "en",
      viewport: walk % 3 ? { width: 390, height: 844 } : { width: 320, height: 568 },
      contextOptions: { reducedMotion: "reduce" },
    });

    test(`walk ${walk}: ${person ?? "somebody"} presses and types anything on a bad line`, async ({
      app,
    }) => {
      test.setTimeout(30_000 + steps * 4000);
      const walker = new Walker(app, person, walk);
      await walker.start();
      await walker.walk(steps);
      expect(walker.findings.join("\n\n")).toBe("");
    });
  });
}
