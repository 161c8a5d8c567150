import { Endpoints } from "../core/Endpoints";
import { ApiClient, requestBody } from "../core/http";
import { markedAs, recordOf } from "../core/lists";
import { remoteAction } from "../core/remote";
import { whyNot, withoutGonePost } from "./failure";
import { toThread } from "./posts";

type Kind = "like" | "follow";
interface Mark {
  id: string;
  on: boolean;
}

/**
 * Creates the request that likes or follows a record, or undoes it. The response updates all lists that show the
 * record.
 */
const marking = (name: string, kind: Kind, type: "threads" | "posts") =>
  remoteAction(name, {
    call: ({ id, on }: Mark) =>
      ApiClient.httpPost<unknown>(
        `${Endpoints[type === "threads" ? "THREADS" : "POSTS"]}/${encodeURIComponent(id)}/${kind}`,
        // This endpoint expects the singular for threads, but the plural for posts.
        requestBody(type === "threads" ? "thread" : type, { [`${kind}_status`]: on }),
      ),
    members(_, { id, on }, state) {
      const mark = { count: `${kind}_count`, status: `current_user_${kind}_status` };
      return {
        records: [{ type, id, attributes: markedAs(on, mark, recordOf(state, type, id)?.attributes) }],
      };
    },
    failMembers: (reason, { id }) => (type === "posts" ? withoutGonePost(reason, id) : {}),
    message: whyNot,
  });

const likeNow = marking("POST_LIKE_THREADS", "like", "threads");
const followNow = marking("POST_FOLLOW_THREADS", "follow", "threads");
export const likeThreads = (mark: Mark) => toThread(mark.id, likeNow(mark));
export const followThreads = (mark: Mark) => toThread(mark.id, followNow(mark));
export const threadPostLike = marking("POST_LIKE_THREADS_POST", "like", "posts");
