import type { Resource } from "../core/http";
import { flag, list, number, type Of, record, text } from "../core/incoming";

const activities = record("activities", {
  title: text,
  /** HTML. */
  intro: text,
  cover_text: text,
  image_id: text,
  video_id: text,
  /** "youtube"; anything else is Vimeo. */
  video_type: text,
  category_ids: list(number),
});
export interface Activity extends Of<typeof activities> {}

/** An activity that a project offers to its mentees. */
const attached_activities = record("attached_activities", { activity_id: number });
export interface AttachedActivity extends Of<typeof attached_activities> {}

/** A run: one mentee's progress in one activity. Previous and next question are relative to the current one. */
const project_user_activities = record("project_user_activities", {
  activity_id: number,
  project_user_id: number,
  /** "unstarted", "started", "completed", "rejected", "flagged". */
  state: text,
  completed: flag,
  completed_at: text,
  current_question_id: number,
  current_question_position: number,
  num_questions: number,
  first_question_id: number,
  previous_question_id: number,
  next_question_id: number,
});
export interface Run extends Of<typeof project_user_activities> {}

/** An attempt: the answer to one question of a run. */
const attempted_questions = record("attempted_questions", {
  /** Any state but "completed" and "rejected" can still be answered. */
  state: text,
  answer: text,
  /** Rejected words, separated by ", ". */
  stopwords: text,
});
export interface Attempt extends Of<typeof attempted_questions> {}

const activity_questions = record("activity_questions", {
  /** HTML. */
  text,
  /** "multiple" is multiple choice, anything else a text. */
  type_of: text,
  number_correct_answers: number,
});
export interface Question extends Of<typeof activity_questions> {}

const activity_answers = record("activity_answers", { text, correct: flag });
export type AnswerOption = Resource<Of<typeof activity_answers>>;

const assignments = record("assignments", {
  attachment_id: text,
  attachment_filename: text,
  attachment_content_type: text,
  attachment_size: number,
  created_at: text,
  project_id: number,
});
export interface Assignment extends Of<typeof assignments> {}

export const activitiesRecords = {
  activities,
  activity_answers,
  activity_questions,
  assignments,
  attached_activities,
  attempted_questions,
  project_user_activities,
};
