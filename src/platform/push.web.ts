import type { PushNotification } from "./push";

export type { PushNotification };

/** No push in browsers: new messages appear in the open page. */
export async function startPush(_: {
  name: string;
  onToken(token: string): void;
  onNotification(notification: PushNotification): void;
}): Promise<void> {}
