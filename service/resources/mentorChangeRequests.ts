/**
 * Describes a member's request to staff, with its current decision status.
 */
export type MentorChangeRequest = {
  id: number;
  project_user_id: number;
  channel_id: number | null;
  status: "pending" | "approved" | "declined";
  reason: string;
  moderation_type: "early_release" | "mentor_change";
};
