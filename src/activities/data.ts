import type { ListDocument, RecordDocument, Resource } from "../core/http";
import { sliceReducer } from "../core/remote";

type Attributes = Record<string, unknown>;

interface MenteeActivitiesState {
  fetching: boolean;
  /** Null between clearing the list and the next page. */
  activities: Resource[] | null;
  /** Titles by category id. */
  categories: Record<string, string>;
  menteeDataPageNumber: number;
  recordCount: number;
  /** The mentee's runs by activity id. */
  projectUserActivityPayload: Record<string, Attributes> | null;
  newprojectUserActivityPayload: ListDocument | null;
  projectUserActivityQuestionPayload: ListDocument | null;
  activityHeaderData: { activityData?: Resource } | null;
  currentQuestionPayload: ListDocument | null;
  questionData: { question?: Resource; answers?: Resource[] } | null;
  enablebackButton: boolean;
}

interface MentorActivitiesState {
  fetching: boolean;
  mentorDataPageNumber: number;
  /** The runs to review by activity id. */
  projectUserMentorActivityPayload: Record<string, Attributes> | null;
  projectUserData: Record<string, Attributes> | null;
  userData: Record<string, Attributes> | null;
  activitiesMentor: Resource[];
  /** Titles of the reviewed activity's categories. */
  categories: string[];
  activityHeaderData: { activityData?: Resource } | null;
  mentorRecordCount: number;
  projectUserMentorActivitiesQuestionPayload: RecordDocument | null;
}

interface AssignmentsState {
  fetching: boolean;
  getAssignmentPayload: ListDocument | null;
  pageNumber: number;
  /** While the upload waits for a yes. */
  backPress: boolean;
}

/** What activities and assignments keep in the store. */
export const activitiesReducers = {
  getAssignmentDataReducer: sliceReducer<AssignmentsState>(
    { fetching: false, getAssignmentPayload: null, pageNumber: 1, backPress: false },
    {},
  ),
  uploadAssignmentFileReducer: sliceReducer<{
    fetching: boolean;
    getAssignmentFilePayload: RecordDocument | null;
  }>({ fetching: false, getAssignmentFilePayload: null }, {}),
  menteeActivities: sliceReducer<MenteeActivitiesState>(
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
  mentorActivities: sliceReducer<MentorActivitiesState>(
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
