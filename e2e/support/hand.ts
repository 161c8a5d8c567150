import type { Locator, Page } from "@playwright/test";

interface Press {
  x: number;
  y: number;
  at: number;
}
const lastPress = new WeakMap<Page, Press>();

// In milliseconds. The app ignores the second part of a double press on something that has just appeared.
const millisecondsOfDoublePress = 320;
const reach = 30;

/**
 * Delays repeated presses in the same place, so that the app doesn't treat them as a double press. For intended double
 * presses use `pressTwice`, `dblclick`, the mouse or keys.
 */
export function pressLikePeople(page: Page) {
  const hand = Object.getPrototypeOf(page.locator("body")) as Locator & { isCalm?: boolean };
  if (hand.isCalm) return;
  hand.isCalm = true;
  const click = hand.click;
  hand.click = async function (this: Locator, options) {
    const before = lastPress.get(this.page());
    const isRecent = before && Date.now() - before.at < millisecondsOfDoublePress;
    // Waits until the element has stopped moving.
    if (isRecent && !options?.force)
      await click.call(this, { ...options, trial: true }).catch(() => undefined);
    const box = await this.boundingBox({ timeout: 1_000 }).catch(() => null);
    const x = box ? box.x + (options?.position?.x ?? box.width / 2) : 0;
    const y = box ? box.y + (options?.position?.y ?? box.height / 2) : 0;
    if (before && isRecent && Math.hypot(x - before.x, y - before.y) < reach)
      await this.page().waitForTimeout(Math.max(0, before.at + millisecondsOfDoublePress - Date.now()));
    await click.call(this, options);
    lastPress.set(this.page(), { x, y, at: Date.now() });
  };
}

/** Double press as quick as a finger's, however slow the machine: `dblclick` waits until the first press is handled. */
export async function pressTwice(control: Locator) {
  await control.hover();
  const box = await control.boundingBox();
  const { mouse } = control.page();
  await Promise.all([mouse.down(), mouse.up(), mouse.down({ clickCount: 2 }), mouse.up({ clickCount: 2 })]);
  // The next press waits, as after any other.
  if (box)
    lastPress.set(control.page(), { x: box.x + box.width / 2, y: box.y + box.height / 2, at: Date.now() });
}
