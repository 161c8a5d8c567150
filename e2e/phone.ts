import { ensureBrowser } from "../tools/browser.ts";

/** The window of every test: a phone's. */
export const phone = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  actionTimeout: 10_000,
  launchOptions: { executablePath: ensureBrowser() },
};
