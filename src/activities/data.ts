import type { ListDocument, RecordDocument } from "../core/http";
import type { PersonAttributes } from "../core/project";
import { type Reducers, type RemoteState, sliceReducer } from "../core/remote";
import type { Activity, AnswerOption, Assignment, Attempt, Question, Run } from "./records";

type ById<Attributes> = Record<string, Partial<Attributes>>;

interface MenteeActivitiesState {
  fetching: boolean;
  /** Null between clearing the list and the next page. */
  activities: Activity[] | null;
  /** Titles by category id. */
  categories: Record<string, string>;
  menteeDataPageNumber: number;
  recordCount: number;
  /** The mentee's runs by activity id. */
  projectUserActivityPayload: ById<Run> | null;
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
  mentorDataPageNumber: number;
  /** The runs to review by activity id. */
  projectUserMentorActivityPayload: ById<Run & { id: string }> | null;
  projectUserData: ById<{ user_id: string | number }> | null;
  userData: ById<PersonAttributes> | null;
  activitiesMentor: Activity[];
  /** Titles of the reviewed activity's categories. */
  categories: string[];
  activityHeaderData: { activityData?: Activity } | null;
  mentorRecordCount: number;
  projectUserMentorActivitiesQuestionPayload: RecordDocument<Run> | null;
}

interface AssignmentsState {
  fetching: boolean;
  getAssignmentPayload: ListDocument<Assignment> | null;
  pageNumber: number;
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
  getAssignmentDataReducer: sliceReducer(
    { fetching: false, getAssignmentPayload: null, pageNumber: 1, backPress: false },
    {},
  ),
  uploadAssignmentFileReducer: sliceReducer({ fetching: false, getAssignmentFilePayload: null }, {}),
  menteeActivities: sliceReducer(
    {
      fetching: false,
      activities: [],
      categories: {},
      menteeDataPageNumber: 1,
      recordCount: 0,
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
      mentorDataPageNumber: 1,
      projectUserMentorActivityPayload: null,
      projectUserData: null,
      userData: null,
      activitiesMentor: [],
      categories: [],
      activityHeaderData: null,
      mentorRecordCount: 0,
      projectUserMentorActivitiesQuestionPayload: null,
    },
    {},
  ),
};
export {
  getMenteeActivities,
  getProjectUserActivities,
  resetActivitiesData,
  resetActivitiesDataMentor,
} from "./ownActivities";
export { getProjectUserActivitiesMentor } from "./reviewableActivities";
