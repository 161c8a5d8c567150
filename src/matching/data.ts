import type { RecordDocument } from "../core/http";
import { type Reducers, remoteCases, sliceReducer } from "../core/remote";
import { postMatch } from "./choosing/match";
import { postMentorunaviable } from "./choosing/proposals";
import {
  createMentorProfile,
  getFormMentorData,
  getMentorProfile,
  submittypeformData,
} from "./mentorForm/mentorProfile";
import { chatBot, mentorProfile } from "./ownMentor";
import type {
  FormDefinition,
  MatchDocument,
  MentorProfileDocument,
  ProposedMentorsDocument,
} from "./records";

interface MentorProfileState {
  fetching: boolean;
  typeformMentorPayload: MentorProfileDocument | null;
  getFormMentorPayload: FormDefinition | null;
  /** True once the request for the mentor's first profile has been sent. */
  createTypeFormApiCall: boolean;
  error?: string;
}

interface MatchingState {
  fetching: boolean;
  matchingMentorPayload: ProposedMentorsDocument | null;
  matchingPayload: MatchDocument | null;
  /** The mentor of the open channel. */
  mentorPayload: RecordDocument | null;
  /** The mentee's own mentor: the membership, with user and profile included. */
  myMentorPayload: RecordDocument | null;
  error?: string;
}

interface MatchingStates {
  typeformMentorDataReducer: MentorProfileState;
  typeformMenteeDataReducer: MatchingState;
}

export const matchingReducers: Reducers<MatchingStates> = {
  typeformMentorDataReducer: sliceReducer(
    {
      fetching: false,
      typeformMentorPayload: null,
      getFormMentorPayload: null,
      createTypeFormApiCall: false,
    },
    {
      ...remoteCases(getMentorProfile),
      ...remoteCases(getFormMentorData),
      ...remoteCases(submittypeformData),
      ...remoteCases(createMentorProfile, {
        onRequest: { createTypeFormApiCall: true },
        onFail: { createTypeFormApiCall: false },
      }),
    },
  ),
  typeformMenteeDataReducer: sliceReducer(
    {
      fetching: false,
      matchingMentorPayload: null,
      matchingPayload: null,
      mentorPayload: null,
      myMentorPayload: null,
    },
    {
      ...remoteCases(postMentorunaviable),
      ...remoteCases(postMatch),
      ...remoteCases(chatBot),
      ...remoteCases(mentorProfile),
    },
  ),
};

export { isProfileSubmitted, needsMentorProfile, typeformMentorData } from "./mentorForm/mentorProfile";
export { chatBot, isMentorKnown, mentorBiography, mentorProfile } from "./ownMentor";
export { matchingRecords } from "./records";
export { isOutOfMentors, sayThatMentorsWillCome } from "./topUp";
