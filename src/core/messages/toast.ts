export interface Toast {
  text: string;
  long: boolean;
}

type Listener = (toast: Toast) => void;
const listeners = new Set<Listener>();
/** Said before anything was drawn. */
let unseen: Toast | undefined;

/** A short confirmation at the bottom of the screen, above everything else. */
export function showToast(text: string, { long = false } = {}) {
  const toast = { text, long };
  if (listeners.size === 0) unseen = toast;
  for (const listener of listeners) listener(toast);
}

/** For the one view that draws them. */
export function onToast(listener: Listener): () => void {
  listeners.add(listener);
  if (unseen) listener(unseen);
  unseen = undefined;
  return () => listeners.delete(listener);
}
