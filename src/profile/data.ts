import type { ListDocument } from "../core/http";
import { type RemoteState, sliceReducer } from "../core/remote";

/** How a mentee sees themself, in percent; asked before and after the programme. */
export interface SelfAssessment {
  assessment_type: "entry_self_assessment" | "exit_self_assessment";
  self_awareness: number;
  pathway_insight: number;
  career_readiness: number;
  header: string;
  paragraph_summery: string;
  ending_statement: string;
  survey_responses: unknown;
}

/** What the profile keeps in the store beside the user's own records, which belong to the project. */
export const profileReducers = {
  changeMentorReducer: sliceReducer<{ fetching: boolean; error?: string }>({ fetching: false }, {}),
  getprofileBuilderSummaryReducer: sliceReducer<
    RemoteState<"getProfileBuilderSummaryPayload", ListDocument<SelfAssessment>>
  >({ fetching: false, getProfileBuilderSummaryPayload: null }, {}),
};
