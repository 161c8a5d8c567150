import type { ListDocument, RecordDocument, Resource } from "../core/http";
import { type RemoteState, sliceReducer } from "../core/remote";

/** A list document of which only the records are kept. */
interface Records {
  data: Resource[];
  included: Resource[];
}
const noRecords: Records = { data: [], included: [] };

interface PersonalGoalState {
  fetching: boolean;
  getPersonalGoalsPayload: Records;
  error?: string;
}

interface ProgrammeGoalsState {
  fetching: boolean;
  getProgrammeGoalsPayload: Records;
  /** Missing after the goals were loaded: then the first goal may open by itself. */
  getProgrammePersonalGoalsPayload?: Records;
  error?: string;
}

/** What goals, recap and off-boarding keep in the store. */
export const goalsReducers = {
  getPersonalGoalsDataReducer: sliceReducer<PersonalGoalState>(
    { fetching: false, getPersonalGoalsPayload: noRecords },
    {},
  ),
  getProgrammeGoalsDataReducer: sliceReducer<ProgrammeGoalsState>(
    {
      fetching: false,
      getProgrammeGoalsPayload: noRecords,
      getProgrammePersonalGoalsPayload: noRecords,
    },
    {},
  ),
  getGoalsNotesDataReducer: sliceReducer<{ fetching: boolean; error?: string }>({ fetching: false }, {}),
  getOffBoardingsDataReducer: sliceReducer<RemoteState<"getOffBoardingsRecapPayload", ListDocument>>(
    { fetching: false, getOffBoardingsRecapPayload: null },
    {},
  ),
  getOffBoardingCertificateReducer: sliceReducer<
    RemoteState<"getOffBoardingCertificatePayload", RecordDocument<{ certificate_img: string }>>
  >({ fetching: false, getOffBoardingCertificatePayload: null }, {}),
};
