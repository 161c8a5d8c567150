/*
 * Configures the Playwright run that takes the pictures, with the app built beforehand and
 * animations reduced for steadier screenshots.
 */
import { defineConfig } from "@playwright/test";
import { phone } from "../../e2e/support/phone.ts";

export default defineConfig({
  testMatch: "take.spec.ts",
  globalSetup: "../../e2e/support/buildApp.ts",
  outputDir: "../../test-results/pictures",
  fullyParallel: true,
  reporter: "line",
  use: { ...phone, contextOptions: { reducedMotion: "reduce" } },
});
