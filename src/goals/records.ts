export type { Mentee } from "../landing/data";

import { dictionary, flag, number, type Of, orNull, record, text } from "../core/incoming";

/** Moods from 1 to 5 by the second they were given at. */
const moods = dictionary(number);
export type Moods = Of<typeof moods>;

/** What a goal is about. The misspelt word is the server's. */
const goals = record("goals", {
  details: record("details of a goal", { title: text, descrption: text }),
});

/** What there is to do in a step. */
const goal_actions = record("goal_actions", {
  details: record("details of a step", {
    title: text,
    /** HTML. */
    description: text,
    completion_text: text,
    "reflection-question-1": text,
    "reflection-question-2": text,
  }),
  description_image_id: text,
  reflection_image_id: text,
});

/** A goal of one member of a programme. */
const project_user_goals = record("project_user_goals", {
  goal_id: number,
  goal_tracker: moods,
  start_date: text,
  end_date: text,
  status: text,
  total_goal_action_count: number,
  completed_goal_action_count: number,
  goal_action_id: number,
  definition: goals,
});
export interface Goal extends Of<typeof project_user_goals> {}

/** One step of a goal, and how far its member is with it. */
const project_user_goal_actions = record("project_user_goal_actions", {
  goal_action_id: number,
  project_user_id: number,
  /** Locked until then; open without a date. */
  unlock_date: orNull(text),
  is_completed: flag,
  definition: goal_actions,
});
export interface GoalStep extends Of<typeof project_user_goal_actions> {}

/** What a mentee has written down about a step, for themself. */
const goal_notes = record("goal_notes", { notes: text, created_at: text });
export interface GoalNote extends Of<typeof goal_notes> {}

/** What a mentoring pair achieved. */
const off_boardings = record("off_boardings", {
  total_active_days: number,
  messages_exchanged: number,
  video_call_minutes: number,
});
export interface Recap extends Of<typeof off_boardings> {}

/** The picture is base64 text. */
const automation_certificates = record("automation_certificates", { certificate_img: text });
export interface ProgrammeCertificate extends Of<typeof automation_certificates> {}

/** What the server tells of goals and of a mentorship's end, by type. */
export const goalsRecords = {
  automation_certificates,
  goal_actions,
  goal_notes,
  goals,
  off_boardings,
  project_user_goal_actions,
  project_user_goals,
};
