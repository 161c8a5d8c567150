/*
 * Handles a mentee's answers to the questions of a run. Opening a question creates an attempt and
 * starts the run; answering it checks the text, updates the attempt and then derives the run's
 * state from all its attempts. Once every question has an accepted answer, `finish` completes the
 * run and informs the mentor in the conversation. The run's rows are changed in place, so the
 * order of these steps matters.
 */
import { type Resource, resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { mentoringChannels } from "../../membership.ts";
import { activityCompleted } from "../../realtime/notices.ts";
import type { Records } from "../../records.ts";
import type { Stage } from "../../stage.ts";
import type { ProjectUserActivity } from "./activities.ts";

/** An attempt: the answer to one question of a run. */
export type AttemptedQuestion = {
  id: number;
  project_user_activity_id: number;
  question_id: number;
  state: "open" | "completed" | "rejected";
  answer: string | null;
  stopwords: string;
};

/**
 * Matches whole words in any case: "Hate" is found, "hated" isn't. The `g` flag makes `match`
 * return all occurrences instead of the first with its details.
 */
const STOP_WORDS = /\b(stupid|hate)\b/gi;
const LINK_REFUSED =
  "translation missing: en.activerecord.errors.models.attempted_question.attributes.answer.not_allowed_links";

export const attemptedQuestions: Routes = {
  "GET attempted_questions": (request) => {
    const { records } = request;
    const question_id = request.filter("question");
    // Despite its name, the activity filter contains the id of the run.
    const rows = records.attemptedQuestions.where({
      project_user_activity_id: request.filter("activity"),
      question_id,
    });
    // The included records depend on the question in the filter, not on the attempts of the page,
    // so question and answers are sent even before the first attempt.
    return paged(request, rows, attempt, () => questionWithAnswers(records, question_id));
  },

  "POST attempted_questions": (request) => {
    const { records } = request;
    const [project_user_activity_id, question_id] = [
      request.number("project_user_activity_id"),
      request.number("question_id"),
    ];
    const run = records.projectUserActivities.get(project_user_activity_id);
    // Only an unstarted run changes, so opening a question later doesn't reset a rejected or
    // completed one.
    if (run.state === "unstarted") run.state = "started";
    // One attempt per question and run. Opening a question again returns the earlier answer, and
    // `isFinished` relies on there being no second attempt.
    const opened =
      records.attemptedQuestions.first({ project_user_activity_id, question_id }) ??
      records.attemptedQuestions.add({
        project_user_activity_id,
        question_id,
        state: "open",
        answer: null,
        stopwords: "",
      });
    return { data: attempt(opened) };
  },

  "PATCH attempted_questions/:id": (request) => {
    const { records } = request;
    // Uses `find` so that a missing attempt gets its own message.
    const row = records.attemptedQuestions.find(request.param());
    if (!row) return refuse(404, "Activity not found or has been deleted");
    const answer = request.text("answer");
    if (/https?:\/\/|\bwww\./i.test(answer)) refuse(422, LINK_REFUSED);
    const found = answer.match(STOP_WORDS) ?? [];
    Object.assign(row, {
      answer: answer || null,
      state: found.length ? "rejected" : "completed",
      stopwords: [...new Set(found)].join(", "),
    });
    const run = records.projectUserActivities.get(row.project_user_activity_id);
    // Searched after the row was updated, so the new answer counts. One rejected answer anywhere
    // in the run is enough to reject the run.
    const isRejected = records.attemptedQuestions.first({
      project_user_activity_id: run.id,
      state: "rejected",
    });
    // A finished run keeps its state, even if an answer is edited afterwards. This has to come
    // before `finish`, which sets the final state.
    if (!run.completed) run.state = isRejected ? "rejected" : "started";
    if (isFinished(records, run)) finish(request.stage, run);
    return { data: attempt(row) };
  },
};

const attempt = (row: AttemptedQuestion) => resource("attempted_questions", row);

/**
 * Sends the question with the number of its correct answers, followed by the answers themselves.
 */
function questionWithAnswers(records: Records, questionId: string | undefined): Resource[] {
  const question = records.activityQuestions.get(questionId);
  const answers = records.activityAnswers.where({ question_id: question.id });
  const number_correct_answers = answers.filter(({ correct }) => correct).length;
  return [
    resource("activity_questions", { ...question, number_correct_answers }),
    ...answers.map((answer) => resource("activity_answers", answer)),
  ];
}

/**
 * Compares counts rather than ids. With 3 questions, 2 completed attempts and a rejected one, the
 * run isn't finished.
 */
function isFinished(records: Records, run: ProjectUserActivity): boolean {
  const accepted = records.attemptedQuestions.where({ project_user_activity_id: run.id, state: "completed" });
  return accepted.length === records.activityQuestions.where({ activity_id: run.activity_id }).length;
}

/** Tells the mentor in the conversation that a run is finished and can be reviewed. */
function finish({ records, chat }: Stage, run: ProjectUserActivity): void {
  // Editing an answer of a finished run leads here again. Without this line the mentor would be
  // told twice and `completed_at` would move.
  if (run.completed) return;
  Object.assign(run, { state: "completed", completed: true, completed_at: records.clock.now });
  const member = records.projectUsers.get(run.project_user_id);
  // Only the first mentoring conversation gets the message. Without one the run is completed
  // silently.
  const [channel] = mentoringChannels(records, member);
  const { title } = records.activities.get(run.activity_id);
  const body = activityCompleted(title, run.id);
  if (channel) chat.write({ channel, user_id: member.user_id, body, automated: true });
}
