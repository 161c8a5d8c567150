import { emitter } from "../core/events";
import type { Thunk } from "../core/state";
import { getThreads } from "./threads";
import { getAllTopics, getTopics } from "./topics";

/** Resets the forum and loads the newest lists. Call it when navigating there. */
export const visitForum = (): Thunk => (dispatch) => {
  emitter.emit("forumVisited");
  dispatch(getTopics.open());
  dispatch(getThreads.open());
  dispatch(getAllTopics.open());
};

export { communityRecords, type Post } from "./records";
export { getTrendingPost } from "./trending";
