import { firstRecord, type RecordDocument } from "../core/http";
import { type Reducers, type RemoteState, remoteCases, type Slice, sliceReducer } from "../core/remote";
import type { RootState } from "../core/state";
import { getGenericPageDetails } from "./project/genericPage";
import { getLandingPageDetails } from "./project/landingPage";
import type {
  DashboardDocument,
  GenericPageDocument,
  LandingPageDocument,
  MentorDashboardDocument,
} from "./records";

const genericPage: Slice<RemoteState<"genericPageDetails", GenericPageDocument>> = sliceReducer(
  { fetching: false, genericPageDetails: null },
  remoteCases(getGenericPageDetails),
);

interface LandingState {
  getLandingPageDetailsReducer: RemoteState<"landingPageDetails", LandingPageDocument>;
  getGenericPageDetailsReducer: RemoteState<"genericPageDetails", GenericPageDocument>;
  getGenericPageDetails: RemoteState<"genericPageDetails", GenericPageDocument>;
  getDashboardDataReducer: RemoteState<"getDashboardPayload", DashboardDocument>;
  getMentorDashboardDetailsReducer: RemoteState<"getMentorDashboardPayload", MentorDashboardDocument>;
  getTavoraBuddyMessageReducer: RemoteState<"getTavoraBuddyMessagePayload", RecordDocument>;
}

/** What the landing pages and dashboards keep in the store. */
export const landingReducers: Reducers<LandingState> = {
  getLandingPageDetailsReducer: sliceReducer(
    { fetching: false, landingPageDetails: null },
    remoteCases(getLandingPageDetails),
  ),
  getGenericPageDetailsReducer: genericPage,
  getGenericPageDetails: genericPage,
  getDashboardDataReducer: sliceReducer({ fetching: false, getDashboardPayload: null }, {}),
  getMentorDashboardDetailsReducer: sliceReducer({ fetching: false, getMentorDashboardPayload: null }, {}),
  getTavoraBuddyMessageReducer: sliceReducer({ fetching: false, getTavoraBuddyMessagePayload: null }, {}),
};

/** A new goal waits for the mentee on the dashboard. */
export const hasNewGoal = (state: RootState) =>
  firstRecord(state.getDashboardDataReducer.getDashboardPayload)?.attributes?.show_goal_unlocked === true;

export { useHomeReload } from "./home/useHomeReload";
export { getHomePage } from "./project/landingPage";
