import type { ListDocument } from "../core/http";
import { type Reducers, type RemoteState, remoteReducer } from "../core/remote";
import { getAskGraduateDetail } from "./experts/expertSettings";
import type { ExpertSettings } from "./records";

interface KnowledgeStates {
  askGraduateCardReducer: RemoteState<"getAskGraduateDetailsPayload", ListDocument<ExpertSettings>>;
}

/** The project's settings for its experts, with the experts as included records. Everything else is in lists. */
export const knowledgeReducers: Reducers<KnowledgeStates> = {
  askGraduateCardReducer: remoteReducer(getAskGraduateDetail),
};

export {
  activeExperts,
  expertSettings,
  expertWord,
  getAskGraduateDetail,
  setAskGraduateVariables,
  wordForExperts,
} from "./experts/expertSettings";
export { getProjectMaterials } from "./materials/materials";
export { knowledgeRecords } from "./records";
