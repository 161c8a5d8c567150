/*
 * Describes the server's records about projects, partners, memberships and users, and derives the
 * TypeScript types from those descriptions. A field is declared once, in its `record` call, and
 * reaches the interfaces through `Of`. The document types then wrap an interface as a single
 * record or as a list, depending on what the request returns.
 */
import type { ListDocument, RecordDocument, Resource } from "../http/jsonApi";
import { flag, list, number, type Of, oneOf, orNull, record, text } from "../incoming";

/**
 * The keys are the attribute names used by the server, so renaming one here cuts it off from the
 * reply. Dates such as `starts_on` stay text.
 */
export const projects = record("projects", {
  name: text,
  display_name: text,
  welsh_project_name: text,
  partner_id: number,
  starts_on: text,
  ends_on: text,
  is_archived: flag,
  is_connection_project: flag,
  moderation_type: text,
  /** Purpose of the mentoring */
  mentoring_aim: text,
  exit_survey_countdown: number,
  mentor_typeform_link: text,
  automation_enabled: flag,
  typeform_enabled: flag,
  matching_enabled: flag,
  mentor_profile_enabled: flag,
  gamification_enabled: flag,
  mission_accomplished: flag,
  video_call_enabled: flag,
  zoom_video_call_enabled: flag,
  community_enabled: flag,
  external_materials_enabled: flag,
  activities_enabled: flag,
  assignments_enabled: flag,
  ask_graduate_enabled: flag,
});
export interface Project extends Of<typeof projects> {}
export type ProjectRecord = Resource<Project>;
export type ProjectDocument = RecordDocument<Project>;
/**
 * Also the shape of a request for one page of size 1, as in getProjectsForSurvey, so its project
 * has to be taken out of the list.
 */
export type ProjectListDocument = ListDocument<Project>;

/** Organisation that runs projects. Its colour is the project's theme. */
export const partners = record("partners", {
  name: text,
  primary_color: text,
  secondary_color: text,
  logo_id: text,
  multilingual_enabled: flag,
});
export interface Partner extends Of<typeof partners> {}

/**
 * Covers both states, not just the finished one. The three survey fields that use it are
 * independent: updateState without arguments completes `survey_state` and leaves the exit and
 * mentor surveys alone.
 */
const done = oneOf("unstarted", "completed");

/** Membership: connects a user with a project. */
export const project_users = record("project_users", {
  user_id: number,
  project_id: number,
  state: oneOf("matched", "unmatched"),
  is_authorized: flag,
  is_archived: flag,
  created_at: text,
  ends_on: text,
  last_active_at: text,
  "has_survey?": flag,
  "survey_compulsory?": flag,
  "is_mentee_response_available?": flag,
  survey_state: done,
  exit_survey_state: done,
  mentor_survey_state: done,
  survey_link: text,
  exit_survey_link: text,
  mentor_exit_survey_link: text,
  typeform_link: text,
  mentee_typeform_id: text,
  /** The mentor has sent the wrap-up message at the end of the programme. */
  view_wrap_up: flag,
  automation_intro_slides: flag,
  automation_dashboard_slides: flag,
  buddy_intro_dashboard: flag,
  buddy_intro_personal: flag,
  buddy_intro_mentoring: flag,
  early_release_request_status: text,
  receive_message_notifications: flag,
  /** Personal goal for the mentoring */
  my_mentoring_goal: text,
});
/**
 * Partial versions of this type are the optimistic changes in projectUser.ts, where clearing a
 * flag writes `false` under the field's name.
 */
export interface Membership extends Of<typeof project_users> {}
/** The signed-in user's membership of the current project; `included` holds the user and the role. */
export type MembershipDocument = ListDocument<Membership>;

/**
 * A membership has no role field of its own; the role is this separate record.
 */
export const project_roles = record("project_roles", { name: oneOf("mentee", "mentor", "coordinator") });

/** The server sends more fields for the signed-in user than for others. */
export const users = record("users", {
  first_name: text,
  last_name: text,
  full_name: text,
  email: text,
  verified_at: orNull(text),
  avatar_id: text,
  is_avatar_in_moderation: flag,
  default_avatars: list(record("default avatar", { url: text, content_type: text })),
  communication_preference: text,
  notification_type: text,
  language: text,
  push_token: text,
  phone_number: text,
  postcode: text,
  dob: text,
  gender: orNull(text),
  gender_description: text,
  last_accessed_project_id: orNull(number),
  deletion_state: orNull(text),
  super_admin: flag,
  "is_mentor?": flag,
  "is_mentee?": flag,
  "is_coordinator?": flag,
  biography: text,
  /** The part of the biography that staff have approved. */
  approved_bio: text,
  custom_message: text,
  skills: list(text),
  tasks: list(text),
});
/**
 * Fields declared with `orNull` can hold null as a value, so `last_accessed_project_id` needs a
 * check before it is used as an id.
 */
export interface User extends Of<typeof users> {}
export type ProfileDocument = RecordDocument<User>;

/**
 * Holds just a number; the wording is in the `description` of an ethnicities record.
 */
export const user_pii_details = record("user_pii_details", { ethnicity_id: number });
export const ethnicities = record("ethnicities", { description: text });
export interface Ethnicity extends Of<typeof ethnicities> {}

/**
 * Each key equals the type name passed to `record`, and a new record type has to keep to that. The
 * "default avatar" shape is left out because it occurs only nested inside a user.
 */
export const projectRecords = {
  ethnicities,
  partners,
  project_roles,
  project_users,
  projects,
  user_pii_details,
  users,
};
