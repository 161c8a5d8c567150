import type { RecordDocument } from "../core/http";
import { type RemoteState, sliceReducer } from "../core/remote";
import type {
  DashboardDocument,
  GenericPageDocument,
  LandingPageDocument,
  MentorDashboardDocument,
} from "./records";

const genericPage = sliceReducer<RemoteState<"genericPageDetails", GenericPageDocument>>(
  { fetching: false, genericPageDetails: null },
  {},
);

/** What the landing pages and dashboards keep in the store. */
export const landingReducers = {
  getLandingPageDetailsReducer: sliceReducer<RemoteState<"landingPageDetails", LandingPageDocument>>(
    { fetching: false, landingPageDetails: null },
    {},
  ),
  getGenericPageDetailsReducer: genericPage,
  getGenericPageDetails: genericPage,
  getDashboardDataReducer: sliceReducer<RemoteState<"getDashboardPayload", DashboardDocument>>(
    { fetching: false, getDashboardPayload: null },
    {},
  ),
  getMentorDashboardDetailsReducer: sliceReducer<
    RemoteState<"getMentorDashboardPayload", MentorDashboardDocument>
  >({ fetching: false, getMentorDashboardPayload: null }, {}),
  getTavoraBuddyMessageReducer: sliceReducer<RemoteState<"getTavoraBuddyMessagePayload", RecordDocument>>(
    { fetching: false, getTavoraBuddyMessagePayload: null },
    {},
  ),
};
