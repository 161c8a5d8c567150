import type { TypingPlace } from "./typing";

export type { TypingPlace };

/** Tells where the user types, and undefined afterwards. */
export function watchTyping(report: (place: TypingPlace | undefined) => void): () => void {
  const look = () => {
    const field = document.activeElement;
    const isTyping = field instanceof HTMLTextAreaElement || field instanceof HTMLInputElement;
    const { top, bottom } = field?.getBoundingClientRect() ?? { top: 0, bottom: 0 };
    report(isTyping ? { top, bottom, floor: innerHeight } : undefined);
  };
  const moments = ["focusin", "focusout", "input", "resize"];
  // The field has its new size and the focus its new place only after the event.
  const lookSoon = () => requestAnimationFrame(look);
  for (const moment of moments) addEventListener(moment, lookSoon);
  look();
  return () => {
    for (const moment of moments) removeEventListener(moment, lookSoon);
  };
}
