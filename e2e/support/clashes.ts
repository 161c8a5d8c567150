/*
 * Collects the visible lines of text on the page, then reports those that run past a clipping
 * frame and pairs that overlap. The main function is sent to the browser as source, so its helpers
 * have to be nested inside it. Both checks read the same list, and their hit tests rely on a style
 * that stays in the page until the end.
 */
import type { Page } from "@playwright/test";

/** Finds texts that overlap or are cut off on the current screen. */
export const clashes = (page: Page): Promise<string[]> => page.evaluate(seenClashes);

/** Runs in the browser. */
function seenClashes(): string[] {
  // `elementsFromPoint` ignores elements with `pointer-events: none`, so this overrides it.
  const touchable = document.head.appendChild(document.createElement("style"));
  touchable.textContent = "* { pointer-events: auto !important }";

  const lines: { element: Element; words: string; box: DOMRect }[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const element = texts.currentNode.parentElement;
    const words = texts.currentNode.textContent?.trim();
    if (!element || !words || !element.checkVisibility({ opacityProperty: true })) continue;
    const range = document.createRange();
    range.selectNodeContents(texts.currentNode);
    for (const box of range.getClientRects()) {
      // Only the middle of the line is tested. A point outside the viewport gives an empty list,
      // so texts that are scrolled away are left out.
      const layers = document.elementsFromPoint((box.left + box.right) / 2, (box.top + box.bottom) / 2);
      if (layers.includes(element) && !isCovered(layers, element)) lines.push({ element, words, box });
    }
  }

  /** True if an opaque element is above it. */
  function isCovered(layers: Element[], element: Element) {
    // The topmost element comes first, so the slice holds what is painted above the text.
    return layers.slice(0, layers.indexOf(element)).some((layer) => {
      const ground = getComputedStyle(layer).backgroundColor;
      const isOpaque = !/, 0(\.[0-8]\d*)?\)$/.test(ground) || layer.matches("img,video,iframe");
      return isOpaque && !layer.contains(element);
    });
  }

  // Climbs from the text towards the root, and the nearest frame that decides wins.
  function isCut({ element, box }: (typeof lines)[number]) {
    for (let frame: Element | null = element; frame; frame = frame.parentElement) {
      const { overflowX, overflowY, textOverflow, webkitLineClamp } = getComputedStyle(frame);
      // Scrollable texts and those with an ellipsis are cut off on purpose.
      if (/auto|scroll/.test(overflowX + overflowY) || textOverflow === "ellipsis") return false;
      if (webkitLineClamp !== "none") return false;
      const isEdge = overflowX !== "visible" || frame === document.body;
      const { left, right, top, bottom } = frame.getBoundingClientRect();
      // A frame that ends at 300 accepts a line up to 302.
      if (isEdge && (box.left < left - 2 || box.right > right + 2)) return true;
      if (isEdge && (box.top < top - 4 || box.bottom > bottom + 4)) return true;
    }
    return false;
  }

  const found = lines.filter(isCut).map(({ words }) => `cut off: ${words}`);
  lines.forEach(({ element, words, box }, place) => {
    for (const other of lines.slice(place + 1)) {
      // A tab renders its label twice, one of them transparent.
      if (other.words === words) continue;
      // Lines from 10 to 50 and from 48 to 90 share 48 to 50, which is 2 wide and too little to
      // count. Separate lines give a negative width.
      const [left, right] = [Math.max(box.left, other.box.left), Math.min(box.right, other.box.right)];
      const [top, bottom] = [Math.max(box.top, other.box.top), Math.min(box.bottom, other.box.bottom)];
      if (other.element === element || right - left < 3 || bottom - top < 5) continue;
      const layers = document.elementsFromPoint((left + right) / 2, (top + bottom) / 2);
      const areBothSeen = [element, other.element].every(
        (each) => layers.includes(each) && !isCovered(layers, each),
      );
      if (areBothSeen) found.push(`over one another: ${words} / ${other.words}`);
    }
  });
  // Must come after the last hit test, which needs the override.
  touchable.remove();
  return found;
}
