import { defineConfig } from "@playwright/test";
import { installedBrowser } from "./tools/browser.ts";

export default defineConfig({
  testDir: "e2e",
  globalSetup: "./e2e/buildApp.ts",
  outputDir: "test-results",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  timeout: 30_000,
  reporter: "list",
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    deviceScaleFactor: 1,
    launchOptions: { executablePath: installedBrowser() },
    screenshot: "only-on-failure",
  },
});
