import type { ListDocument, RecordDocument, Resource } from "../http/jsonApi";

export interface ProjectAttributes {
  name: string;
  display_name: string;
  welsh_project_name: string;
  partner_id: number;
  starts_on: string;
  ends_on: string;
  is_archived: boolean;
  is_connection_project: boolean;
  moderation_type: string;
  exit_survey_countdown: number;
  mentor_typeform_link: string;
  automation_enabled: boolean;
  typeform_enabled: boolean;
  matching_enabled: boolean;
  mentor_profile_enabled: boolean;
  gamification_enabled: boolean;
  mission_accomplished: boolean;
  video_call_enabled: boolean;
  zoom_video_call_enabled: boolean;
  community_enabled: boolean;
  external_materials_enabled: boolean;
  activities_enabled: boolean;
  assignments_enabled: boolean;
  ask_graduate_enabled: boolean;
}
export type ProjectRecord = Resource<ProjectAttributes>;
export type ProjectDocument = RecordDocument<ProjectAttributes>;
export type ProjectListDocument = ListDocument<ProjectAttributes>;

export interface PartnerAttributes {
  name: string;
  primary_color: string;
  secondary_color: string;
  logo_id: string;
  multilingual_enabled: boolean;
}

export interface MembershipAttributes {
  project_id: number;
  state: "matched" | "unmatched";
  is_archived: boolean;
  created_at: string;
  ends_on: string;
  "has_survey?": boolean;
  "survey_compulsory?": boolean;
  "is_mentee_response_available?": boolean;
  survey_state: "unstarted" | "completed";
  exit_survey_state: "unstarted" | "completed";
  mentor_survey_state: "unstarted" | "completed";
  survey_link: string;
  exit_survey_link: string;
  mentor_exit_survey_link: string;
  typeform_link: string;
  mentee_typeform_id: string;
  view_wrap_up: boolean;
  automation_intro_slides: boolean;
  automation_dashboard_slides: boolean;
}
/** The signed-in user's membership of the current project; the user and the role lie beside it. */
export type MembershipDocument = ListDocument<MembershipAttributes>;

export interface PersonAttributes {
  first_name: string;
  last_name: string;
  email: string;
  avatar_id: string;
  communication_preference: string;
  super_admin: boolean;
  "is_mentor?": boolean;
  "is_coordinator?": boolean;
}
