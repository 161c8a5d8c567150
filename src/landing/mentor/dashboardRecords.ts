import { Endpoints } from "../../core/Endpoints";
import { ApiClient, requestBody } from "../../core/http";
import { recordsOfType, remoteList } from "../../core/lists";
import { remoteAction } from "../../core/remote";
import type { MentorDashboardDocument } from "../records";

export const getMentorDashboardDetails = remoteList("GET_MENTOR_DASHBOARD_DATA", {
  call: (projectId: string) =>
    ApiClient.httpGet<MentorDashboardDocument>(
      `${Endpoints.MENTOR_DASHBOARDS}/?filter[channel_type]=mentoring&filter[role]=mentee` +
        `&filter[project_id]=${encodeURIComponent(projectId)}`,
    ),
});

/** Marks the wrap-up as done: a mentee's after the mentor's last message, or the mentor's own farewell. */
export const updateMentorMenteeDashboardButtons = remoteAction("UPDATE_MENTOR_DASHBOARD_BUTTON", {
  call: (projectUserId: string | number) =>
    ApiClient.httpPatch<unknown>(
      `${Endpoints.PROJECT_USERS}/${encodeURIComponent(projectUserId)}`,
      requestBody(Endpoints.PROJECT_USERS, { view_wrap_up: true }, projectUserId),
    ),
  members: (_, projectUserId, { records }) => ({
    records: recordsOfType(records, Endpoints.MENTOR_DASHBOARDS)
      .filter(({ attributes }) => String(attributes?.project_user_id) === String(projectUserId))
      .map(({ type, id }) => ({ type, id, attributes: { view_wrap_up: true } })),
  }),
});
