import { availableParallelism } from "node:os";
import { defineConfig } from "@playwright/test";
import { phone } from "./e2e/support/phone.ts";

export default defineConfig({
  testDir: "e2e",
  globalSetup: "./e2e/support/buildApp.ts",
  outputDir: "test-results",
  fullyParallel: true,
  // By default Playwright counts all cores, also those that this process may not use.
  workers: Math.max(1, Math.floor(availableParallelism() / 2)),
  forbidOnly: Boolean(process.env.CI),
  reporter: "list",
  use: { ...phone, screenshot: "only-on-failure" },
});
