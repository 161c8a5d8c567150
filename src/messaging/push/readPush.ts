import { isRecord, number, record, text } from "../../core/incoming";
import type { PushNotification } from "../../platform/push";

export type Push =
  { kind: "badge" } | { kind: "message"; channelId: number; projectId: number; projectName: string };

function parsed(value: unknown): unknown {
  if (typeof value !== "string") return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}

const member = (value: unknown, name: string) => (isRecord(value) ? value[name] : undefined);

/**
 * Android sends the fields as a JSON string. iOS sends plain fields for a badge, and JSON in the alert's body for a
 * message.
 */
function fieldsOf({ platform, data }: Pick<PushNotification, "platform" | "data">): unknown {
  if (platform === "android") return parsed(data.payload);
  if ("template" in data) return { ...data };
  return parsed(member(member(data.aps, "alert"), "body") ?? member(data.aps, "body"));
}

const pushed = record("push notification", {
  template: text,
  /** A number as a string. */
  channel_id: text,
  project_id: number,
  project_name: text,
});

export function readPush(notification: Pick<PushNotification, "platform" | "data">): Push | undefined {
  const { template, channel_id, project_id, project_name = "" } = pushed(fieldsOf(notification)) ?? {};
  if (template === "earned_badge") return { kind: "badge" };
  const channelId = number(channel_id);
  if (channelId === undefined || project_id === undefined) return undefined;
  return { kind: "message", channelId, projectId: project_id, projectName: project_name };
}
