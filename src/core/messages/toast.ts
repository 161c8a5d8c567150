export interface Toast {
  text: string;
  long: boolean;
}

type Listener = (toast: Toast) => void;
const listeners = new Set<Listener>();

/** A short confirmation at the bottom of the screen, above everything else. */
export function showToast(text: string, { long = false } = {}) {
  for (const listener of listeners) listener({ text, long });
}

/** For the one view that draws them. */
export function onToast(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
