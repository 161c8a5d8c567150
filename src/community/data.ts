import type { Document, ListDocument, Resource } from "../core/http";
import { sliceReducer } from "../core/remote";

/** All active topics, each with its tick, and one tick for all of them. */
type TopicChoice = Omit<ListDocument, "data"> & {
  data?: (Resource & { isChecked?: boolean })[];
  selectAll?: { attributes?: { name?: string; isChecked?: boolean } };
};

interface CommunityState {
  fetching: boolean;
  topics: ListDocument | null;
  threads: ListDocument | null;
  archiveThreads: ListDocument | null;
  threadsForTopic: ListDocument | null;
  /** The open thread; its posts are the side records. */
  threadsPost: Document<Resource> | null;
  threadsPostSlug: string | null;
  threadsSearchedPost: ListDocument | null;
  searchedThreadsOfTopics: ListDocument | null;
  searchedThreads: ListDocument | null;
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

/** What the forum keeps in the store. */
export const communityReducers = {
  getCommunityScreenReducer: sliceReducer<CommunityState>(
    {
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
    },
    {},
  ),
};
