export type AnalyticsEvent =
  | "signIn"
  | "signOut"
  | "projectCode"
  | "user_profile"
  | "message_received"
  | "message_send"
  | "upload_file"
  | "orvell_knowledge"
  | "open_article"
  | "open_category"
  | "article_liked"
  | "article_unliked"
  | "copy_article"
  | "remove_article";

/** Interface that an analytics SDK has to implement. */
export interface AnalyticsClient {
  logEvent(name: AnalyticsEvent, params: Record<string, never>): unknown;
  setCollectionEnabled?(enabled: boolean): unknown;
}

let client: AnalyticsClient | undefined;

/** Called by a deployment's build with its analytics SDK. Without a client, events are dropped. */
export function installAnalytics(installed: AnalyticsClient | undefined) {
  client = installed;
}

/** Fire and forget: never blocks and never throws. */
export const logEventForAnalytics = (name: AnalyticsEvent, params: Record<string, never> = {}) =>
  quietly(() => client?.logEvent(name, params));

export const setAnalyticsCollectionEnabled = () => quietly(() => client?.setCollectionEnabled?.(true));

async function quietly(step: () => unknown) {
  try {
    await step();
  } catch {
    // Analytics must never cause an error message or a crash.
  }
}
