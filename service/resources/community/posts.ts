/*
 * Handles the forum's posts: listing, writing, editing, deleting and liking them. Reads pass
 * through a visibility check, edits and deletions through an ownership check, and whatever is sent
 * back is built by postResource for the user who asks. A post's state follows from its pictures
 * and is worked out again on each edit. The permission, author and like helpers are exported
 * because threads and topics obey the same rules.
 */
import { pick, type Resource, resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import type { File, Records, User } from "../../records.ts";

/** The app sends the size as a string, and gets it back unchanged. */
export type PostPicture = Omit<File, "attachment_size"> & { attachment_size: string };

/**
 * The stored form of a post. Clients get the shape built by postResource, which replaces user_id
 * and liked_by.
 */
export type Post = {
  id: number;
  community_thread_id: number;
  user_id: number;
  content: string;
  created_at: string;
  is_anonymous: boolean;
  state: "approved" | "pending";
  attachments: PostPicture[];
  /**
   * Ids of the users who like the post. Changes go through toggled, which keeps an id from
   * appearing twice.
   */
  liked_by: number[];
};

export const posts: Routes = {
  "GET posts": (request) => {
    const { records } = request;
    const search = request.filter("search")?.toLowerCase() ?? "";
    const trendingFor = request.filter("trending_for");
    const threadOf = ({ community_thread_id }: Post) => records.threads.get(community_thread_id);
    // Trending covers a whole project and takes approved posts only, so authors do not find their
    // own waiting posts there. Otherwise one thread is listed, including the reader's own waiting
    // posts. Ids are compared as strings because filters arrive as text. With neither filter no
    // post matches.
    const rows = records.posts.all.filter((post) =>
      trendingFor
        ? String(threadOf(post).project_id) === trendingFor && post.state === "approved"
        : String(post.community_thread_id) === request.filter("for_thread") && isShownTo(request)(post),
    );
    // Without a search the text is empty, which every content includes, so nothing is dropped.
    const found = rows.filter(({ content }) => content.toLowerCase().includes(search));
    // The most liked come first, and posts with equally many likes keep their order because the
    // sort is stable. It reorders the array made by filter, not the stored list.
    if (trendingFor) found.sort((one, other) => other.liked_by.length - one.liked_by.length);
    return paged(request, found, postResource(request));
  },

  "POST posts": (request) => {
    const { records, user } = request;
    const thread = records.threads.get(request.text("community_thread_id"));
    // Must come before the post is added. Staff may still write in an archived thread.
    if (thread.is_archived && !isStaff(request)) refuse(403, "This thread has been archived");
    const attachments = (request.attributes.attachments ?? []) as PostPicture[];
    const post = records.posts.add({
      community_thread_id: thread.id,
      user_id: user.id,
      content: request.text("content"),
      created_at: records.clock.now,
      is_anonymous: request.attributes.is_anonymous === true,
      state: stateFor(attachments),
      attachments,
      liked_by: [],
    });
    return { data: postResource(request)(post) };
  },

  "PUT posts/:id": (request) => {
    const post = ownPost(request);
    // Has to be read before the assignment below overwrites the attachments. The pictures of a
    // waiting post have not been approved yet, so none of them count as known.
    const approved = post.state === "approved" ? post.attachments : [];
    Object.assign(post, request.changes<Post>("content", "attachments"));
    // If an approved post has pictures 1 and 2, keeping only 2 leaves it approved, while sending 2
    // and 3 makes it pending. Removing all pictures from a waiting post approves it.
    post.state = stateFor(post.attachments, approved);
    return { data: postResource(request)(post) };
  },

  "DELETE posts/:id": (request) => {
    // ownPost refuses before anything is removed, if the user may not change this post.
    request.records.posts.remove(ownPost(request).id);
    return new Response(null, { status: 204 });
  },

  "POST posts/:id/like": (request) => {
    const post = request.records.posts.get(request.param());
    post.liked_by = toggled(post.liked_by, request.user, request.attributes.like_status);
    return { data: postResource(request)(post) };
  },
};

/** Posts with new pictures need approval. */
const stateFor = (attachments: PostPicture[], approved: PostPicture[] = []): Post["state"] => {
  // Pictures are compared by attachment_id alone. An empty list of attachments passes the test
  // below, so a post of plain text is approved at once.
  const known = approved.map(({ attachment_id }) => attachment_id);
  return attachments.every(({ attachment_id }) => known.includes(attachment_id)) ? "approved" : "pending";
};

/** Coordinators moderate their project's forum, super admins all forums. */
export const isStaff = ({ user, membership }: ApiRequest) =>
  user.super_admin || membership?.role === "coordinator";

/**
 * Asks only for a user_id, so that posts and threads can share the rule.
 */
export const mayChange = (request: ApiRequest, { user_id }: { user_id: number }) =>
  isStaff(request) || request.user.id === user_id;

/** Posts that wait for approval are visible to their author only. */
export const isShownTo =
  ({ user }: ApiRequest) =>
  ({ state, user_id }: Post) =>
    state === "approved" || user_id === user.id;

function ownPost(request: ApiRequest): Post {
  const post = request.records.posts.get(request.param());
  return mayChange(request, post) ? post : refuse(403, "Forbidden");
}

/**
 * Gives the name and avatar of a user for display. The id is split off, so it does not reach
 * created_by.
 */
export const authorOf = (records: Records, userId: number) => {
  const { id, ...author } = pick(records.users.get(userId), "first_name", "last_name", "avatar_id");
  return author;
};

/**
 * Sets the status rather than flipping it, so a repeated request changes nothing further. From [3,
 * 7], user 3 with true gives [7, 3], and with anything else [7]. The result is a new array that
 * the caller must store.
 */
export const toggled = (userIds: number[], { id }: User, on: unknown) => [
  ...userIds.filter((each) => each !== id),
  ...(on === true ? [id] : []),
];

export const postResource =
  (request: ApiRequest) =>
  (post: Post): Resource => {
    const { records, user } = request;
    // Takes the list of likers out of the response. Clients learn the count and whether they are
    // in it themselves.
    const { liked_by, user_id, ...shown } = post;
    const thread = records.threads.get(post.community_thread_id);
    return resource("posts", {
      ...shown,
      created_by: authorOf(records, user_id),
      thread_name: thread.name,
      thread_slug: thread.slug,
      like_count: liked_by.length,
      current_user_like_status: liked_by.includes(user.id),
      can_edit: mayChange(request, post),
      can_delete: mayChange(request, post),
    });
  };
