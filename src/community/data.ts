import { emitter } from "../core/events";
import type { Thunk } from "../core/state";
import { getThreads } from "./threads";
import { getAllTopics, getTopics } from "./topics";

/** For whoever leads the user into the forum: it begins afresh, with the newest lists. */
export const visitForum = (): Thunk => (dispatch) => {
  emitter.emit("forumVisited");
  dispatch(getTopics.open());
  dispatch(getThreads.open());
  dispatch(getAllTopics.open());
};

export { communityRecords, type Post } from "./records";
export { getTrendingPost } from "./trending";
