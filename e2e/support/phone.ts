import { ensureBrowser } from "../../tools/browser.ts";

/** The browser settings of all tests: a phone's screen. */
export const phone = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  actionTimeout: 10_000,
  launchOptions: {
    executablePath: ensureBrowser(),
    args: [
      // A fake camera and microphone, with permission granted.
      "--use-fake-device-for-media-stream",
      "--use-fake-ui-for-media-stream",
      // Otherwise the browser parses the running script again after each error, which delays the app's start.
      "--js-flags=--no-enable-lazy-source-positions",
    ],
  },
};
