import type { Mentee as ListedMentee } from "../landing/data";

/** Moods from 1 to 5 by the second they were given at. */
export type Moods = Record<string, number>;

/** A goal of one member of a programme. */
export interface Goal {
  goal_id: string | number;
  goal_tracker: Moods;
  start_date: string;
  end_date: string;
  status: string;
  total_goal_action_count: number;
  completed_goal_action_count: number;
  goal_action_id: string | number;
  /** What the goal is about. The misspelt word is the server's. */
  definition: { details?: { title?: string; descrption?: string } };
}

/** One step of a goal, and how far its member is with it. */
export interface GoalStep {
  goal_action_id: string | number;
  project_user_id: string | number;
  /** Locked until then; open without a date. */
  unlock_date: string | null;
  is_completed: boolean;
  /** What there is to do. */
  definition: {
    details?: {
      title?: string;
      /** HTML. */
      description?: string;
      completion_text?: string;
      "reflection-question-1"?: string;
      "reflection-question-2"?: string;
    };
    description_image_id?: string;
    reflection_image_id?: string;
  };
}

/** The member whose goals they are, as the personal goal brings them along. */
export interface GoalOwner {
  my_mentoring_goal: string;
  last_active_at: string;
}

/** One of a mentor's mentees, with what they hope for. */
export type Mentee = ListedMentee & { my_mentoring_goal: string | null };
