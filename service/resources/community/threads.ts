/*
 * Handles a project's forum threads: listing, opening, starting, changing, liking and following
 * them. Lists and lookups by slug stay within the project of the signed-in project user. A
 * thread's text is also stored as its first post, so creating a thread writes two records.
 * Responses go through threadResource, which adds the counts and permissions for the current user,
 * and the rules for posts come from posts.ts.
 */
import { type Resource, resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { authorOf, isShownTo, mayChange, postResource, toggled } from "./posts.ts";

/**
 * The stored form of a thread. In responses threadResource turns liked_by and followed_by into
 * counts and the reader's own status.
 */
export type Thread = {
  id: number;
  project_id: number;
  user_id: number;
  slug: string;
  name: string;
  description: string;
  created_at: string;
  is_archived: boolean;
  /**
   * Plain ids in storage. Responses for a single thread give each as an object with id and name.
   */
  topic_ids: number[];
  liked_by: number[];
  followed_by: number[];
};

export const threads: Routes = {
  "GET threads": (request) => {
    const { records, projectUser } = request;
    // The ids arrive as text and are stored as numbers, so "4,9" becomes [4, 9]. Without the
    // conversion includes would find no match.
    const topics = request.filter("for_topics")?.split(",").map(Number);
    const search = request.filter("search")?.toLowerCase() ?? "";
    // A topic's page lists active threads only; a search also finds archived ones.
    const archived = request.filter("archived") ?? (topics && !search ? "false" : undefined);
    // The filters add up, and each lets everything through when its value is absent. For topics 4
    // and 9, a thread needs only one of them.
    const rows = records.threads
      .where({ project_id: projectUser.project_id })
      .filter((thread) => archived === undefined || String(thread.is_archived) === archived)
      .filter(({ topic_ids }) => !topics || topic_ids.some((id) => topics.includes(id)))
      .filter(({ name }) => name.toLowerCase().includes(search));
    // Takes the post stored last in the thread, which is the newest as long as posts are appended
    // in order of time. A thread without posts falls back to its own creation time.
    const lastPost = ({ id, created_at }: Thread) =>
      records.posts.where({ community_thread_id: id }).at(-1)?.created_at ?? created_at;
    // Puts the most recently active thread first. The times are compared as text, so they all need
    // one format that runs from year down to second.
    rows.sort((one, other) => lastPost(other).localeCompare(lastPost(one)));
    const whole = threadResource(request);
    // Only the response for a single thread includes its topics.
    return paged(request, rows, (row) => {
      // Copies the resource with topic_ids set to undefined, which JSON leaves out when the
      // response is serialised.
      const thread = whole(row);
      return { ...thread, attributes: { ...thread.attributes, topic_ids: undefined } };
    });
  },

  "GET threads/:slug": (request) => {
    const { records, projectUser } = request;
    // The slug is looked up within the user's project, so a thread of another project gives a 404.
    const thread = records.threads.first({ slug: request.param("slug"), project_id: projectUser.project_id });
    if (!thread) return refuse(404, "Thread not found");
    // Waiting posts are included only for their own author, as in the list of a thread's posts.
    const posts = records.posts.where({ community_thread_id: thread.id }).filter(isShownTo(request));
    return { data: threadResource(request)(thread), included: posts.map(postResource(request)) };
  },

  "POST threads": (request) => {
    const { records, projectUser, user } = request;
    const created_at = records.clock.now;
    // A request without a post, or with one that has no content, starts the thread with an empty
    // text.
    const { content = "" } = (request.attributes.post ?? {}) as { content?: string };
    // The slug counts the threads of all projects: with 4 stored, the next one is thread-5. It is
    // computed before the new thread is added.
    const thread = records.threads.add({
      project_id: projectUser.project_id,
      user_id: user.id,
      slug: `thread-${records.threads.all.length + 1}`,
      name: request.text("name"),
      description: content,
      created_at,
      is_archived: false,
      topic_ids: ((request.attributes.topic_ids ?? []) as string[]).map(Number),
      liked_by: [],
      followed_by: [],
    });
    // Stores the opening text as the first post, with the same created_at as the thread. It has no
    // pictures, so it needs no approval.
    records.posts.add({
      community_thread_id: thread.id,
      user_id: user.id,
      content,
      created_at,
      is_anonymous: false,
      state: "approved",
      attachments: [],
      liked_by: [],
    });
    return { data: threadResource(request)(thread) };
  },

  "PUT threads/:id": (request) => {
    const thread = request.records.threads.get(request.param());
    // Must run before the assignment, which changes the stored thread directly. The author and
    // staff may both rename and archive.
    if (!mayChange(request, thread)) refuse(403, "Forbidden");
    Object.assign(thread, request.changes<Thread>("name", "is_archived"));
    return { data: threadResource(request)(thread) };
  },

  "POST threads/:id/like": (request) => {
    const thread = request.records.threads.get(request.param());
    thread.liked_by = toggled(thread.liked_by, request.user, request.attributes.like_status);
    return { data: threadResource(request)(thread) };
  },

  "POST threads/:id/follow": (request) => {
    const thread = request.records.threads.get(request.param());
    // Following works like liking: only a follow_status of exactly true adds the user, anything
    // else removes them.
    thread.followed_by = toggled(thread.followed_by, request.user, request.attributes.follow_status);
    return { data: threadResource(request)(thread) };
  },
};

/**
 * Takes the request first, so that one function can serve many threads. The topics named in
 * topic_ids are looked up one by one, so they have to exist in the records.
 */
const threadResource =
  (request: ApiRequest) =>
  ({ liked_by, followed_by, ...thread }: Thread): Resource => {
    const { records, user } = request;
    const may = mayChange(request, thread);
    return resource("threads", {
      ...thread,
      created_by: authorOf(records, thread.user_id),
      topic_ids: thread.topic_ids.map((id) => ({ id, name: records.topics.get(id).name })),
      like_count: liked_by.length,
      current_user_like_status: liked_by.includes(user.id),
      follow_count: followed_by.length,
      current_user_follow_status: followed_by.includes(user.id),
      can_edit: may,
      can_archive: may,
    });
  };
