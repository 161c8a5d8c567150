import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient, firstTitle, type ListDocument } from "../core/http";
import { remoteList } from "../core/lists";
import { projectUserId } from "../core/project";
import { remoteAction } from "../core/remote";
import { deviceStorage } from "../core/storage";
import type { Run } from "./records";

/** The activities that the project gives its mentees; each names its "activities" record. */
export const getMenteeActivities = remoteList("GET_MENTEE_ACTIVITIES", {
  async call(_: undefined, { page }) {
    const projectId = await deviceStorage.read("PROJECT_ID");
    if (!projectId) throw new Abandoned("No project is known yet");
    const filters = `filter[activitable]=${encodeURIComponent(projectId)},project&filter[active_activities]&filter[assigned]`;
    const beside = "include=activity.questions.answers,activity.categories";
    return ApiClient.httpGet<ListDocument>(`${Endpoints.ATTACHED_ACTIVITIES}?${filters}&${beside}&${page}`);
  },
  pageSize: 10,
});

/** How far the mentee has come in each. */
export const getProjectUserActivities = remoteAction("GET_PROJECT_USER_ACTIVITIES", {
  async call(_: undefined, { getState }) {
    const id = projectUserId(getState());
    if (!id) throw new Abandoned("The membership is not loaded");
    return ApiClient.httpGet<ListDocument<Run>>(
      `${Endpoints.PROJECT_USER_ACTIVITIES}?filter[project_user]=${encodeURIComponent(id)}` +
        "&include=activity.questions.answers&filter[active_project_activities]",
    );
  },
  payload: "newprojectUserActivityPayload",
  message: firstTitle,
});
