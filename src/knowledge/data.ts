import type { Document, ListDocument, RecordDocument } from "../core/http";
import { type Reducers, type RemoteState, remoteCases, sliceReducer } from "../core/remote";
import type { RootState } from "../core/state";
import { getAskGraduateDetail } from "./expertSettings";
import type {
  Article,
  Category,
  CategoryToFile,
  CategoryTree,
  ExpertAnswers,
  ExpertSettings,
  PickableArticle,
  SubmittedArticle,
} from "./records";

interface KnowledgeState {
  fetching: boolean;
  essentialCategoriesPayload: ListDocument<Category>;
  nonEssentialCategoriesPayload: ListDocument<Category> | [];
  articlesDataPayload: Document<PickableArticle> | null;
  relatedArticleDataPayload: ListDocument<Article> | null;
  /** One line for every article that the user picked for the chat. */
  copiedLink: string;
}

type CategoryPageState = RemoteState<"categoryPayload" | "subCategoryPayload", ListDocument<Category>> &
  RemoteState<"newsArticleCategoryPayload" | "articleCategoryPayload", ListDocument<Article>>;
type SearchState = RemoteState<"searchPayload", ListDocument<Article>> &
  RemoteState<"categorySearchPayload", ListDocument<Category>>;

interface ExpertsState {
  fetching: boolean;
  /** The project's settings; the experts are the side records. */
  getAskGraduateDetailsPayload: ListDocument<ExpertSettings> | null;
  graduateAnswerPayload: ExpertAnswers | null;
  activeData: ExpertAnswers | null;
  inActiveData: ExpertAnswers | null;
  sendQuestionGraduatePayload: RecordDocument | null;
  error?: string;
}

interface SubmissionState {
  fetching: boolean;
  submitArticleCategories: CategoryTree | null;
  filteredCategories: CategoryToFile[] | null;
  postArticles: RecordDocument | null;
  getMyPostedArticle: RecordDocument<SubmittedArticle> | null;
  patchMyPostedArticle: RecordDocument | null;
  patchMyPostedSectionArticle: RecordDocument | null;
  sectionArticles?: RecordDocument;
  error?: unknown;
}

interface KnowledgeStates {
  orvellKnowledgeReducer: KnowledgeState;
  orvellKnowledgeCategoryReducer: CategoryPageState;
  askGraduateCardReducer: ExpertsState;
  algoliaSearch: SearchState;
  getDataForSubmitArticleReducer: SubmissionState;
}

/** What the knowledge base, the experts and the project's materials keep in the store. */
export const knowledgeReducers: Reducers<KnowledgeStates> = {
  orvellKnowledgeReducer: sliceReducer(
    {
      fetching: false,
      essentialCategoriesPayload: {},
      nonEssentialCategoriesPayload: [],
      articlesDataPayload: null,
      relatedArticleDataPayload: null,
      copiedLink: "",
    },
    { CLEAR_ATTACHMENT_ARTICLES: () => ({ copiedLink: "" }) },
  ),
  orvellKnowledgeCategoryReducer: sliceReducer(
    {
      fetching: false,
      categoryPayload: null,
      subCategoryPayload: null,
      newsArticleCategoryPayload: null,
      articleCategoryPayload: null,
    },
    {},
  ),
  askGraduateCardReducer: sliceReducer(
    {
      fetching: false,
      getAskGraduateDetailsPayload: null,
      graduateAnswerPayload: null,
      activeData: null,
      inActiveData: null,
      sendQuestionGraduatePayload: null,
    },
    remoteCases(getAskGraduateDetail),
  ),
  algoliaSearch: sliceReducer({ fetching: false, searchPayload: null, categorySearchPayload: null }, {}),
  getDataForSubmitArticleReducer: sliceReducer(
    {
      fetching: false,
      submitArticleCategories: null,
      filteredCategories: null,
      postArticles: null,
      getMyPostedArticle: null,
      patchMyPostedArticle: null,
      patchMyPostedSectionArticle: null,
    },
    {},
  ),
};

/** One line for every article that the user picked for the chat. */
export const pickedArticles = (state: RootState) => state.orvellKnowledgeReducer.copiedLink;
/** The picked articles have gone out with a message. */
export const clearCopiedLinkMessage = () => ({ type: "CLEAR_ATTACHMENT_ARTICLES" });
export {
  type EventAndStory,
  getEventAndStoryDetails,
  getTrendingPost,
  type TrendingPost,
} from "./connection";
export { activeExperts, expertWord, getAskGraduateDetail, setAskGraduateVariables } from "./expertSettings";
export { getProjectMaterials } from "./materials";
