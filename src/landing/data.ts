/*
 * Gathers the reducers for the landing pages and the mentor's goodbye, and re-exports what the
 * rest of the app uses from this folder. Callers can thus import from here without knowing the
 * subfolders.
 */
import { type Reducers, type RemoteState, remoteReducer } from "../core/remote";
import { mentorGoodbyeReducer } from "./mentor/goodbye";
import { getGenericPageDetails } from "./project/genericPage";
import { getLandingPageDetails } from "./project/homePage";
import type { GenericPageDocument, LandingPageDocument } from "./records";

/**
 * The keys are the names under which the state is stored, so selectors depend on them.
 */
interface LandingState {
  getLandingPageDetailsReducer: RemoteState<"landingPageDetails", LandingPageDocument>;
  getGenericPageDetailsReducer: RemoteState<"genericPageDetails", GenericPageDocument>;
  /**
   * Taken from the reducer, so the type follows when its state changes.
   */
  mentorGoodbye: ReturnType<typeof mentorGoodbyeReducer>;
}

/** Dashboards aren't here: they are in the shared records. */
export const landingReducers: Reducers<LandingState> = {
  getLandingPageDetailsReducer: remoteReducer(getLandingPageDetails),
  getGenericPageDetailsReducer: remoteReducer(getGenericPageDetails),
  mentorGoodbye: mentorGoodbyeReducer,
};

export { getDashboardDetails, hasNewGoal, homeAhead } from "./dashboard/dashboardDetails";
export { useHomeReload } from "./home/useHomeReload";
export { updateMentorMenteeDashboardButtons } from "./mentor/dashboardRecords";
export { sayGoodbye } from "./mentor/goodbye";
export type { Mentee } from "./records";
export { landingRecords } from "./records";
