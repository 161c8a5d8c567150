import type { Page } from "@playwright/test";

export interface Control {
  kind: "press" | "write";
  name: string;
  /** The keyboard that a field asks for: "email", "numeric". */
  keyboard: string;
  x: number;
  y: number;
}

export interface Sight {
  /** What can be reached with a finger. */
  controls: Control[];
  /** Whatever is drawn: texts, and what stands in fields. */
  text: string;
  fields: string[];
  isBlank: boolean;
  /** Something turns and says that it is loading. */
  isBusy: boolean;
}

/** What a person sees on the phone at this moment. */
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
    const [x, y] = [
      (Math.max(left, 0) + Math.min(right, innerWidth)) / 2,
      (Math.max(top, 0) + Math.min(bottom, innerHeight)) / 2,
    ];
    const hit = document.elementFromPoint(x, y);
    const isOff = element.closest("[aria-disabled=true],:disabled");
    if (isOff || !isDrawn(element) || !hit || !element.contains(hit)) return [];
    const name =
      element.getAttribute("aria-label") || element.textContent || element.getAttribute("placeholder");
    // Icons are letters of a font of their own.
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
  // What turns below a question waits for its answer.
  const isCovered = (element: Element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const hit = document.elementFromPoint(left + width / 2, top + height / 2);
    return hit !== null && !hit.contains(element) && !element.contains(hit);
  };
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
