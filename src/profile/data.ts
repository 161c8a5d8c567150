import type { ListDocument } from "../core/http";
import { type Reducers, type RemoteState, sliceReducer } from "../core/remote";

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

interface ProfileStates {
  changeMentorReducer: { fetching: boolean; error?: string };
  getprofileBuilderSummaryReducer: RemoteState<
    "getProfileBuilderSummaryPayload",
    ListDocument<SelfAssessment>
  >;
}

/** What the profile keeps in the store beside the user's own records, which belong to the project. */
export const profileReducers: Reducers<ProfileStates> = {
  changeMentorReducer: sliceReducer({ fetching: false }, {}),
  getprofileBuilderSummaryReducer: sliceReducer(
    { fetching: false, getProfileBuilderSummaryPayload: null },
    {},
  ),
};
