import type { Resource } from "../core/http";
import { navigationRef } from "../core/navigation";
import { guarded } from "../core/project";
import type { Thread, Topic } from "./records";

// From the lists to the forum's other screens. Reading is open to everybody, writing to active members.

export const openTopic = ({ id }: Resource<Topic>) =>
  navigationRef.navigate("SelectedTopicScreen", { topicId: id });

export const openThread = ({ id, attributes }: Resource<Thread>) =>
  navigationRef.navigate("ThreadPost", { threadId: id, slug: attributes?.slug });

/** The form for a new topic or thread, or, with its id, for one that is there. */
export const openEditor = (route: "topics" | "threads", id?: string) =>
  guarded(() => navigationRef.navigate("AddTopicScreen", { route, canUpdate: id !== undefined, id }));

export const openPostEditor = ({ id, attributes }: Resource<Thread>) =>
  guarded(() => navigationRef.navigate("QuickPost", { id, slug: attributes?.slug, route: "post" }));
