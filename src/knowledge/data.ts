import type { ListDocument } from "../core/http";
import { type Reducers, type RemoteState, remoteReducer } from "../core/remote";
import { getAskGraduateDetail } from "./experts/expertSettings";
import { type Drafts, questionDraftsReducer } from "./experts/questions";
import type { ExpertSettings } from "./records";

interface KnowledgeStates {
  askGraduateCardReducer: RemoteState<"getAskGraduateDetailsPayload", ListDocument<ExpertSettings>>;
  questionDrafts: Drafts;
}

/** The project's settings for its experts, who are the side records, and questions to them. All else stands in lists. */
export const knowledgeReducers: Reducers<KnowledgeStates> = {
  askGraduateCardReducer: remoteReducer(getAskGraduateDetail),
  questionDrafts: questionDraftsReducer,
};

export {
  type EventAndStory,
  getEventAndStoryDetails,
  getTrendingPost,
  type TrendingPost,
} from "./connection";
export {
  activeExperts,
  expertWord,
  getAskGraduateDetail,
  setAskGraduateVariables,
  wordForExperts,
} from "./experts/expertSettings";
export { getProjectMaterials } from "./materials/materials";
