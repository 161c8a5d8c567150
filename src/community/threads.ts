import { Endpoints } from "../core/Endpoints";
import { ApiClient, type ListDocument, requestBody } from "../core/http";
import { listOf, newIn, remoteList } from "../core/lists";
import { knownProjectId } from "../core/project";
import { madeOnce, remoteAction } from "../core/remote";
import { whyNot } from "./failure";
import type { Thread } from "./records";
import { author } from "./rights";

const newestPostFirst = "filter[sort_by_last_post]=DESC";
const isActive = ({ is_archived }: Partial<Thread>) => !is_archived;

const threadsThat = (name: string, isArchived: boolean) =>
  remoteList(name, {
    call: (_: undefined, { page }) =>
      ApiClient.httpGet<ListDocument<Thread>>(
        `${Endpoints.THREADS}?filter[archived]=${isArchived}&${page}&${newestPostFirst}`,
      ),
    pageSize: 10,
    belongs: (thread) => isActive(thread) !== isArchived,
  });
export const getThreads = threadsThat("GET_THREADS", false);
export const getArchivedThreads = threadsThat("GET_ARCHIVE_THREADS", true);

export const getThreadsForTopic = remoteList("GET_THREADS_FOR_TOPIC", {
  call: (topicId: string, { page }) =>
    ApiClient.httpGet<ListDocument<Thread>>(
      `${Endpoints.THREADS}?filter[for_topics]=${encodeURIComponent(topicId)}&${page}&${newestPostFirst}`,
    ),
  pageSize: 10,
  belongs: isActive,
});

/** Without topics the search covers all of them. */
export interface ThreadSearch {
  text: string;
  topicIds: readonly string[];
}

export const getSearchedThreadsData = remoteList("GET_SEARCHED_THREADS_OF_TOPICS", {
  call({ text, topicIds }: ThreadSearch, { page }) {
    const topics = topicIds.length > 0 ? `&filter[for_topics]=${topicIds.join(",")}` : "";
    const search = `filter[search]=${encodeURIComponent(text)}${topics}`;
    return ApiClient.httpGet<ListDocument<Thread>>(`${Endpoints.THREADS}?${search}&${page}`);
  },
  pageSize: 25,
});

interface NewThread {
  name: string;
  /** The first post. */
  post: { content: string };
  topic_ids: readonly string[];
}
const beginThread = remoteAction("POST_SUBMIT_THREAD", {
  call: async (thread: NewThread, tools) =>
    ApiClient.httpPost<unknown>(
      Endpoints.THREADS,
      requestBody("threads", { ...thread, project_id: await knownProjectId(tools) }),
    ),
});
export const submitThread = madeOnce(
  beginThread,
  ({ name, post, topic_ids: [topicId = ""] }, state) => ({
    ...newIn("threads", listOf(getThreadsForTopic, topicId), { name }, { created_by: author(state) }),
    // Lists don't show the first post, but a changed one is no retry: its words would never be sent.
    what: JSON.stringify([name, post.content]),
  }),
  whyNot,
);

/** Renames a thread, archives it or restores it. */
type ThreadChange = { id: string } & Required<Pick<Thread, "name"> | Pick<Thread, "is_archived">>;
export const updatedThread = remoteAction("UPDATE_THREADS", {
  call: ({ id, ...attributes }: ThreadChange) =>
    ApiClient.httpPut<unknown>(
      `${Endpoints.THREADS}/${encodeURIComponent(id)}`,
      requestBody("threads", attributes, id),
    ),
  members: (_, { id, ...attributes }) => ({ records: [{ type: "threads", id, attributes }] }),
  message: whyNot,
});
