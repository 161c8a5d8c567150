/*
 * Declares the rows of the central tables and creates every table around one clock and one id
 * counter. A partner has projects, a project has members (`ProjectUser`), and channels reach their
 * members through `ChannelUser`. Rows refer to each other by id, without object references. Row
 * types of the other tables come from the modules that serve them; these are type-only imports,
 * which vanish at run time, so they cause no import cycles even where such a module imports types
 * from here.
 */
import type * as admission from "./admission.ts";
import { Clock } from "./clock.ts";
import type * as confirmations from "./resources/accounts/confirmations.ts";
import type { PasswordReset } from "./resources/accounts/passwordResets.ts";
import type * as articles from "./resources/community/articles.ts";
import type { Category } from "./resources/community/categories.ts";
import type { ConnectionLandingPage } from "./resources/community/connection.ts";
import type {
  AskGraduate,
  Graduate,
  GraduateAnswer,
  GraduateQuestion,
} from "./resources/community/experts.ts";
import type * as materials from "./resources/community/materials.ts";
import type { Post } from "./resources/community/posts.ts";
import type { Thread } from "./resources/community/threads.ts";
import type { Topic } from "./resources/community/topics.ts";
import type { ScheduleCall } from "./resources/conversations/appointments.ts";
import type { Room } from "./resources/conversations/calls.ts";
import type { UserNotification } from "./resources/conversations/notifications.ts";
import type { OutboxEntry } from "./resources/conversations/offlineMessages.ts";
import type { MentorOffer } from "./resources/matching/matching.ts";
import type { MentorChangeRequest } from "./resources/matching/mentorChangeRequests.ts";
import type { MentorProfile } from "./resources/matching/mentorProfiles.ts";
import type * as activities from "./resources/programme/activities.ts";
import type { Assignment } from "./resources/programme/assignments.ts";
import type { AttemptedQuestion } from "./resources/programme/attemptedQuestions.ts";
import type { ProjectUserBadge } from "./resources/programme/badges.ts";
import type { DashboardDetail } from "./resources/programme/dashboards.ts";
import type { GoalNote } from "./resources/programme/goalNotes.ts";
import type * as goals from "./resources/programme/goals.ts";
import type { AssessmentScore } from "./resources/programme/results.ts";
import { Table } from "./table.ts";

// Names and values are those of the API, so that rows can be sent as they are.

export type Session = { id: string; token: string; user_id: number };

/**
 * The person, independent of any project; what depends on a project, such as the role, is in
 * `ProjectUser`.
 */
export type User = {
  id: number;
  first_name: string;
  last_name: string;
  email: string | null;
  /**
   * Overwritten with the number from `phoneNumbers` when that number is confirmed.
   */
  phone_number: string | null;
  /**
   * Set to the service's clock when an e-mail address is confirmed. Confirming a phone number
   * leaves it as it is.
   */
  verified_at: string | null;
  postcode: string;
  dob: string;
  gender: string | null;
  gender_description: string | null;
  language: "en" | "dy";
  push_token: string | null;
  notification_type: string;
  communication_preference: "text_and_video_calls" | "text";
  avatar_id: string;
  /** A picture that waits for staff's approval. Only its owner sees it. */
  pending_avatar_id: string | null;
  deletion_state: "pending" | null;
  biography: string;
  approved_bio: string;
  custom_message: string;
  skills: string[];
  tasks: string[];
  super_admin: boolean;
  last_accessed_project_id: number | null;
};

/** Separate from the users table, whose rows are sent to other users. */
type Secret = { id: number; password: string; ethnicity_id: number | null };

export type Partner = {
  id: number;
  name: string;
  primary_color: string;
  secondary_color: string;
  logo_id: string | null;
  /**
   * Decides for all projects of the partner whether mentors get the bilingual form.
   */
  multilingual_enabled: boolean;
  privacy: { privacy_check: boolean; privacy_text: string } | null;
};

/**
 * Belongs to one partner, from which it takes settings that are not repeated here, such as
 * `multilingual_enabled`. The other `_enabled` switches are set for each project.
 */
