/**
 * Describes a mentor's form answers together with the limits on their matches.
 */
export type MentorProfile = {
  id: number;
  project_user_id: number;
  project_id: number;
  typeform_id: string;
  submit_for_review: boolean;
  maximum_matches: number;
  minimum_mentee_matches: number;
  maximum_mentee_matches: number;
  data: Record<string, unknown>;
  answers: unknown[];
};
