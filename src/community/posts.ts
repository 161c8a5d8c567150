import { createSelector } from "@reduxjs/toolkit";
import { Endpoints } from "../core/Endpoints";
import {
  ApiClient,
  isFailure,
  type ListDocument,
  type RecordDocument,
  requestBody,
  withRecord,
} from "../core/http";
import { listOf, newIn, recordOf, recordsOfType, remoteList, sharedRecords } from "../core/lists";
import { madeOnce, mayBeIgnored, remoteAction } from "../core/remote";
import type { RootState, Thunk } from "../core/state";
import { whyNot, withoutGonePost, withoutPost } from "./failure";
import type { Attachment, Post, Thread } from "./records";
import { author } from "./rights";

/** Number of threads cached for reading offline. */
const mostLeft = 20;
const isThere = ({ state }: Partial<Post>) => state !== "deleted";

/** The posts of a thread, with the thread itself included. */
export const getThreadsData = remoteList("GET_THREADS_DATA", {
  async call(slug: string) {
    const path = `${Endpoints.THREADS}/${encodeURIComponent(slug)}`;
    const reply = await ApiClient.httpGet<RecordDocument<Thread>>(path);
    const { data: thread, included = [] } = withRecord(reply.data);
    return { ...reply, data: { data: included, included: [thread] } as ListDocument<Post> };
  },
  belongs: isThere,
  mostLeft,
});

export const getSearchedThreadsPostData = remoteList("GET_SEARCHED_POST_OF_THREADS", {
  call: ({ threadId, text }: { threadId: string; text: string }) =>
    ApiClient.httpGet<ListDocument<Post>>(
      `${Endpoints.POSTS}?filter[for_thread]=${encodeURIComponent(threadId)}&filter[search]=${encodeURIComponent(text)}`,
    ),
  belongs: isThere,
  mostLeft,
});

/** Finds a thread by its slug, whichever response it came with. */
export const threadAt = createSelector(
  [({ records }: RootState) => records, (_: RootState, slug: string | undefined) => slug],
  (records, slug) => recordsOfType(records, "threads").find(({ attributes }) => attributes?.slug === slug),
);

interface NewPost {
  community_thread_id: string;
  content: string;
  attachments: Attachment[];
}
const postNow = remoteAction("SUBMIT_THREAD_POST", {
  call: (post: NewPost) =>
    ApiClient.httpPost<RecordDocument<Post>>(
      Endpoints.POSTS,
      requestBody("posts", { ...post, is_anonymous: false }),
    ),
  members: sharedRecords,
});
/**
 * Runs an action on a thread. If the server rejects it, the thread is reloaded, as it may have been archived meanwhile
 * and then offers fewer actions.
 */
export const toThread =
  <Result>(id: string, act: Thunk<Promise<Result>>): Thunk<Promise<Result>> =>
  (dispatch, getState) =>
    mayBeIgnored(
      dispatch(act).catch((reason) => {
        const slug = recordOf(getState(), "threads", id)?.attributes?.slug;
        if (slug && isFailure(reason) && reason.status === 403) dispatch(getThreadsData(slug));
        throw reason;
      }),
    );

export const submitPost = madeOnce(
  (post: NewPost) => toThread(post.community_thread_id, postNow(post)),
  ({ community_thread_id, content, attachments }, state) => {
    const { slug = "" } = recordOf(state, "threads", community_thread_id)?.attributes ?? {};
    // Not by id: after a restart a retry uploads the picture again.
    const pictures = attachments.map(({ attachment_filename, attachment_size }) => ({
      attachment_filename,
      attachment_size,
    }));
    return newIn(
      "posts",
      listOf(getThreadsData, slug),
      { content, attachments: pictures },
      { created_by: author(state) },
    );
  },
  whyNot,
);

type PostChange = Pick<NewPost, "content" | "attachments"> & { id: string };
export const updatedPost = remoteAction("UPDATE_THREADS_POST", {
  call: ({ id, ...attributes }: PostChange) =>
    ApiClient.httpPut<RecordDocument<Post>>(
      `${Endpoints.POSTS}/${encodeURIComponent(id)}`,
      requestBody("posts", attributes, id),
    ),
  members: ({ data }, { id, ...attributes }) => ({
    records: [{ type: "posts", id, attributes: { ...attributes, ...data?.attributes } }],
  }),
  failMembers: (reason, { id }) => withoutGonePost(reason, id),
  message: whyNot,
});

export const deletePost = remoteAction("DELETE_THREAD_POST", {
  call: (id: string) => ApiClient.httpDelete<unknown>(`${Endpoints.POSTS}/${encodeURIComponent(id)}`),
  members: (_, id) => withoutPost(id),
  failMembers: withoutGonePost,
  message: whyNot,
});
