import type { ListDocument, RecordDocument } from "../core/http";
import { type RemoteState, sliceReducer } from "../core/remote";
import type { Goal, GoalStep, Records } from "./records";

const noRecords: Records<never> = { data: [], included: [] };

/** What a mentoring pair achieved. */
interface Recap {
  total_active_days: number;
  messages_exchanged: number;
  video_call_minutes: number;
}

interface PersonalGoalState {
  fetching: boolean;
  getPersonalGoalsPayload: Records<GoalStep>;
  error?: string;
}

interface ProgrammeGoalsState {
  fetching: boolean;
  getProgrammeGoalsPayload: Records<Goal>;
  /** Missing after the goals were loaded: then the first goal may open by itself. */
  getProgrammePersonalGoalsPayload?: Records<Goal & GoalStep>;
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
  getOffBoardingsDataReducer: sliceReducer<RemoteState<"getOffBoardingsRecapPayload", ListDocument<Recap>>>(
    { fetching: false, getOffBoardingsRecapPayload: null },
    {},
  ),
  getOffBoardingCertificateReducer: sliceReducer<
    // The picture is base64 text.
    RemoteState<"getOffBoardingCertificatePayload", RecordDocument<{ certificate_img: string }>>
  >({ fetching: false, getOffBoardingCertificatePayload: null }, {}),
};
