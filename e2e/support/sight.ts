/*
 * Takes a snapshot of the page as plain data: controls with the point to press, visible text and
 * signs of blankness or loading. Playwright sends `seen` to the browser as source text, so its
 * helpers must stay inside it and its result must be serializable. Coordinates are relative to the
 * viewport and go stale once the page moves.
 */
import type { Page } from "@playwright/test";

export interface Control {
  kind: "press" | "write";
  name: string;
  /** The field's input mode: "email", "numeric". */
  keyboard: string;
  x: number;
  y: number;
}

export interface Sight {
  /** Controls that can be pressed. */
  controls: Control[];
  /** All visible text, including the values of fields. */
  text: string;
  fields: string[];
  isBlank: boolean;
  /** A loading indicator is visible. */
  isBusy: boolean;
}

/** What a user currently sees on the phone. */
export const look = (page: Page): Promise<Sight> => page.evaluate(seen);

/** Runs in the browser. */
function seen(): Sight {
  const isDrawn = (element: Element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const isInside = left < innerWidth && top < innerHeight && left + width > 0 && top + height > 0;
    return isInside && width > 1 && height > 1 && element.checkVisibility({ opacityProperty: true });
  };
  const pressable =
    "[role=button],[role=link],[role=tab],[role=menuitem],[role=checkbox],[role=radio],[role=switch],button,a,select";
  const writable = "input:not([type=file]),textarea";
  const controls = [...document.querySelectorAll(`${pressable},${writable}`)].flatMap((element) => {
    const { left, top, right, bottom } = element.getBoundingClientRect();
    // The middle of the part inside the viewport: on a screen 390 wide, a button from 350 to 450
    // gets x = (350 + 390) / 2 = 370, whereas its own middle, 400, would be off screen.
    const [x, y] = [
      (Math.max(left, 0) + Math.min(right, innerWidth)) / 2,
      (Math.max(top, 0) + Math.min(bottom, innerHeight)) / 2,
    ];
    const hit = document.elementFromPoint(x, y);
    const isOff = element.closest("[aria-disabled=true],:disabled");
    // A hit on a child, such as an icon in a button, still counts; a hit on anything else means
    // that the control is covered at that point.
    if (isOff || !isDrawn(element) || !hit || !element.contains(hit)) return [];
    const name =
      element.getAttribute("aria-label") || element.textContent || element.getAttribute("placeholder");
    // Icons are characters of an icon font.
    const kind = element.matches(writable) ? ("write" as const) : ("press" as const);
    return [
      {
        kind,
        name: (name || element.tagName)
          .replace(/\p{Co}/gu, "")
          .trim()
          .slice(0, 60),
        keyboard: element.getAttribute("inputmode") ?? element.getAttribute("type") ?? "",
        x,
        y,
      },
    ];
  });

  const fields = [...document.querySelectorAll<HTMLInputElement>("input,textarea")].map(({ value }) => value);
  // biome-ignore lint/performance/useDomNodeTextContent: what is hidden isn't seen
  const text = [document.body.innerText, ...fields].join("\n");
  const pictures = [...document.querySelectorAll("img,svg,video,iframe,canvas")].filter(isDrawn);
  // A loading indicator below a dialog doesn't count.
  const isCovered = (element: Element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const hit = document.elementFromPoint(left + width / 2, top + height / 2);
    // A hit on an ancestor isn't a cover, only an element outside the ring's own line of ancestors
    // and descendants is.
    return hit !== null && !hit.contains(element) && !element.contains(hit);
  };
  // Progress bars with a value are left out, so they don't make the page busy.
  const rings = [...document.querySelectorAll("[role=progressbar]:not([aria-valuenow])")].filter(
    (ring) => isDrawn(ring) && !isCovered(ring),
  );
  return {
    controls,
    text,
    fields,
    isBlank: text.trim() === "" && pictures.length === 0 && rings.length === 0,
    isBusy: rings.length > 0,
  };
}
