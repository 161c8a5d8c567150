import type { Resource } from "../core/http";

export interface Goal {
  goal_id: string | number;
  /** Moods from 1 to 5 by the second they were given at. */
  goal_tracker: Record<string, number>;
  start_date: string;
  end_date: string;
  status: string;
  total_goal_action_count: number;
  completed_goal_action_count: number;
  goal_action_id: string | number;
}

/** One step of a person's goal; what it asks for is the side record named by `goal_action_id`. */
export interface GoalStep {
  goal_action_id: string | number;
  project_user_id: string | number;
  /** Locked until then; open without a date. */
  unlock_date: string | null;
  is_completed: boolean;
}

/** A list of which only the records are kept. */
export interface Records<Attributes> {
  data: Resource<Attributes>[];
  included: Resource[];
}
