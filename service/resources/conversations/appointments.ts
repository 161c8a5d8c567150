/*
 * Manages appointments for calls within a conversation: proposing, changing, cancelling, accepting
 * and declining them. Each write first checks that the user belongs to the channel, then changes
 * the row, and ends in announce, which posts the new state to the chat and builds the response.
 * Times from the app are converted to UTC on the way in by toServerTime. Accepting also writes a
 * notice of the scheduled call for each member.
 */
import { resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { appointment, callTime, scheduledCall } from "../../realtime/notices.ts";

/**
 * An appointment starts as pending and returns to pending when it is edited. Accepting or
 * declining goes through answer, cancelling through the general PUT route.
 */
export type ScheduleCall = {
  id: number;
  channel_id: number;
  project_id: number;
  title: string;
  description: string;
  created_by_id: number;
  /**
   * Filled by scheduleOf, which converts started_at and turns the duration into a number.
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
    // The app only reads the first one, so valid appointments come before cancelled ones.
    const stands = ({ state }: ScheduleCall) => Number(state === "pending" || state === "accepted");
    // The sort is stable, so the reversed order survives within both groups. If A pending, B
    // canceled, C accepted and D declined were stored in this order, the result is C, A, D, B.
    rows.sort((one, other) => stands(other) - stands(one));
    return paged(request, rows, (row) => resource("schedule_calls", row));
  },

  "POST schedule_calls": (request) => {
    const { records, user } = request;
    const channel_id = request.number("channel_id");
    // Has to precede the add, or an outsider could leave an appointment in the channel.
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
    // Cancelling uses the same route as editing. Any other state sent here is ignored and the
    // appointment becomes pending, so a changed time has to be accepted again.
    const canceled = request.attributes.state === "canceled";
    // Membership is checked first, then scheduleOf runs, and only then is the row changed. An
    // unknown time zone therefore leaves it untouched. A cancellation must carry scheduled_at too,
    // because it is read in both cases.
    const row = Object.assign(ownAppointment(request), {
      ...request.changes<ScheduleCall>("title", "description"),
      scheduled_at: scheduleOf(request),
      state: canceled ? "canceled" : "pending",
    });
    return announce(request, row);
  },

  "PUT schedule_calls/:id/decline_reason": (request) =>
    answer(request, "declined", request.text("decline_reason")),

  "PUT schedule_calls/:id/accept": (request) => answer(request, "accepted"),
};

function admitMember({ records, user }: ApiRequest, channel_id: number): void {
  if (!records.channelUsers.first({ channel_id, user_id: user.id })) refuse(403, "Forbidden");
}

/**
 * Any member of the channel passes, not just the one who created the appointment.
 */
function ownAppointment(request: ApiRequest): ScheduleCall {
  const row = request.records.scheduleCalls.get(request.param());
  admitMember(request, row.channel_id);
  return row;
}

/** Idempotent: the link in an e-mail can be opened again. */
function answer(request: ApiRequest, state: "accepted" | "declined", decline_reason: string | null = null) {
  // The order of the checks matters: a cancelled call can't be answered, and a repeated answer
  // returns before announce, so no second message is written. A different answer is still
  // accepted, and accepting after declining resets decline_reason to null.
  const row = ownAppointment(request);
  if (row.state === "canceled") refuse(422, "This call has been cancelled");
  if (row.state === state) return { data: resource("schedule_calls", row) };
  return announce(request, Object.assign(row, { state, decline_reason }));
}

/** Posts the appointment's current state to the conversation. */
function announce({ records, stage, user }: ApiRequest, row: ScheduleCall) {
  const channel = records.channels.get(row.channel_id);
  const tell = (user_id: number, body: string) =>
    stage.chat.write({ channel, user_id, body, automated: true });
  // Written in the name of the user who made the change. An accepted call then adds one message
  // per member, so a channel of two gets three messages in all.
  tell(user.id, appointment(row.state, row.scheduled_at));
  if (row.state === "accepted")
    for (const { user_id } of records.channelUsers.where({ channel_id: row.channel_id }))
      tell(user_id, scheduledCall(row.scheduled_at));
  return { data: resource("schedule_calls", row) };
}

function scheduleOf(request: ApiRequest): ScheduleCall["scheduled_at"] {
  const { started_at, duration } = request.attributes.scheduled_at as ScheduleCall["scheduled_at"];
  // The duration may arrive as text: "30" is stored as 30.
  return { started_at: toServerTime(started_at), duration: Number(duration) };
}

/** Offsets in hours for time-zone abbreviations. Zones without an abbreviation are sent as "+03" or "-0330". */
const ZONES: Record<string, number> = {
  ...{ UTC: 0, GMT: 0, WET: 0, BST: 1, IST: 1, WEST: 1, CET: 1, CEST: 2, EET: 2, SAST: 2, EEST: 3, MSK: 3 },
  ...{ NST: -3.5, NDT: -2.5, AST: -4, ADT: -3, EST: -5, EDT: -4, CST: -6, CDT: -5, MST: -7, MDT: -6 },
  ...{ PST: -8, PDT: -7, AKST: -9, AKDT: -8, HST: -10, JST: 9, AWST: 8, ACST: 9.5, AEST: 10, AEDT: 11 },
  ...{ ACDT: 10.5, NZST: 12, NZDT: 13 },
};

/** Converts "14/05/2025 16:30 BST" to "2025-05-14 15:30:00 UTC". The latter format is returned unchanged. */
export function toServerTime(text: string): string {
  // Text in another format yields an empty match, so day stays undefined and the text is returned
  // as it came.
  const [, day, month, year, time, zone = ""] = /^(\d\d)\/(\d\d)\/(\d{4}) (\d\d:\d\d) (.+)$/.exec(text) ?? [];
  if (!day) return text;
  // Matches only numeric zones: "-0330" gives the sign, 03 and 30, and "+03" leaves the minutes at
  // 0.
  const [, sign, hours, minutes = 0] = /^([+-])(\d\d):?(\d\d)?$/.exec(zone) ?? [];
  // The sign applies to hours and minutes together, so "-0330" becomes -3.5. The check below tests
  // for undefined because 0 is a valid offset, as for UTC.
  const ahead = sign ? Number(`${sign}1`) * (Number(hours) + Number(minutes) / 60) : ZONES[zone];
  if (ahead === undefined) refuse(422, "Scheduled at has an unknown time zone");
  // Reads the local time as if it were UTC, then subtracts the offset: 16:30 at "-0330" becomes
  // 20:00 UTC.
  const local = Date.parse(`${year}-${month}-${day}T${time}:00Z`);
  return callTime(new Date(local - ahead * 3_600_000).toISOString());
}
