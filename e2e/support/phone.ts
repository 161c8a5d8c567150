import { ensureBrowser } from "../../tools/browser.ts";

/** The window of every test: a phone's. */
export const phone = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  actionTimeout: 10_000,
  launchOptions: {
    executablePath: ensureBrowser(),
    // A camera and a microphone that exist nowhere, and their owner agrees.
    args: ["--use-fake-device-for-media-stream", "--use-fake-ui-for-media-stream"],
  },
};
