import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient, firstTitle, type ListDocument } from "../core/http";
import { remoteAction } from "../core/remote";
import { deviceStorage } from "../core/storage";
import type { Run } from "./records";

/** A page of the runs that the user may review. */
export const getProjectUserActivitiesMentor = remoteAction("GET_PROJECT_USER_ACTIVITIES_MENTOR", {
  async call(page: number) {
    const projectId = await deviceStorage.read("PROJECT_ID");
    if (!projectId) throw new Abandoned("No project is known yet");
    const filters = `filter[reviewable,project]=true,${encodeURIComponent(projectId)}&filter[active_project_activities]`;
    const beside = "include=activity,project_user.user,activity.attached_activities";
    return ApiClient.httpGet<ListDocument<Run>>(
      `${Endpoints.PROJECT_USER_ACTIVITIES}?${filters}&${beside}&page[number]=${page}&page[size]=10`,
    );
  },
  payload: "projectUserMentorActivityPayload",
  members: (_, pageNumber) => ({ pageNumber }),
  message: firstTitle,
});
