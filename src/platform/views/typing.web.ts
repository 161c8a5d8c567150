import type { TypingPlace } from "./typing";

export type { TypingPlace };

/** Reports the focused field's position, and undefined when it loses focus. */
export function watchTyping(report: (place: TypingPlace | undefined) => void): () => void {
  const look = () => {
    const field = document.activeElement;
    const isTyping = field instanceof HTMLTextAreaElement || field instanceof HTMLInputElement;
    const { top, bottom } = field?.getBoundingClientRect() ?? { top: 0, bottom: 0 };
    report(isTyping ? { top, bottom, floor: innerHeight } : undefined);
  };
  const moments = ["focusin", "focusout", "input", "resize"];
  // Layout and focus are updated only after the event: measure in the next frame.
  const lookSoon = () => requestAnimationFrame(look);
  for (const moment of moments) addEventListener(moment, lookSoon);
  look();
  return () => {
    for (const moment of moments) removeEventListener(moment, lookSoon);
  };
}
