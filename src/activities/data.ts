import type { ListDocument, RecordDocument } from "../core/http";
import { type Reducers, type RemoteState, sliceReducer } from "../core/remote";
import type { Activity, AnswerOption, Assignment, Attempt, Question, Run } from "./records";

interface MenteeActivitiesState {
  fetching: boolean;
  /** The mentee's runs by activity id. */
  projectUserActivityPayload: Record<string, Partial<Run>> | null;
  newprojectUserActivityPayload: ListDocument<Run> | null;
  projectUserActivityQuestionPayload: ListDocument<Run> | null;
  activityHeaderData: { activityData?: Activity } | null;
  currentQuestionPayload: ListDocument<Attempt> | null;
  questionData: { question?: Question; answers?: AnswerOption[] } | null;
  /** False while an answer is on its way. */
  enablebackButton: boolean;
}

interface MentorActivitiesState {
  fetching: boolean;
  /** Titles of the reviewed activity's categories. */
  categories: string[];
  activityHeaderData: { activityData?: Activity } | null;
  projectUserMentorActivitiesQuestionPayload: RecordDocument<Run> | null;
}

interface AssignmentsState {
  /** While the upload waits for a yes. */
  backPress: boolean;
}

interface ActivitiesState {
  getAssignmentDataReducer: AssignmentsState;
  uploadAssignmentFileReducer: RemoteState<"getAssignmentFilePayload", RecordDocument<Assignment>>;
  menteeActivities: MenteeActivitiesState;
  mentorActivities: MentorActivitiesState;
}

/** What activities and assignments keep in the store. */
export const activitiesReducers: Reducers<ActivitiesState> = {
  getAssignmentDataReducer: sliceReducer({ backPress: false }, {}),
  uploadAssignmentFileReducer: sliceReducer({ fetching: false, getAssignmentFilePayload: null }, {}),
  menteeActivities: sliceReducer(
    {
      fetching: false,
      projectUserActivityPayload: null,
      newprojectUserActivityPayload: null,
      projectUserActivityQuestionPayload: null,
      activityHeaderData: null,
      currentQuestionPayload: null,
      questionData: null,
      enablebackButton: true,
    },
    {},
  ),
  mentorActivities: sliceReducer(
    {
      fetching: false,
      categories: [],
      activityHeaderData: null,
      projectUserMentorActivitiesQuestionPayload: null,
    },
    {},
  ),
};
export { getMenteeActivities, getProjectUserActivities } from "./ownActivities";
export { getProjectUserActivitiesMentor } from "./reviewableActivities";
