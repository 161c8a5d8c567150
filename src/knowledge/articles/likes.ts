import { logEventForAnalytics } from "../../core/analytics";
import { Config } from "../../core/Config";
import { ApiClient, firstTitle, type Resource } from "../../core/http";
import { markedAs, recordOf } from "../../core/lists";
import { remoteAction } from "../../core/remote";
import { parseAddress } from "../../core/showable";
import type { Thunk } from "../../core/state";
import type { Article } from "../records";

type Liked = Resource<Article>;

/** The record's own URL, accepted only on our server: a request elsewhere would leak the session. */
export function addressOf({ links, type, id = "" }: Liked): string {
  const root = `${Config.BASE_URL.replace(/\/+$/, "")}/`;
  const named = parseAddress(links?.self ?? "")?.href;
  return named?.startsWith(root) ? named : `${type}/${encodeURIComponent(id)}`;
}

const marking = (name: string, on: boolean) =>
  remoteAction(name, {
    call: (article: Liked) => ApiClient.httpPost<unknown>(`${addressOf(article)}/${on ? "like" : "unlike"}`),
    members(_, { type, id }, state) {
      const held = recordOf(state, type === "news_articles" ? type : "articles", id)?.attributes;
      return {
        records: [
          { type, id, attributes: markedAs(on, { count: "like_count", status: "like_status" }, held) },
        ],
      };
    },
    message: firstTitle,
  });
const likeArticle = marking("LIKE_ARTICLE", true);
const unlikeArticle = marking("UNLIKE_ARTICLE", false);

export const toggleLike =
  (article: Liked): Thunk<Promise<unknown>> =>
  (dispatch) => {
    const isLiked = article.attributes?.like_status === true;
    logEventForAnalytics(isLiked ? "article_unliked" : "article_liked");
    return dispatch(isLiked ? unlikeArticle(article) : likeArticle(article));
  };
