import { defineConfig } from "@playwright/test";
import { phone } from "../../e2e/support/phone.ts";

export default defineConfig({
  testMatch: "*.bench.ts",
  globalSetup: "./build.ts",
  outputDir: "../../test-results/bench",
  reporter: "./table.ts",
  // Figures measured side by side would disturb each other.
  workers: 1,
  timeout: 600_000,
  use: phone,
});
