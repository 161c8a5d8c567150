import { Endpoints } from "../core/Endpoints";
import { ApiClient, type ListDocument } from "../core/http";
import { remoteList } from "../core/lists";
import { knownProjectId } from "../core/project";
import type { Post } from "./records";

/** The forum's most discussed posts, three at most. */
export const getTrendingPost = remoteList("TRENDING_POST", {
  call: async (_: undefined, tools) =>
    ApiClient.httpGet<ListDocument<Post>>(
      `${Endpoints.POSTS}?page[size]=3&page[number]=1&filter[trending_for]=${encodeURIComponent(await knownProjectId(tools))}`,
    ),
});
