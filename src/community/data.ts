import type { ListDocument, RecordDocument } from "../core/http";
import { type Reducers, remoteCases, sliceReducer } from "../core/remote";
import { getAllTopics, getThreads, getTopics } from "./lists";
import type { Post, Thread, ThreadList, TopicChoice, TopicList } from "./records";

interface CommunityState {
  fetching: boolean;
  topics: TopicList | null;
  threads: ThreadList | null;
  archiveThreads: ThreadList | null;
  threadsForTopic: ThreadList | null;
  /** The open thread; its posts are the side records. */
  threadsPost: RecordDocument<Thread> | null;
  threadsPostSlug: string | null;
  threadsSearchedPost: ListDocument<Post> | null;
  searchedThreadsOfTopics: ThreadList | null;
  searchedThreads: ThreadList | null;
  allTopicsData: TopicChoice | null;
  /** Each counter is the page to ask for next. */
  pageNumber: number;
  threadsPageNumber: number;
  threadsForTopicPageNumber: number;
  archiveThreadsPageNumber: number;
  searchedThreadsPageNumber: number;
  searchedThreadsOfTopicsPageNumber: number;
  topicId: string | null;
  threadPostSearchString: string | null;
  threadPostSearchId: string | null;
}

const initial: CommunityState = {
  fetching: false,
  topics: null,
  threads: null,
  archiveThreads: null,
  threadsForTopic: null,
  threadsPost: null,
  threadsPostSlug: null,
  threadsSearchedPost: null,
  searchedThreadsOfTopics: null,
  searchedThreads: null,
  allTopicsData: null,
  pageNumber: 1,
  threadsPageNumber: 1,
  threadsForTopicPageNumber: 1,
  archiveThreadsPageNumber: 1,
  searchedThreadsPageNumber: 1,
  searchedThreadsOfTopicsPageNumber: 1,
  topicId: null,
  threadPostSearchString: null,
  threadPostSearchId: null,
};

/** What the forum keeps in the store. */
export const communityReducers: Reducers<{ getCommunityScreenReducer: CommunityState }> = {
  getCommunityScreenReducer: sliceReducer(initial, {
    ...remoteCases(getTopics),
    ...remoteCases(getThreads),
    ...remoteCases(getAllTopics),
    CLEAR_PAYLOAD: ({ route }: { route: string }) => (route === "clearAll" ? initial : {}),
  }),
};

/** Empties what the word names: "clearAll" everything. */
export const clearPayload = (route: "clearAll") => ({ type: "CLEAR_PAYLOAD", route });

export { getAllTopics, getThreads, getTopics } from "./lists";
