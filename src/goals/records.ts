export type { Mentee } from "../landing/data";

import { dictionary, flag, number, type Of, orNull, record, text } from "../core/incoming";

/** Moods from 1 to 5, by Unix time in seconds. */
const moods = dictionary(number);
export type Moods = Of<typeof moods>;

/** The definition of a goal. The misspelt field name is the server's. */
const goals = record("goals", {
  details: record("details of a goal", { title: text, descrption: text }),
});

/** The definition of a step. */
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

/** A member's goal. */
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

/** A member's step and its progress. */
const project_user_goal_actions = record("project_user_goal_actions", {
  goal_action_id: number,
  project_user_id: number,
  /** The step is locked until this time. Null: open. */
  unlock_date: orNull(text),
  is_completed: flag,
  definition: goal_actions,
});
export interface GoalStep extends Of<typeof project_user_goal_actions> {}

/** A mentee's private note about a step. */
const goal_notes = record("goal_notes", { notes: text, created_at: text });
export interface GoalNote extends Of<typeof goal_notes> {}

/** Statistics of a mentorship. */
const off_boardings = record("off_boardings", {
  total_active_days: number,
  messages_exchanged: number,
  video_call_minutes: number,
});
export interface Recap extends Of<typeof off_boardings> {}

/** `certificate_img` is a base64 PNG. */
const automation_certificates = record("automation_certificates", { certificate_img: text });
export interface ProgrammeCertificate extends Of<typeof automation_certificates> {}

export const goalsRecords = {
  automation_certificates,
  goal_actions,
  goal_notes,
  goals,
  off_boardings,
  project_user_goal_actions,
  project_user_goals,
};
