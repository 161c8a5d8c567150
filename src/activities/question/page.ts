import {
  firstRecord,
  included,
  isEmptyList,
  type ListDocument,
  type Resource,
  withRecord,
} from "../../core/http";
import { recordOf } from "../../core/lists";
import { errorHandler } from "../../core/messages";
import { within } from "../../core/running";
import type { Thunk } from "../../core/state";
import { getProjectUserActivitiesMentor, reloadActivities } from "../list/activities";
import type { AnswerOption, Attempt, Question, Run } from "../records";
import { type Answer, stopWordMessage } from "./answers";
import {
  getActivityCurrentQuestion,
  getProjectUserMentorActivitiesQuestion,
  patchAttemptedQuestionApi,
  patchProjectUserApi,
  postStartQuestionApi,
} from "./questions";

/** A question of a run with its answer. Loaded and replaced as a whole, so that the parts always match. */
export interface QuestionPage {
  runId: string;
  run: Partial<Run>;
  question: Partial<Question>;
  options: AnswerOption[];
  /** Missing until somebody has opened the question in this run. */
  attemptId?: string;
  attempt: Partial<Attempt>;
}

function pageOf(
  { id = "", attributes: run = {} }: Resource<Run>,
  asked: ListDocument<Attempt>,
): QuestionPage {
  const attempt = firstRecord(asked);
  return {
    runId: id,
    run,
    question: included(asked, "activity_questions")[0]?.attributes ?? {},
    options: [...included(asked, "activity_answers")],
    attemptId: attempt?.id,
    attempt: attempt?.attributes ?? {},
  };
}

type LoadRun = () => Thunk<Promise<Resource<Run>>>;

/** Loads a run's current question. For the run's own mentee, this also creates the attempt. */
export const loadPage =
  (loadRun: LoadRun, { opens }: { opens: boolean }): Thunk<Promise<QuestionPage>> =>
  async (dispatch) => {
    const run = await dispatch(loadRun());
    const place = { runId: run.id ?? "", questionId: run.attributes?.current_question_id ?? "" };
    let asked = await dispatch(getActivityCurrentQuestion(place));
    if (opens && isEmptyList(asked)) {
      await dispatch(postStartQuestionApi(place));
      asked = await dispatch(getActivityCurrentQuestion(place));
    }
    // Without a question and an attempt there is nowhere to send an answer.
    if (opens) {
      withRecord({ data: firstRecord(asked) });
      withRecord({ data: included(asked, "activity_questions")[0] });
    }
    return pageOf(run, asked);
  };

/**
 * Deep links and conversations open a run without the list, which is the only response that includes the activities. So
 * this searches the list's pages.
 */
const findActivity =
  (id: number | undefined): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isMissing = () => !recordOf(getState(), "activities", id);
    if (isMissing()) await dispatch(getProjectUserActivitiesMentor.open());
    while (isMissing() && (await dispatch(getProjectUserActivitiesMentor.next())));
  };
const secondsForActivity = 3;

/** A run for review by somebody else than its mentee. */
export const reviewedRun =
  (id: string): Thunk<Promise<Resource<Run>>> =>
  async (dispatch) => {
    const run = withRecord(await dispatch(getProjectUserMentorActivitiesQuestion(id))).data ?? {};
    const search = dispatch(findActivity(run.attributes?.activity_id)).catch(() => undefined);
    await within(secondsForActivity, search);
    return run;
  };

export const moveTo = ({ runId }: QuestionPage, questionId: string | number) =>
  patchProjectUserApi({ runId, questionId });

/** Sends an answer. Returns the updated page if it was rejected, undefined if it was accepted. */
export const sendAnswer =
  (page: QuestionPage, answer: Answer): Thunk<Promise<QuestionPage | undefined>> =>
  async (dispatch) => {
    const { runId, run, attemptId = "" } = page;
    const questionId = run.current_question_id ?? "";
    const { data } = await dispatch(patchAttemptedQuestionApi({ runId, questionId, attemptId, answer }));
    if (data?.attributes?.state !== "rejected") return undefined;
    const attempt = { ...page.attempt, ...data.attributes };
    dispatch(errorHandler(stopWordMessage(attempt.stopwords)));
    return { ...page, attempt };
  };

/** After the last answer, sets the run back to its first question. Returns whether all answers were accepted. */
export const finishRun =
  (page: QuestionPage): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { first_question_id: first } = page.run;
    if (first) await dispatch(moveTo(page, first));
    // The list shows its own error.
    await dispatch(reloadActivities()).catch(() => undefined);
    const run = recordOf(getState(), "project_user_activities", page.runId);
    return run?.attributes?.state !== "rejected";
  };
