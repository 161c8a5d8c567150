import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient, type ListDocument } from "../core/http";
import { remoteList } from "../core/lists";
import { deviceStorage } from "../core/storage";
import type { Run } from "./records";

/** The runs that the user may review, with their "activities", "project_users" and "users". */
export const getProjectUserActivitiesMentor = remoteList("GET_PROJECT_USER_ACTIVITIES_MENTOR", {
  async call(_: undefined, { page }) {
    const projectId = await deviceStorage.read("PROJECT_ID");
    if (!projectId) throw new Abandoned("No project is known yet");
    const filters = `filter[reviewable,project]=true,${encodeURIComponent(projectId)}&filter[active_project_activities]`;
    const beside = "include=activity,project_user.user,activity.attached_activities";
    return ApiClient.httpGet<ListDocument<Run>>(
      `${Endpoints.PROJECT_USER_ACTIVITIES}?${filters}&${beside}&${page}`,
    );
  },
  pageSize: 10,
});
