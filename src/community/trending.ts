import { Endpoints } from "../core/Endpoints";
import { ApiClient, type ListDocument } from "../core/http";
import { remoteList } from "../core/lists";
import { knownProjectId } from "../core/project";

export interface TrendingPost {
  thread_name: string;
  thread_slug: string;
  content: string;
  created_at: string;
  is_anonymous: boolean;
  created_by: { first_name?: string; last_name?: string };
}

/** What the forum talks about most, three posts at most. */
export const getTrendingPost = remoteList("TRENDING_POST", {
  call: async (_: undefined, tools) =>
    ApiClient.httpGet<ListDocument<TrendingPost>>(
      `${Endpoints.POSTS}?page[size]=3&page[number]=1&filter[trending_for]=${encodeURIComponent(await knownProjectId(tools))}`,
    ),
});
