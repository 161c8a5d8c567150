import type { ListDocument } from "../core/http";
import { type RemoteState, sliceReducer } from "../core/remote";

/** What the profile keeps in the store beside the user's own records, which belong to the project. */
export const profileReducers = {
  changeMentorReducer: sliceReducer<{ fetching: boolean; error?: string }>({ fetching: false }, {}),
  getprofileBuilderSummaryReducer: sliceReducer<RemoteState<"getProfileBuilderSummaryPayload", ListDocument>>(
    { fetching: false, getProfileBuilderSummaryPayload: null },
    {},
  ),
};
