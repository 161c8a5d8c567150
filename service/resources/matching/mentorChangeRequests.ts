/*
 * Lets members file a request about their mentoring, list such requests and reword them. Each
 * route works directly on `records.mentorChangeRequests`, and what a member files or edits ends up
 * as "pending".
 */
import { resource } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";

/** A request to leave the programme early or to get another mentor. Staff decide. */
export type MentorChangeRequest = {
  id: number;
  project_user_id: number;
  /**
   * Null when the request was sent without a conversation.
   */
  channel_id: number | null;
  status: "pending" | "approved" | "declined";
  reason: string;
  moderation_type: "early_release" | "mentor_change";
};

export const mentorChangeRequests: Routes = {
  "GET mentor_change_requests": (request) => {
    // Reversed, so that rows added last come first.
    const rows = request.records.mentorChangeRequests
      .where({
        project_user_id: request.filter("project_user_id"),
        moderation_type: request.filter("moderation_type"),
      })
      .reverse();
    return paged(request, rows, (row) => resource("mentor_change_requests", row));
  },

  "POST mentor_change_requests": (request) => {
    // The member is taken from the session rather than the body. A `channel_id` of 0 is stored as
    // null.
    const row = request.records.mentorChangeRequests.add({
      project_user_id: request.projectUser.id,
      channel_id: request.number("channel_id") || null,
      status: "pending",
      reason: request.text("reason"),
      moderation_type: request.text("moderation_type") as MentorChangeRequest["moderation_type"],
    });
    return { data: resource("mentor_change_requests", row) };
  },

  "PATCH mentor_change_requests/:id": (request) => {
    const sent = request.changes<MentorChangeRequest>("reason");
    // `status` follows the spread, so rewording puts a request that was already decided back to
    // "pending". Only `reason` is read from the body.
    const row = request.records.mentorChangeRequests.change(request.param(), { ...sent, status: "pending" });
    return { data: resource("mentor_change_requests", row) };
  },
};
