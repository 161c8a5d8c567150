import { defineConfig } from "@playwright/test";
import { phone } from "./e2e/support/phone.ts";

export default defineConfig({
  testDir: "e2e",
  globalSetup: "./e2e/support/buildApp.ts",
  outputDir: "test-results",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: "list",
  use: { ...phone, screenshot: "only-on-failure" },
});
