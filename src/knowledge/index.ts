// The knowledge base, the project's experts and its materials.

export { ArticleList } from "./articles/ArticleList";
export { CategoryScreen } from "./articles/CategoryScreen";
export type { ArticleParams, CategoryParams, KnowledgeParams } from "./articles/useWays";
export type { AskParams } from "./experts/AskTheGuruScreen";
export { AskTheGuruScreen } from "./experts/AskTheGuruScreen";
export type { ExpertParams } from "./experts/ExpertDetailsScreen";
export { ExpertDetailsScreen } from "./experts/ExpertDetailsScreen";
export { ProjectResourcesScreen } from "./materials/ProjectResourcesScreen";
export { OrvellKnowledgeScreen } from "./OrvellKnowledgeScreen";
export { SubmitArticle } from "./submission/SubmitArticle";
export { ViewMyArticle } from "./submission/ViewMyArticle";
