import type { ListDocument } from "../core/http";
import { dictionary, flag, list, number, type Of, orNull, record, text } from "../core/incoming";

/** A project's page for one role. The app has default texts for projects without one. */
const landing_pages = record("landing_pages", {
  title: text,
  intro: text,
  body: text,
  image_id: text,
  video_id: text,
  /** "youtube", otherwise Vimeo. */
  video_type: text,
  landing_page_enabled: flag,
});
export type LandingPageDocument = ListDocument<Of<typeof landing_pages>>;

/** The service's generic page: a greeting, a quote and a tip. */
const generic_landing_pages = record("generic_landing_pages", {
  greeting: text,
  title: text,
  quote: text,
  top_tip: text,
  image_id: text,
});
export interface GenericPage extends Of<typeof generic_landing_pages> {}
export type GenericPageDocument = ListDocument<GenericPage>;

/** The event and the story on the home screen of a connection project. */
const connection_landing_pages = record("connection_landing_pages", {
  event_title: text,
  event_description: text,
  event_start_time: text,
  event_end_time: text,
  event_registration_link: text,
  /** If this is missing, neither the event nor the story is shown. */
  replacement_text: text,
  story_title: text,
  story_introduction: text,
  story_description: text,
  video_id: text,
  /** "youtube", otherwise Vimeo. */
  video_type: text,
});
export interface EventAndStory extends Of<typeof connection_landing_pages> {}

/** A mentee's progress. Days and weeks are 1 if the mentee checked in. */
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
  /** Moods from 1 to 5, by Unix time in seconds. */
  graph_tracker: dictionary(number),
});
export interface DashboardDetails extends Of<typeof dashboard_details> {}
export type DashboardDocument = ListDocument<DashboardDetails>;

/** A mentee on the mentor's dashboard. */
const mentor_dashboards = record("mentor_dashboards", {
  project_user_id: number,
  mentee_name: text,
  avatar_id: text,
  last_active_at: text,
  channel_id: number,
  ends_on: text,
  /** The mentor has sent the last message. */
  view_wrap_up: flag,
  /** Not from the server's record: the app adds it from the membership. */
  my_mentoring_goal: orNull(text),
});
export interface Mentee extends Of<typeof mentor_dashboards> {}
export type MentorDashboardDocument = ListDocument<Mentee>;

export const landingRecords = {
  connection_landing_pages,
  dashboard_details,
  generic_landing_pages,
  landing_pages,
  mentor_dashboards,
};
