import type { Resource } from "../core/http";
import { navigationRef } from "../core/navigation";
import type { Thread, Topic } from "./records";
import { attempt } from "./rights";

// To the forum's other screens.

export const openTopic = ({ id }: Resource<Topic>) =>
  navigationRef.navigate("SelectedTopicScreen", { topicId: id });

/** What the page of a thread is opened with. */
export interface ThreadParams {
  slug: string;
  /** The post that the user has just written there. */
  written?: string;
}
export const openThread = ({ attributes }: Resource<Thread>) =>
  navigationRef.navigate("ThreadPost", { slug: attributes?.slug });

/** What the form for topics and threads is opened with. */
export interface EditorParams {
  route: "topics" | "threads" | "threadToTopic";
  /** It changes what is there already. */
  canUpdate?: boolean;
  /** Of the topic or thread; a new thread may be given its topic. */
  id?: string;
}
const editors = {
  addTopic: { route: "topics" },
  editTopic: { route: "topics", canUpdate: true },
  addThread: { route: "threads" },
  renameThread: { route: "threads", canUpdate: true },
  renameFoundThread: { route: "threads", canUpdate: true },
  renameOpenThread: { route: "threads", canUpdate: true },
} satisfies Record<string, EditorParams>;

export const openEditor = (act: keyof typeof editors, id?: string) =>
  attempt(act, () => navigationRef.navigate("AddTopicScreen", { ...editors[act], id }));
export const openEditorInTopic = (id: string) =>
  attempt("addThread", () => navigationRef.navigate("AddTopicScreen", { route: "threadToTopic", id }));

/** What the form for posts is opened with. */
export interface PostEditorParams {
  /** The thread's. */
  id: string;
  slug: string;
  /** Of a post that is there already. */
  postId?: string;
}
export const openPostEditor = (
  act: "addPost" | "addPostToOpenThread" | "editPost",
  { id, attributes }: Resource<Thread>,
  postId?: string,
) => attempt(act, () => navigationRef.navigate("QuickPost", { id, slug: attributes?.slug, postId }));
