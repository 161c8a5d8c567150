import { Endpoints } from "../../core/Endpoints";
import { ApiClient } from "../../core/http";
import { remoteList } from "../../core/lists";
import { knownProjectId } from "../../core/project";
import type { MentorListDocument } from "../records";

/** All available mentors of a project, in the server's order. */
export const getProjectMentorsData = remoteList("GET_MENTORS_FILTERS_DATA", {
  call: async (projectId: number | undefined, tools) =>
    ApiClient.httpGet<MentorListDocument>(
      `${Endpoints.MENTOR_FILTERS}?filter[project_id]=${encodeURIComponent(projectId ?? (await knownProjectId(tools)))}`,
    ),
});
