import type { ListDocument, RecordDocument, Resource } from "../core/http";
import { type RemoteState, sliceReducer } from "../core/remote";

interface KnowledgeState {
  fetching: boolean;
  /** All featured pages loaded so far as one document. */
  featuredArticlesPayload: ListDocument;
  /** What the home screen lists: featured articles, or the two documents of categories. */
  orvellKnowledgePayload: ListDocument | { data: ListDocument[] } | null;
  essentialCategoriesPayload: ListDocument;
  nonEssentialCategoriesPayload: ListDocument | [];
  articlesDataPayload: RecordDocument | null;
  relatedArticleDataPayload: ListDocument | null;
  /** One line for every article that the user picked for the chat. */
  copiedLink: string;
}

type CategoryPayload =
  "categoryPayload" | "subCategoryPayload" | "newsArticleCategoryPayload" | "articleCategoryPayload";

interface ExpertsState {
  fetching: boolean;
  /** The project's settings; the experts are the side records. */
  getAskGraduateDetailsPayload: ListDocument | null;
  graduateAnswerPayload: ListDocument | null;
  activeData: ListDocument | null;
  inActiveData: ListDocument | null;
  sendQuestionGraduatePayload: RecordDocument | null;
  error?: string;
}

type Ticked = Resource & { isChecked?: boolean };
interface SubmissionState {
  fetching: boolean;
  /** Categories, their sub-categories as side records, and one tick for all of them. */
  submitArticleCategories:
    | (Omit<ListDocument, "included"> & { included?: Ticked[]; selectAll?: Ticked })
    | null;
  filteredCategories: Ticked[] | null;
  getMyArticles: ListDocument | null;
  postArticles: RecordDocument | null;
  getMyPostedArticle: RecordDocument | null;
  patchMyPostedArticle: RecordDocument | null;
  patchMyPostedSectionArticle: RecordDocument | null;
  sectionArticles?: RecordDocument;
  error?: unknown;
}

/** What the knowledge base, the experts and the project's materials keep in the store. */
export const knowledgeReducers = {
  orvellKnowledgeReducer: sliceReducer<KnowledgeState>(
    {
      fetching: false,
      featuredArticlesPayload: { data: [], included: [] },
      orvellKnowledgePayload: null,
      essentialCategoriesPayload: {},
      nonEssentialCategoriesPayload: [],
      articlesDataPayload: null,
      relatedArticleDataPayload: null,
      copiedLink: "",
    },
    {},
  ),
  orvellKnowledgeCategoryReducer: sliceReducer<RemoteState<CategoryPayload, ListDocument>>(
    {
      fetching: false,
      categoryPayload: null,
      subCategoryPayload: null,
      newsArticleCategoryPayload: null,
      articleCategoryPayload: null,
    },
    {},
  ),
  askGraduateCardReducer: sliceReducer<ExpertsState>(
    {
      fetching: false,
      getAskGraduateDetailsPayload: null,
      graduateAnswerPayload: null,
      activeData: null,
      inActiveData: null,
      sendQuestionGraduatePayload: null,
    },
    {},
  ),
  getTrendingPostReducer: sliceReducer<RemoteState<"getTrendingPostPayload", ListDocument>>(
    { fetching: false, getTrendingPostPayload: null },
    {},
  ),
  algoliaSearch: sliceReducer<RemoteState<"searchPayload" | "categorySearchPayload", ListDocument>>(
    { fetching: false, searchPayload: null, categorySearchPayload: null },
    {},
  ),
  getDataForSubmitArticleReducer: sliceReducer<SubmissionState>(
    {
      fetching: false,
      submitArticleCategories: null,
      filteredCategories: null,
      getMyArticles: null,
      postArticles: null,
      getMyPostedArticle: null,
      patchMyPostedArticle: null,
      patchMyPostedSectionArticle: null,
    },
    {},
  ),
  getEventStoryDetailReducer: sliceReducer<RemoteState<"getEventStoryDetailPayload", ListDocument>>(
    { fetching: false, getEventStoryDetailPayload: null },
    {},
  ),
  getProjectMaterial: sliceReducer<{ fetching: boolean; projectMaterialPayload: ListDocument | [] }>(
    { fetching: true, projectMaterialPayload: [] },
    {},
  ),
};
