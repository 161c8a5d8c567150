/*
 * Measures how long one's own camera picture takes to appear after agreeing to the code of
 * conduct. Each of the seven rounds opens a new window, goes through the menu to the button and
 * lets the page time itself.
 */
import { test } from "../../e2e/support/test.ts";
import { figure, medians } from "./figure.ts";

/** Runs in the browser: milliseconds from pressing the button to the first frame of the camera. */
const timeToPicture = (agree: HTMLElement) =>
  new Promise<number>((resolve) => {
    const start = performance.now();
    const observer = new MutationObserver(() => {
      const video = document.querySelector("video");
      if (!video) return;
      observer.disconnect();
      // The video element alone isn't enough: the callback waits until a frame is actually
      // presented.
      video.requestVideoFrameCallback(() => resolve(performance.now() - start));
    });
    observer.observe(document, { childList: true, subtree: true });
    agree.click();
  });

test("one's own picture in a call", async ({ secondWindow }) => {
  const { picture } = await medians(7, {
    async picture() {
      const app = await secondWindow("mia");
      await app.page.clock.setFixedTime(new Date().setHours(12));
      await app.press("menu");
      await app.press(/^Max/);
      await app.press("Video call");
      const agree = app.page.getByRole("button", { name: app.texts.CODE_OF_CONDUCT.OK_GOT_IT });
      await agree.waitFor();
      // Lets the work of opening the dialog finish, so that it isn't counted.
      await app.page.waitForTimeout(1_000);
      const time = await agree.evaluate(timeToPicture);
      await app.page.close();
      return time;
    },
  });
  figure({ name: "From agreeing to a call to one's own picture", value: picture, unit: "ms", atMost: 1_000 });
});
