import { Endpoints } from "../../core/Endpoints";
import {
  ApiClient,
  firstRecord,
  firstTitle,
  type ListDocument,
  type MessageChoice,
  type RecordDocument,
  requestBody,
  titleGiven,
  withRecord,
} from "../../core/http";
import { sharedRecords } from "../../core/lists";
import { knownProjectId, projectUserId } from "../../core/project";
import { madeOnce, remoteAction, type Trace } from "../../core/remote";
import { Strings } from "../../core/texts";
import type { Attempt, Run } from "../records";
import type { Answer } from "./answers";

const beside = "include=activity.categories,attempted_questions,activity.attached_activities";

/** The signed-in mentee's run of an activity, with its current question. */
export const getProjectUserActivitiesQuestion = remoteAction("GET_PROJECT_USER_ACTIVITIES_QUESTION", {
  async call(activityId: number, tools) {
    const [mentee, project] = [projectUserId(tools.getState()) ?? "", await knownProjectId(tools)];
    const filters =
      `filter[activity]=${activityId}&filter[project_user]=${encodeURIComponent(mentee)}` +
      `&filter[active_project_activities]&filter[assigned]=${activityId},${encodeURIComponent(project)}`;
    return ApiClient.httpGet<ListDocument<Run>>(
      `${Endpoints.PROJECT_USER_ACTIVITIES}?${filters}&${beside}&page[number]=1&page[size]=10`,
    );
  },
  accept: (list) => void withRecord({ data: firstRecord(list) }),
  members: sharedRecords,
  message: firstTitle,
});

/** Any run that the user may see, by the run's id. */
export const getProjectUserMentorActivitiesQuestion = remoteAction(
  "GET_PROJECT_USER_MENTOR_ACTIVITIES_QUESTION",
  {
    call: (runId: string) =>
      ApiClient.httpGet<RecordDocument<Run>>(
        `${Endpoints.PROJECT_USER_ACTIVITIES}/${encodeURIComponent(runId)}?${beside}`,
      ),
    accept: withRecord,
    members: sharedRecords,
    message: firstTitle,
  },
);

interface Place {
  runId: string;
  questionId: string | number;
}

/** The question with its answer; no record if nobody has opened it in this run. */
export const getActivityCurrentQuestion = remoteAction("GET_ATTEMPTED_QUESTION", {
  call: ({ runId, questionId }: Place) =>
    // Despite its name, the activity filter takes the id of the run.
    ApiClient.httpGet<ListDocument<Attempt>>(
      `${Endpoints.ATTEMPTED_QUESTIONS}?filter[activity]=${encodeURIComponent(runId)}` +
        `&filter[question]=${encodeURIComponent(questionId)}`,
    ),
  message: firstTitle,
});

export const postStartQuestionApi = remoteAction("POST_START_QUESTION", {
  call: ({ runId, questionId }: Place) =>
    ApiClient.httpPost<RecordDocument<Attempt>>(
      Endpoints.ATTEMPTED_QUESTIONS,
      requestBody("attempted_questions", { project_user_activity_id: runId, question_id: questionId }),
    ),
  message: firstTitle,
});

const linkRefused =
  "translation missing: en.activerecord.errors.models.attempted_question.attributes.answer.not_allowed_links";
/** True if the activity was deleted since it was opened. */
export const isGone = (reason: unknown) => titleGiven(reason) === "Activity not found or has been deleted";
const refusal: MessageChoice = (reason) => {
  if (isGone(reason)) return undefined;
  return titleGiven(reason) === linkRefused ? Strings.ACTIVITIES_SCREEN.ERROR_MESSAGE_4 : firstTitle(reason);
};

interface Answered extends Place {
  attemptId: string;
  answer: Answer;
}
const answerQuestion = remoteAction("PATCH_ATTEMPTED_QUESTION", {
  call: ({ attemptId, answer }: Answered) =>
    ApiClient.httpPatch<RecordDocument<Attempt>>(
      `${Endpoints.ATTEMPTED_QUESTIONS}/${encodeURIComponent(attemptId)}`,
      requestBody("attempted_questions", answer, attemptId),
    ),
});
export const patchAttemptedQuestionApi = madeOnce(
  answerQuestion,
  ({ attemptId, answer, ...place }): Trace<RecordDocument<Attempt>, "open"> => ({
    place: `attempt ${attemptId}`,
    what: JSON.stringify(answer),
    // Only questions without an accepted answer can be answered.
    mark: async () => "open",
    since: () => async (dispatch) => {
      const attempt = firstRecord(await dispatch(getActivityCurrentQuestion(place)));
      return attempt?.attributes?.state === "completed" ? { data: attempt } : undefined;
    },
  }),
  refusal,
);

export const patchProjectUserApi = remoteAction("PATCH_PROJECT_USER_API", {
  call: ({ runId, questionId }: Place) =>
    ApiClient.httpPatch<RecordDocument<Run>>(
      `${Endpoints.PROJECT_USER_ACTIVITIES}/${encodeURIComponent(runId)}`,
      requestBody("project_user_activities", { progress: questionId }, runId),
    ),
  message: firstTitle,
});
