import { ensureBrowser } from "../../tools/browser.ts";

/** The window of every test: a phone's. */
export const phone = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  actionTimeout: 10_000,
  launchOptions: {
    executablePath: ensureBrowser(),
    args: [
      // A camera and a microphone that exist nowhere, and their owner agrees.
      "--use-fake-device-for-media-stream",
      "--use-fake-ui-for-media-stream",
      // Else an inspected browser reads the running script again after each error in it, and the app starts late.
      "--js-flags=--no-enable-lazy-source-positions",
    ],
  },
};
