import { ApiClient, type ListDocument, type RecordDocument, type Resource, requestBody } from "../core/http";
import { remoteAction } from "../core/remote";
import type { Appointment } from "./data";

const path = "schedule_calls";

/** The appointments of a conversation; the first one is the one that counts. */
export const getScheduleCall = remoteAction("GET_SCHEDULE_CALL", {
  call: ({ channelId, projectId }: { channelId: number; projectId: string | number }) =>
    ApiClient.httpGet<ListDocument<Appointment>>(
      `${path}?filter[channel_id]=${channelId}&filter[project_id]=${encodeURIComponent(projectId)}`,
    ),
  payload: "getScheduleCallPayload",
});

export const acceptScheduleCall = remoteAction("ACCEPT_SCHEDULE_CALL", {
  call: (id: string) =>
    ApiClient.httpPut<RecordDocument<Appointment>>(
      `${path}/${encodeURIComponent(id)}/accept`,
      requestBody(path, { state: "accepted" }, id),
    ),
});

export const declineScheduleCall = remoteAction("DECLINE_SCHEDULE_CALL", {
  call({ appointment, reason }: { appointment: Resource<Appointment>; reason: string }) {
    const { channel_id, project_id, title, description, created_by_id, scheduled_at } =
      appointment.attributes ?? {};
    const answer = { channel_id, project_id, title, description, created_by_id, scheduled_at };
    return ApiClient.httpPut<RecordDocument<Appointment>>(
      `${path}/${encodeURIComponent(appointment.id ?? "")}/decline_reason`,
      requestBody(path, { ...answer, decline_reason: reason, state: "declined" }, appointment.id),
    );
  },
});
