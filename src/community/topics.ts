import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient, type ListDocument } from "../core/http";
import { remoteList } from "../core/lists";
import { currentProjectId } from "../core/project";
import type { Tools } from "../core/remote";
import type { Topic } from "./records";

async function topicsOfProject({ getState }: Tools, query: string) {
  const id = await currentProjectId(getState());
  if (!id) throw new Abandoned("No project is known yet");
  return ApiClient.httpGet<ListDocument<Topic>>(
    `${Endpoints.TOPICS}?filter[project_id]=${encodeURIComponent(id)}&${query}`,
  );
}

export const getTopics = remoteList("GET_TOPICS", {
  call: (_: undefined, { page, ...tools }) => topicsOfProject(tools, page),
  pageSize: 15,
});

/** All active topics, to choose from. */
export const getAllTopics = remoteList("GET_ALL_TOPICS", {
  call: (_: undefined, tools) => topicsOfProject(tools, "filter[is_active]=true"),
});
