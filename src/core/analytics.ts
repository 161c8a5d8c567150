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

/** What the app needs of an analytics service. */
export interface AnalyticsClient {
  logEvent(name: AnalyticsEvent, params: Record<string, never>): unknown;
  setCollectionEnabled?(enabled: boolean): unknown;
}

let client: AnalyticsClient | undefined;

/** A deployment's build brings its client here; without one, events are dropped. */
export function installAnalytics(installed: AnalyticsClient | undefined) {
  client = installed;
}

/** Records that something was used. Never waits and never fails. */
export const logEventForAnalytics = (name: AnalyticsEvent, params: Record<string, never> = {}) =>
  quietly(() => client?.logEvent(name, params));

export const setAnalyticsCollectionEnabled = () => quietly(() => client?.setCollectionEnabled?.(true));

async function quietly(step: () => unknown) {
  try {
    await step();
  } catch {
    // Usage figures are never worth a message or a crash.
  }
}