export type Project = {
  id: number;
  name: string;
  display_name: string;
  welsh_project_name: string;
  partner_id: number;
  starts_on: string;
  ends_on: string;
  is_archived: boolean;
  is_connection_project: boolean;
  moderation_type: "default" | "partial_redaction" | "full_redaction";
  exit_survey_countdown: number;
  mentor_typeform_link: string;
  current_survey: "entry" | "exit" | null;
  automation_enabled: boolean;
  typeform_enabled: boolean;
  matching_enabled: boolean;
  mentor_profile_enabled: boolean;
  gamification_enabled: boolean;
  video_call_enabled: boolean;
  zoom_video_call_enabled: boolean;
  community_enabled: boolean;
  external_materials_enabled: boolean;
  activities_enabled: boolean;
  assignments_enabled: boolean;
  ask_graduate_enabled: boolean;
  mentoring_aim: string;
};

/**
 * `ROLE_IDS` in projectUsers.ts is indexed by these names, so a new role needs an id there too.
 */
export type Role = "mentee" | "mentor" | "coordinator";
type SurveyState = "unstarted" | "completed";

/** A user's membership in a project. */
export type ProjectUser = {
  /**
   * Not the user's id: a user has one such id for each membership, and columns named
   * `project_user_id` refer to it.
   */
  id: number;
  project_id: number;
  user_id: number;
  /**
   * Held per membership, so one person can be a mentor in one project and a mentee in another.
   */
  role: Role;
  /**
   * Memberships without it are left out of "GET v2/project_users", while "GET project_users" lists
   * them all the same.
   */
  is_authorized: boolean;
  is_archived: boolean;
  state: "matched" | "unmatched";
  created_at: string;
  ends_on: string;
  "has_survey?": boolean;
  "survey_compulsory?": boolean;
  survey_state: SurveyState;
  exit_survey_state: SurveyState;
  mentor_survey_state: SurveyState;
  mentee_typeform_id: string | null;
  "is_mentee_response_available?": boolean;
  /**
   * From here to `receive_message_notifications` are the fields that the PATCH and PUT routes take
   * from a client. A new one must also be named in `change` in projectUsers.ts.
   */
  typeform_submitted: boolean;
  view_wrap_up: boolean;
  automation_intro_slides: boolean;
  automation_dashboard_slides: boolean;
  buddy_intro_dashboard: boolean;
  buddy_intro_personal: boolean;
  buddy_intro_mentoring: boolean;
  receive_message_notifications: boolean;
  my_mentoring_goal: string | null;
  /**
   * Set each time "GET v2/project_users" finds the membership for its user, so reading that route
   * also writes.
   */
  last_active_at: string | null;
};

/**
 * Its realtime topic is "channels:" followed by the id, so channel 1005 is joined as
 * "channels:1005".
 */
export type Channel = {
  id: number;
  project_id: number;
  channel_type: "mentoring" | "group" | "support";
  name: string;
};

/**
 * Links a channel to a member. It names both the membership and the user, so the two ids must
 * belong to the same person.
 */
export type ChannelUser = {
  id: number;
  channel_id: number;
  project_user_id: number;
  user_id: number;
  /**
   * "supportee" exists in channels alone; it is no project role and has no entry in `ROLE_IDS`.
   */
  role: Role | "supportee";
  last_read_at: string | null;
  /**
   * Kept for each member of the channel, as the same message can be read by one and new to
   * another.
   */
  unread: number;
};

/**
 * Hides the global `File` type in modules that import this one.
 */
export type File = {
  attachment_id: string;
  attachment_filename: string;
  attachment_content_type: string;
  attachment_size: number;
};

export type Message = {
  id: number;
  channel_id: number;
  user_id: number;
  body: string | null;
  inserted_at: string;
  /**
   * A report turns the state to "flagged", and declining the message then turns it to "declined"
   * and fills `declined_reason`. Each step reaches the channel's subscribers as an "update" event.
   */
  state: "pending" | "approved" | "flagged" | "declined";
  /**
   * The user who made the report, despite the name: when Max reports a message from Mia, this is
   * Max's id.
   */
  reported_user_id: number | null;
  declined_reason: string | null;
  automated: boolean | null;
  files: File[];
};

/**
 * Written for one role within one project, unlike `GenericLandingPage`, which depends on role and
 * language but not on a project.
 */
export type LandingPage = {
  id: number;
  project_id: number;
  role: Role;
  title: string;
  intro: string | null;
  body: string | null;
  video_id: string | null;
  video_type: "youtube" | "vimeo" | null;
  image_id: string | null;
  landing_page_enabled: boolean;
};

export type GenericLandingPage = {
  id: number;
  project_role_id: number;
  language: "en" | "dy";
  greeting: string;
  title: string;
  quote: string | null;
  top_tip: string;
  image_id: string | null;
};

