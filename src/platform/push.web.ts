import type { PushNotification } from "./push";

export type { PushNotification };

/** A browser gets none: its user sees new messages in the open page. */
export async function startPush(_: {
  name: string;
  onToken(token: string): void;
  onNotification(notification: PushNotification): void;
}): Promise<void> {}
