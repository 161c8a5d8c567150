export interface Toast {
  text: string;
  long: boolean;
}

type Listener = (toast: Toast) => void;
const listeners = new Set<Listener>();
/** A toast from before the view was mounted, shown as soon as it is. */
let unseen: Toast | undefined;

export function showToast(text: string, { long = false } = {}) {
  const toast = { text, long };
  if (listeners.size === 0) unseen = toast;
  for (const listener of listeners) listener(toast);
}

/** For the view that renders toasts. */
export function onToast(listener: Listener): () => void {
  listeners.add(listener);
  if (unseen) listener(unseen);
  unseen = undefined;
  return () => listeners.delete(listener);
}
