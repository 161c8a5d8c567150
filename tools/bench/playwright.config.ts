import { defineConfig } from "@playwright/test";
import { phone } from "../../e2e/support/phone.ts";

export default defineConfig({
  testMatch: "*.bench.ts",
  globalSetup: "./build.ts",
  outputDir: "../../test-results/bench",
  reporter: "./table.ts",
  // Parallel benchmarks would distort each other's results.
  workers: 1,
  timeout: 600_000,
  use: phone,
});
