import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient, firstTitle, type ListDocument } from "../core/http";
import { projectUserId } from "../core/project";
import { remoteAction } from "../core/remote";
import { deviceStorage } from "../core/storage";
import type { Run } from "./records";

/** A page of the activities that the project gives its mentees. */
export const getMenteeActivities = remoteAction("GET_MENTEE_ACTIVITIES", {
  async call(page: number) {
    const projectId = await deviceStorage.read("PROJECT_ID");
    if (!projectId) throw new Abandoned("No project is known yet");
    const filters = `filter[activitable]=${encodeURIComponent(projectId)},project&filter[active_activities]&filter[assigned]`;
    const beside = "include=activity.questions.answers,activity.categories";
    return ApiClient.httpGet<ListDocument>(
      `${Endpoints.ATTACHED_ACTIVITIES}?${filters}&${beside}&page[number]=${page}&page[size]=10`,
    );
  },
  payload: "menteeActivityPayload",
  members: (_, pageNumber) => ({ pageNumber }),
  message: firstTitle,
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

export const resetActivitiesData = () => ({ type: "CLEAR_ACTIVITIES_DATA" });
export const resetActivitiesDataMentor = () => ({ type: "CLEAR_ACTIVITIES_DATA_MENTOR" });
