import type { ListDocument } from "../core/http";

/** The page that a project wrote for one role; without one, the app's own texts are shown. */
export type LandingPageDocument = ListDocument<{
  title: string | null;
  intro: string | null;
  body: string | null;
  image_id: string | null;
  video_id: string | null;
  /** "youtube"; anything else is Vimeo. */
  video_type: string;
  landing_page_enabled: boolean;
}>;

/** A greeting, a thought and a tip of the service's own. */
export interface GenericPage {
  greeting: string;
  title: string;
  quote: string;
  top_tip: string;
  image_id: string;
}
export type GenericPageDocument = ListDocument<GenericPage>;

/** How one mentee's programme goes. Days and weeks are 1 where the mentee checked in. */
export interface DashboardDetails {
  project_user_id: string | number;
  start_date: string;
  end_date: string;
  show_badge: boolean;
  show_goal_unlocked: boolean;
  total_personal_goals: number;
  personal_goals_completed: number;
  total_goal_actions: number;
  goal_actions_completed: number;
  current_daily_streak: number;
  record_daily_streak: number;
  current_week_checkin_days: number[];
  current_week: number;
  total_number_of_weeks: number;
  current_weekly_streak: number;
  record_weekly_streak: number;
  weekly_checkin_weeks: number[];
  check_in_buddy_message: string;
  /** Moods from 1 to 5 by the second they were given at. */
  graph_tracker: Record<string, number>;
}
export type DashboardDocument = ListDocument<DashboardDetails>;

/** One of a mentor's mentees. */
export interface Mentee {
  project_user_id: string | number;
  mentee_name: string;
  avatar_id: string;
  last_active_at: string;
  channel_id: number;
  ends_on: string;
  /** The mentor has sent the wrap-up message. */
  view_wrap_up: boolean;
}
export type MentorDashboardDocument = ListDocument<Mentee>;
