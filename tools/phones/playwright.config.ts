// Playwright only runs the checks here; no browser is started.
import { availableParallelism, totalmem } from "node:os";
import { defineConfig } from "@playwright/test";
import type { Options } from "./checks/test.ts";
import { order } from "./order.ts";
import { platforms } from "./protocol.ts";

const gigabytes = Math.min(totalmem(), process.constrainedMemory() || Infinity) / 2 ** 30;

export default defineConfig<Options>({
  testDir: "checks",
  globalSetup: "./setUp.ts",
  outputDir: "../../test-results/phones",
  fullyParallel: true,
  // A phone mostly waits, and takes up to half a gigabyte.
  workers: Math.max(1, Math.min(16, 3 * availableParallelism(), Math.floor(gigabytes))),
  timeout: 180_000,
  forbidOnly: Boolean(process.env.CI),
  reporter: "list",
  projects: platforms.map((platform) => ({
    name: platform,
    use: { platform },
    // A check that is tagged with a platform runs on that one only.
    grepInvert: order.both ? undefined : new RegExp(`@(?!${platform})`),
  })),
});
