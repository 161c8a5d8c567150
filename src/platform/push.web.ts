import type { PushNotification } from "./push";

export type { PushNotification };

let stopListening: (() => void) | undefined;

/** No push from the server in browsers. Browser tests dispatch a "push" event on the window instead. */
export async function startPush({
  onNotification,
}: {
  name: string;
  onToken(token: string): void;
  onNotification(notification: PushNotification): void;
}): Promise<void> {
  stopListening?.();
  const receive = (event: Event) => onNotification((event as CustomEvent<PushNotification>).detail);
  window.addEventListener("push", receive);
  stopListening = () => window.removeEventListener("push", receive);
}
