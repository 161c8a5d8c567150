import type { ListDocument, RecordDocument } from "../core/http";
import { type Reducers, type RemoteState, sliceReducer } from "../core/remote";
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

interface GoalsState {
  getPersonalGoalsDataReducer: PersonalGoalState;
  getProgrammeGoalsDataReducer: ProgrammeGoalsState;
  getGoalsNotesDataReducer: { fetching: boolean; error?: string };
  getOffBoardingsDataReducer: RemoteState<"getOffBoardingsRecapPayload", ListDocument<Recap>>;
  /** The picture is base64 text. */
  getOffBoardingCertificateReducer: RemoteState<
    "getOffBoardingCertificatePayload",
    RecordDocument<{ certificate_img: string }>
  >;
}

/** What goals, recap and off-boarding keep in the store. */
export const goalsReducers: Reducers<GoalsState> = {
  getPersonalGoalsDataReducer: sliceReducer({ fetching: false, getPersonalGoalsPayload: noRecords }, {}),
  getProgrammeGoalsDataReducer: sliceReducer(
    {
      fetching: false,
      getProgrammeGoalsPayload: noRecords,
      getProgrammePersonalGoalsPayload: noRecords,
    },
    {},
  ),
  getGoalsNotesDataReducer: sliceReducer({ fetching: false }, {}),
  getOffBoardingsDataReducer: sliceReducer({ fetching: false, getOffBoardingsRecapPayload: null }, {}),
  getOffBoardingCertificateReducer: sliceReducer(
    { fetching: false, getOffBoardingCertificatePayload: null },
    {},
  ),
};
