import type { ListDocument } from "../core/http";
import { dictionary, flag, list, number, type Of, orNull, record, text } from "../core/incoming";

/** The page that a project wrote for one role; without one, the app's own texts are shown. */
const landing_pages = record("landing_pages", {
  title: text,
  intro: text,
  body: text,
  image_id: text,
  video_id: text,
  /** "youtube"; anything else is Vimeo. */
  video_type: text,
  landing_page_enabled: flag,
});
export type LandingPageDocument = ListDocument<Of<typeof landing_pages>>;

/** A greeting, a thought and a tip of the service's own. */
const generic_landing_pages = record("generic_landing_pages", {
  greeting: text,
  title: text,
  quote: text,
  top_tip: text,
  image_id: text,
});
export interface GenericPage extends Of<typeof generic_landing_pages> {}
export type GenericPageDocument = ListDocument<GenericPage>;

/** The event and the story on a connection project's home. */
const connection_landing_pages = record("connection_landing_pages", {
  event_title: text,
  event_description: text,
  event_start_time: text,
  event_end_time: text,
  event_registration_link: text,
  /** Event and story show only with it. */
  replacement_text: text,
  story_title: text,
  story_introduction: text,
  story_description: text,
  video_id: text,
  /** "youtube"; anything else is Vimeo. */
  video_type: text,
});
export interface EventAndStory extends Of<typeof connection_landing_pages> {}

/** How one mentee's programme goes. Days and weeks are 1 where the mentee checked in. */
const dashboard_details = record("dashboard_details", {
  project_user_id: number,
  start_date: text,
  end_date: text,
  show_badge: flag,
  show_goal_unlocked: flag,
  total_personal_goals: number,
  personal_goals_completed: number,
  total_goal_actions: number,
  goal_actions_completed: number,
  current_daily_streak: number,
  record_daily_streak: number,
  current_week_checkin_days: list(number),
  current_week: number,
  total_number_of_weeks: number,
  current_weekly_streak: number,
  record_weekly_streak: number,
  weekly_checkin_weeks: list(number),
  check_in_buddy_message: text,
  /** Moods from 1 to 5 by the second they were given at. */
  graph_tracker: dictionary(number),
});
export interface DashboardDetails extends Of<typeof dashboard_details> {}
export type DashboardDocument = ListDocument<DashboardDetails>;

/** One of a mentor's mentees. */
const mentor_dashboards = record("mentor_dashboards", {
  project_user_id: number,
  mentee_name: text,
  avatar_id: text,
  last_active_at: text,
  channel_id: number,
  ends_on: text,
  /** The mentor has sent the wrap-up message. */
  view_wrap_up: flag,
  /** The app adds it from the mentee's membership. */
  my_mentoring_goal: orNull(text),
});
export interface Mentee extends Of<typeof mentor_dashboards> {}
export type MentorDashboardDocument = ListDocument<Mentee>;

/** What the server tells of homes and dashboards, by type. */
export const landingRecords = {
  connection_landing_pages,
  dashboard_details,
  generic_landing_pages,
  landing_pages,
  mentor_dashboards,
};
