import type { ListDocument, RecordDocument } from "../core/http";
import { sliceReducer } from "../core/remote";

interface MentorProfileState {
  fetching: boolean;
  typeformMentorPayload: RecordDocument | null;
  userPaylaod: string | null;
  getFormMentorPayload: unknown;
  createTypeFormApiCall: boolean;
  projectMentorSFiltersPayload: ListDocument | null;
  error?: string;
}

interface MatchingState {
  fetching: boolean;
  matchingMentorPayload: RecordDocument | null;
  matchingPayload: RecordDocument | null;
  mentorPayload: RecordDocument | null;
  myMentorPayload: RecordDocument | null;
  error?: string;
}

/** Marks that screens leave for one another; unset until somebody leaves one. */
interface MatchingMarks {
  chooseYourMentor?: boolean;
  chooseAsMentor?: boolean;
  connectionOfSocket?: boolean;
  downloadIcon?: boolean;
  animation?: boolean;
  screenName?: string;
}

/** What matching mentees with mentors keeps in the store. */
export const matchingReducers = {
  typeformMentorDataReducer: sliceReducer<MentorProfileState>(
    {
      fetching: false,
      typeformMentorPayload: null,
      userPaylaod: null,
      getFormMentorPayload: null,
      createTypeFormApiCall: false,
      projectMentorSFiltersPayload: null,
    },
    {},
  ),
  typeformMenteeDataReducer: sliceReducer<MatchingState>(
    {
      fetching: false,
      matchingMentorPayload: null,
      matchingPayload: null,
      mentorPayload: null,
      myMentorPayload: null,
    },
    {},
  ),
  menteeMentorReducer: sliceReducer<MatchingMarks>({}, {}),
};
