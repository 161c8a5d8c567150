import type { Page } from "@playwright/test";

/**
 * Checks each frame from the next start of the app on, to find layout shifts. Returns a function that lists the
 * controls that have moved.
 */
export async function film(page: Page): Promise<() => Promise<string[]>> {
  await page.addInitScript(watch);
  return () => page.evaluate(() => (globalThis as unknown as { moves: string[] }).moves);
}

/** Runs in the browser. */
function watch() {
  const moves: string[] = [];
  Object.assign(globalThis, { moves });
  const seen = new Map<Element, { name: string; x: number; y: number }>();

  /** Matches a control with its earlier version, even if it was remounted. */
  const earlier = (element: Element, name: string) => {
    if (seen.has(element)) return element;
    for (const [gone, before] of seen) if (!gone.isConnected && before.name === name) return gone;
    return undefined;
  };
  const look = () => {
    for (const element of document.querySelectorAll("[role=button],[role=link],[role=tab],button,a")) {
      const { x, y, width, height } = element.getBoundingClientRect();
      const hit = document.elementFromPoint(x + width / 2, y + height / 2);
      if (!hit || !element.contains(hit)) continue;
      const name = element.getAttribute("aria-label") ?? element.textContent ?? "";
      const known = earlier(element, name);
      const before = known && seen.get(known);
      if (before && Math.hypot(x - before.x, y - before.y) > 1) {
        moves.push(`${name}: from ${before.x}, ${before.y} to ${x}, ${y}`);
      }
      if (known) seen.delete(known);
      seen.set(element, { name, x, y });
    }
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}
