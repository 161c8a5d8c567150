import { Endpoints } from "../core/Endpoints";
import { ApiClient, type ListDocument, requestBody } from "../core/http";
import { recordOf, remoteList } from "../core/lists";
import { remoteAction } from "../core/remote";
import type { Thread } from "./records";

const threadsThat = (name: string, isArchived: boolean) =>
  remoteList(name, {
    call: (_: undefined, { page }) =>
      ApiClient.httpGet<ListDocument<Thread>>(
        `${Endpoints.THREADS}?filter[archived]=${isArchived}&${page}&filter[sort_by_last_post]=DESC`,
      ),
    pageSize: 10,
    belongs: ({ is_archived = false }) => is_archived === isArchived,
  });
/** Those with the newest post first. */
export const getThreads = threadsThat("GET_THREADS", false);
export const getArchivedThreads = threadsThat("GET_ARCHIVE_THREADS", true);

/** What to look for; without topics in all of them. */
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

type Likes = Pick<Thread, "like_count" | "current_user_like_status">;
/** A record's likes after the server has taken one, or taken it back. */
const likesAfter = (
  like: boolean,
  { like_count = 0, current_user_like_status = false }: Partial<Likes> = {},
): Likes => ({
  like_count: like_count + Number(like) - Number(current_user_like_status),
  current_user_like_status: like,
});

export const likeThreads = remoteAction("POST_LIKE_THREADS", {
  call: ({ id, like }: { id: string; like: boolean }) =>
    ApiClient.httpPost<unknown>(
      `${Endpoints.THREADS}/${encodeURIComponent(id)}/like`,
      requestBody("thread", { like_status: like }),
    ),
  members(_, { id, like }, state) {
    const attributes = likesAfter(like, recordOf<Thread>(state, "threads", id)?.attributes);
    return { records: [{ type: "threads", id, attributes }] };
  },
});
