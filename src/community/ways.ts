import type { Resource } from "../core/http";
import { navigationRef } from "../core/navigation";
import type { Thread, Topic } from "./records";
import { attempt } from "./rights";

// Navigation to the forum's other screens.

export const openTopic = ({ id }: Resource<Topic>) =>
  navigationRef.navigate("SelectedTopicScreen", { topicId: id });

export interface ThreadParams {
  slug: string;
  /** Id of the post that the user has just written there. */
  written?: string;
}
export const openThread = ({ attributes }: Resource<Thread>) =>
  navigationRef.navigate("ThreadPost", { slug: attributes?.slug });

export interface EditorParams {
  route: "topics" | "threads" | "threadToTopic";
  /** Edits an existing record. */
  canUpdate?: boolean;
  /** Id of the topic or thread to edit, or of the topic for a new thread. */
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

export interface PostEditorParams {
  /** Id of the thread. */
  id: string;
  slug: string;
  /** Set when editing an existing post. */
  postId?: string;
}
export const openPostEditor = (
  act: "addPost" | "addPostToOpenThread" | "editPost",
  { id, attributes }: Resource<Thread>,
  postId?: string,
) => attempt(act, () => navigationRef.navigate("QuickPost", { id, slug: attributes?.slug, postId }));
