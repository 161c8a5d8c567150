import type { Page } from "@playwright/test";

type Counting = typeof globalThis & { redraws: number; __REACT_DEVTOOLS_GLOBAL_HOOK__: object };

/** Counts React's commits that change the page. Call it before the app starts. */
export async function countRedraws(page: Page) {
  await page.addInitScript(() => {
    const window = globalThis as Counting;
    window.redraws = 0;
    window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount() {},
      onPostCommitFiberRoot() {},
      onCommitFiberRoot: () => window.redraws++,
    };
  });
  return () => page.evaluate(() => (globalThis as Counting).redraws);
}
