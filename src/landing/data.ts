import type { ListDocument, RecordDocument } from "../core/http";
import { type RemoteState, sliceReducer } from "../core/remote";

const genericPage = sliceReducer<RemoteState<"genericPageDetails", ListDocument>>(
  { fetching: false, genericPageDetails: null },
  {},
);

/** What the landing pages and dashboards keep in the store. */
export const landingReducers = {
  getLandingPageDetailsReducer: sliceReducer<RemoteState<"landingPageDetails", ListDocument>>(
    { fetching: false, landingPageDetails: null },
    {},
  ),
  getGenericPageDetailsReducer: genericPage,
  getGenericPageDetails: genericPage,
  getDashboardDataReducer: sliceReducer<RemoteState<"getDashboardPayload", ListDocument>>(
    { fetching: false, getDashboardPayload: null },
    {},
  ),
  getMentorDashboardDetailsReducer: sliceReducer<RemoteState<"getMentorDashboardPayload", ListDocument>>(
    { fetching: false, getMentorDashboardPayload: null },
    {},
  ),
  getTavoraBuddyMessageReducer: sliceReducer<RemoteState<"getTavoraBuddyMessagePayload", RecordDocument>>(
    { fetching: false, getTavoraBuddyMessagePayload: null },
    {},
  ),
};
