import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient } from "../core/http";
import { currentProjectId } from "../core/project";
import { remoteAction, type Tools } from "../core/remote";
import { Strings } from "../core/texts";
import type { ThreadList, TopicChoice, TopicList } from "./records";

async function inProject({ getState }: Tools) {
  const id = await currentProjectId(getState());
  if (!id) throw new Abandoned("No project is known yet");
  return `filter[project_id]=${encodeURIComponent(id)}`;
}

/** The first page replaces the list, later ones follow it. */
function joined<List extends TopicList | ThreadList>(
  held: List | null,
  page: List,
  pageNumber: number,
): List {
  return pageNumber === 1 || !held
    ? page
    : { ...held, ...page, data: [...(held.data ?? []), ...(page.data ?? [])] };
}

export const getTopics = remoteAction("GET_TOPICS", {
  call: async (page: number, tools) =>
    ApiClient.httpGet<TopicList>(
      `${Endpoints.TOPICS}?${await inProject(tools)}&page[number]=${page}&page[size]=15`,
    ),
  payload: "topics",
  members: (list, page, { getCommunityScreenReducer: { topics } }) => ({
    topics: joined(topics, list, page),
    pageNumber: page + 1,
  }),
});

export const getThreads = remoteAction("GET_THREADS", {
  call: (page: number) =>
    ApiClient.httpGet<ThreadList>(
      `${Endpoints.THREADS}?filter[archived]=false&page[number]=${page}&page[size]=10&filter[sort_by_last_post]=DESC`,
    ),
  payload: "threads",
  members: (list, page, { getCommunityScreenReducer: { threads } }) => ({
    threads: joined(threads, list, page),
    threadsPageNumber: page + 1,
  }),
});

/** All active topics, to choose from; none is ticked. */
export const getAllTopics = remoteAction("GET_ALL_TOPICS", {
  call: async (_: undefined, tools) =>
    ApiClient.httpGet<TopicChoice>(`${Endpoints.TOPICS}?${await inProject(tools)}&filter[is_active]=true`),
  payload: "allTopicsData",
  accept: (list) => ({
    ...list,
    data: list.data?.map((topic) => ({ ...topic, isChecked: false })),
    selectAll: { attributes: { name: Strings.COMMUNITIES_SCREEN.SELECT_ALL }, isChecked: false },
  }),
});
