// The knowledge base, the project's experts and its materials.

export { ArticleList } from "./articles/ArticleList";
export { CategoryScreen } from "./articles/CategoryScreen";
export { OrvellKnowledgeScreen } from "./OrvellKnowledgeScreen";
