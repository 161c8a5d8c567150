// The forum: topics, threads and posts of a programme.

export { AddTopicOrThread } from "./editors/AddTopicOrThread";
export { QuickPost } from "./editors/QuickPost";
export { CommunitiesScreen } from "./entrance/CommunitiesScreen";
export { ThreadPost } from "./thread/ThreadPost";
export { SelectedTopicScreen } from "./topic/SelectedTopicScreen";
export type { EditorParams, PostEditorParams, ThreadParams } from "./ways";
