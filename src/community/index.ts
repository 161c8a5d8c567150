// The forum: topics, threads and posts of a programme.
export { CommunitiesScreen } from "./CommunitiesScreen";
