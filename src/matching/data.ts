import type { RecordDocument } from "../core/http";
import { type Reducers, remoteCases, sliceReducer } from "../core/remote";
import type { RootState } from "../core/state";
import { chatBot, mentorProfile } from "./ownMentor";
import type {
  FormDefinition,
  MentorListDocument,
  MentorProfileDocument,
  ProposedMentorsDocument,
} from "./records";

interface MentorProfileState {
  fetching: boolean;
  typeformMentorPayload: MentorProfileDocument | null;
  /** The form that the mentor had to fill in when the profile was loaded. */
  userPaylaod?: string | null;
  getFormMentorPayload: FormDefinition | null;
  /** A profile is being created, or was. */
  createTypeFormApiCall: boolean;
  projectMentorSFiltersPayload: MentorListDocument | null;
  error?: string;
}

interface MatchingState {
  fetching: boolean;
  matchingMentorPayload: ProposedMentorsDocument | null;
  matchingPayload: RecordDocument<{ channel_id: number }> | null;
  /** The mentor of the open channel. */
  mentorPayload: RecordDocument | null;
  /** The mentee's own mentor, with the person and the profile beside the membership. */
  myMentorPayload: RecordDocument | null;
  error?: string;
}

interface MatchingStates {
  typeformMentorDataReducer: MentorProfileState;
  typeformMenteeDataReducer: MatchingState;
}

/** What matching mentees with mentors keeps in the store. */
export const matchingReducers: Reducers<MatchingStates> = {
  typeformMentorDataReducer: sliceReducer(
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
  typeformMenteeDataReducer: sliceReducer(
    {
      fetching: false,
      matchingMentorPayload: null,
      matchingPayload: null,
      mentorPayload: null,
      myMentorPayload: null,
    },
    { ...remoteCases(chatBot), ...remoteCases(mentorProfile) },
  ),
};

export { chatBot, isMentorKnown, mentorBiography, mentorProfile } from "./ownMentor";

/** Whether the mentor's matching profile has gone to review; undefined while there is none or it isn't loaded. */
export const isProfileSubmitted = (state: RootState) =>
  state.typeformMentorDataReducer.typeformMentorPayload?.data?.attributes?.submit_for_review;