/**
 * One row covers both platforms. "GET app_releases" sends the first row of the table, so a second
 * one would have no effect there.
 */
export type AppRelease = {
  id: number;
  android_version: string;
  ios_version: string;
  is_android_force_update: boolean;
  is_ios_force_update: boolean;
  android_store_link: string;
  ios_store_link: string;
};

/** All tables of the service. Ids are unique across tables; low ids are reserved for fixed records. */
export function createRecords() {
  // The first id handed out is 1001, because `nextId` increments before it returns. Fixed records
  // can therefore use ids up to 1000. The counter belongs to this call, so another set of records
  // starts at 1001 again.
  let lastId = 1000;
  const nextId = () => ++lastId;
  // Each table must receive the same `nextId`; one with a counter of its own would repeat ids
  // found elsewhere.
  return {
    clock: new Clock(),
    sessions: new Table<Session>(nextId),
    users: new Table<User>(nextId),
    secrets: new Table<Secret>(nextId),
    partners: new Table<Partner>(nextId),
    projects: new Table<Project>(nextId),
    projectUsers: new Table<ProjectUser>(nextId),
    channels: new Table<Channel>(nextId),
    channelUsers: new Table<ChannelUser>(nextId),
    messages: new Table<Message>(nextId),
    landingPages: new Table<LandingPage>(nextId),
    genericLandingPages: new Table<GenericLandingPage>(nextId),
    appReleases: new Table<AppRelease>(nextId),
    activities: new Table<activities.Activity>(nextId),
    activityCategories: new Table<activities.ActivityCategory>(nextId),
    activityQuestions: new Table<activities.ActivityQuestion>(nextId),
    activityAnswers: new Table<activities.ActivityAnswer>(nextId),
    attachedActivities: new Table<activities.AttachedActivity>(nextId),
    projectUserActivities: new Table<activities.ProjectUserActivity>(nextId),
    attemptedQuestions: new Table<AttemptedQuestion>(nextId),
    askGraduates: new Table<AskGraduate>(nextId),
    graduates: new Table<Graduate>(nextId),
    graduateAnswers: new Table<GraduateAnswer>(nextId),
    graduateQuestions: new Table<GraduateQuestion>(nextId),
    mentorProfiles: new Table<MentorProfile>(nextId),
    mentorChangeRequests: new Table<MentorChangeRequest>(nextId),
    projectCodes: new Table<admission.ProjectCode>(nextId),
    projectInvitations: new Table<admission.ProjectInvitation>(nextId),
    passwordResets: new Table<PasswordReset>(nextId),
    emailAddresses: new Table<confirmations.EmailAddress>(nextId),
    phoneNumbers: new Table<confirmations.PhoneNumber>(nextId),
    userNotifications: new Table<UserNotification>(nextId),
    outboxEntries: new Table<OutboxEntry>(nextId),
    projectUserBadges: new Table<ProjectUserBadge>(nextId),
    rooms: new Table<Room>(nextId),
    callFeedbacks: new Table<{ id: number; user_id: number; [answer: string]: unknown }>(nextId),
    scheduleCalls: new Table<ScheduleCall>(nextId),
    externalMaterials: new Table<materials.ExternalMaterial>(nextId),
    attachedExternalMaterials: new Table<materials.AttachedExternalMaterial>(nextId),
    assignments: new Table<Assignment>(nextId),
    goals: new Table<goals.Goal>(nextId),
    goalActions: new Table<goals.GoalAction>(nextId),
    projectUserGoals: new Table<goals.ProjectUserGoal>(nextId),
    projectUserGoalActions: new Table<goals.ProjectUserGoalAction>(nextId),
    goalNotes: new Table<GoalNote>(nextId),
    dashboardDetails: new Table<DashboardDetail>(nextId),
    assessmentScores: new Table<AssessmentScore>(nextId),
    topics: new Table<Topic>(nextId),
    threads: new Table<Thread>(nextId),
    posts: new Table<Post>(nextId),
    articles: new Table<articles.Article>(nextId),
    articleSections: new Table<articles.ArticleSection>(nextId),
    categories: new Table<Category>(nextId),
    mentorOffers: new Table<MentorOffer>(nextId),
    connectionLandingPages: new Table<ConnectionLandingPage>(nextId),
  };
}

/**
 * Derived from the function, so a table added above becomes part of the type without further
 * edits.
 */
export type Records = ReturnType<typeof createRecords>;
