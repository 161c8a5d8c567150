import type { PushNotification } from "../../platform/push";

/** What the server has to say in a push notification. */
export type Push =
  { kind: "badge" } | { kind: "message"; channelId: number; projectId: number; projectName: string };

type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields => typeof value === "object" && value !== null;

function parsed(value: unknown): unknown {
  if (typeof value !== "string") return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}

const member = (value: unknown, name: string) => (isRecord(value) ? value[name] : undefined);

/** Android carries the fields as text, iOS as they are for a badge and in the alert's body for a message. */
function fieldsOf({ platform, data }: Pick<PushNotification, "platform" | "data">): unknown {
  if (platform === "android") return parsed(data.payload);
  if ("template" in data) return data;
  return parsed(member(member(data.aps, "alert"), "body") ?? member(data.aps, "body"));
}

const id = (value: unknown) => (/^\d+$/.test(String(value)) ? Number(value) : undefined);

export function readPush(notification: Pick<PushNotification, "platform" | "data">): Push | undefined {
  const fields = fieldsOf(notification);
  if (member(fields, "template") === "earned_badge") return { kind: "badge" };
  const [channelId, projectId] = [id(member(fields, "channel_id")), id(member(fields, "project_id"))];
  if (channelId === undefined || projectId === undefined) return undefined;
  return { kind: "message", channelId, projectId, projectName: String(member(fields, "project_name") ?? "") };
}
