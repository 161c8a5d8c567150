/*
 * Keeps the appointments for calls within a conversation and reports each change there. Creating,
 * changing, declining and accepting all require that the user belongs to the channel, and all end
 * in announce, which writes the chat messages and builds the reply. Times from the app are brought
 * into one UTC form before they are stored. An accepted appointment produces extra messages, one
 * for each member of the channel.
 */
import { resource } from "../api/documents.ts";
import { refuse } from "../api/refusal.ts";
import type { ApiRequest } from "../api/request.ts";
import { paged, type Routes } from "../api/routes.ts";
import { appointment, callTime, scheduledCall } from "../realtime/notices.ts";

export type ScheduleCall = {
  id: number;
  channel_id: number;
  project_id: number;
  title: string;
  description: string;
  created_by_id: number;
  /**
   * The start is held in the form "2025-05-14 15:30:00 UTC" when it was sent in the app's own
   * format; otherwise it is kept as received.
   */
  scheduled_at: { started_at: string; duration: number };
  state: "pending" | "accepted" | "declined" | "canceled";
  decline_reason: string | null;
};

export const appointments: Routes = {
  "GET schedule_calls": (request) => {
    const rows = request.records.scheduleCalls
      .where({ channel_id: request.filter("channel_id"), project_id: request.filter("project_id") })
      .reverse();
    // The app looks at the first only: one that still stands comes before those that are off.
    const stands = ({ state }: ScheduleCall) => Number(state === "pending" || state === "accepted");
    // Sorting is stable, so the reversed order survives within each group: stored as 1 pending, 2
    // canceled, 3 accepted, the rows come out as 3, 1, 2.
    rows.sort((one, other) => stands(other) - stands(one));
    return paged(request, rows, (row) => resource("schedule_calls", row));
  },

  "POST schedule_calls": (request) => {
    const { records, user } = request;
    const channel_id = request.number("channel_id");
    // Membership is checked before the row is added, so a refused request stores nothing and
    // writes no message.
    admitMember(request, channel_id);
    const row = records.scheduleCalls.add({
      channel_id,
      project_id: request.number("project_id"),
      title: request.text("title"),
      description: request.text("description"),
      created_by_id: user.id,
      scheduled_at: scheduleOf(request),
      state: "pending",
      decline_reason: null,
    });
    return announce(request, row);
  },

  "PUT schedule_calls/:id": (request) => {
    // Any other change puts the appointment back to pending, so one that was already accepted has
    // to be accepted again.
    const canceled = request.attributes.state === "canceled";
    return change(request, {
      ...request.changes<ScheduleCall>("title", "description"),
      scheduled_at: scheduleOf(request),
      state: canceled ? "canceled" : "pending",
    });
  },

  "PUT schedule_calls/:id/decline_reason": (request) =>
    change(request, { state: "declined", decline_reason: request.text("decline_reason") }),

  "PUT schedule_calls/:id/accept": (request) => change(request, { state: "accepted" }),
};

function admitMember({ records, user }: ApiRequest, channel_id: number): void {
  if (!records.channelUsers.first({ channel_id, user_id: user.id })) refuse(403, "Forbidden");
}

function change(request: ApiRequest, changes: Partial<ScheduleCall>) {
  // The channel comes from the stored row, not from the request, so membership is checked against
  // the conversation the appointment really belongs to. The changes are applied after that check.
  const row = request.records.scheduleCalls.get(request.param());
  admitMember(request, row.channel_id);
  return announce(request, Object.assign(row, changes));
}

/** Tells the conversation how the appointment stands now. */
function announce({ records, stage, user }: ApiRequest, row: ScheduleCall) {
  const channel = records.channels.get(row.channel_id);
  const tell = (user_id: number, body: string) =>
    stage.chat.write({ channel, user_id, body, automated: true });
  // The first message reports the state under the acting user's name. Acceptance then adds one
  // under each member's id, the acting user included, so a channel of two gets three messages.
  tell(user.id, appointment(row.state, row.scheduled_at));
  if (row.state === "accepted")
    for (const { user_id } of records.channelUsers.where({ channel_id: row.channel_id }))
      tell(user_id, scheduledCall(row.scheduled_at));
  return { data: resource("schedule_calls", row) };
}

function scheduleOf(request: ApiRequest): ScheduleCall["scheduled_at"] {
  // The request must contain scheduled_at even when it cancels, because taking an undefined value
  // apart throws.
  const { started_at, duration } = request.attributes.scheduled_at as ScheduleCall["scheduled_at"];
  return { started_at: toServerTime(started_at), duration: Number(duration) };
}

/**
 * A zone name that is not listed here counts as UTC, so "16:30 GMT" stays 16:30.
 */
const OFFSETS: Record<string, string> = { BST: "+01:00" };

/** From "14/05/2025 16:30 BST" to "2025-05-14 15:30:00 UTC"; the latter is also sent back as it is. */
export function toServerTime(text: string): string {
  // Text in another form doesn't match, leaves day undefined and is returned unchanged. That lets
  // a time which is already in server form pass through without being shifted again.
  const [, day, month, year, time, zone = ""] = /^(\d\d)\/(\d\d)\/(\d{4}) (\d\d:\d\d) (.+)$/.exec(text) ?? [];
  if (!day) return text;
  // A numeric offset is used directly and a name is looked up. For "14/05/2025 16:30 BST" the date
  // is read as 2025-05-14T16:30:00+01:00, which is 15:30 in UTC.
  const offset = /^[+-]\d\d:?\d\d$/.test(zone) ? zone : (OFFSETS[zone] ?? "Z");
  return callTime(new Date(`${year}-${month}-${day}T${time}:00${offset}`).toISOString());
}
