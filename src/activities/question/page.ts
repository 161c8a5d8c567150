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

/** One question of a run with what was answered, all from one moment: they are shown, and give way, together. */
export interface QuestionPage {
  runId: string;
  run: Partial<Run>;
  question: Partial<Question>;
  options: AnswerOption[];
  /** Missing while nobody has opened the question in this run. */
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

/** Loads the question at which a run stands. Its own mentee also opens it. */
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
    // Without both there is nothing to answer, and nowhere to send it.
    if (opens) {
      withRecord({ data: firstRecord(asked) });
      withRecord({ data: included(asked, "activity_questions")[0] });
    }
    return pageOf(run, asked);
  };

/**
 * Whoever comes from a conversation hasn't seen the list of runs, and only there the activities stand beside them:
 * on any of its pages.
 */
const findActivity =
  (id: number | undefined): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isMissing = () => !recordOf(getState(), "activities", id);
    if (isMissing()) await dispatch(getProjectUserActivitiesMentor.open());
    while (isMissing() && (await dispatch(getProjectUserActivitiesMentor.next())));
  };
const secondsForActivity = 3;

/** A run that somebody else reads. */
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

/** Sends an answer. Gives the page as it stands after a refusal, or nothing when the answer was taken. */
export const sendAnswer =
  (page: QuestionPage, answer: Answer): Thunk<Promise<QuestionPage | undefined>> =>
  async (dispatch) => {
    const { data } = await dispatch(patchAttemptedQuestionApi({ attemptId: page.attemptId ?? "", answer }));
    if (data?.attributes?.state !== "rejected") return undefined;
    const attempt = { ...page.attempt, ...data.attributes };
    dispatch(errorHandler(stopWordMessage(attempt.stopwords)));
    return { ...page, attempt };
  };

/** After the last answer: the run is back at its first question. Gives whether all its answers were taken. */
export const finishRun =
  (page: QuestionPage): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { first_question_id: first } = page.run;
    if (first) await dispatch(moveTo(page, first));
    // A list that can't be loaded says so itself.
    await dispatch(reloadActivities()).catch(() => undefined);
    const run = recordOf(getState(), "project_user_activities", page.runId);
    return run?.attributes?.state !== "rejected";
  };
