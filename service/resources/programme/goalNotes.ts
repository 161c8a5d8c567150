/*
 * Keeps a mentee's notes on the steps of a goal and passes their words on to a conversation. Notes
 * are never removed from the records: a PATCH sets deleted_at, and the list leaves out rows that
 * have it. Sharing stores no note; it posts a message and then completes the step. The recap at
 * the end of a programme uses the same posting function.
 */
import { resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";

/** A mentee's notes about a step, and what they share with their mentor. */
export type GoalNote = {
  id: number;
  notes: string;
  created_at: string;
  deleted_at: string | null;
  project_user_goal_action_id: number;
  project_user_id: number;
};

const noteResource = (row: GoalNote) => resource("goal_notes", row);

export const goalNotes: Routes = {
  "GET project_user_goal_actions/:id/goal_notes": (request) => {
    const rows = request.records.goalNotes.where({
      project_user_goal_action_id: request.param(),
      deleted_at: null,
    });
    return paged(request, rows, noteResource);
  },

  "POST goal_notes": (request) => {
    const row = request.records.goalNotes.add({
      notes: request.text("notes"),
      created_at: request.records.clock.now,
      deleted_at: null,
      project_user_goal_action_id: request.number("project_user_goal_action_id"),
      project_user_id: request.projectUser.id,
    });
    return { data: noteResource(row) };
  },

  "PATCH goal_notes/:id": (request) => {
    const { records } = request;
    return {
      data: noteResource(records.goalNotes.change(request.param(), request.changes<GoalNote>("deleted_at"))),
    };
  },

  "POST goal_notes/share": (request) => {
    const step = request.records.projectUserGoalActions.get(request.text("project_user_goal_action_id"));
    // Must come before the step is completed: a refused channel ends the request here, and the
    // step stays open.
    shareInChannel(request);
    step.is_completed = true;
    // The id is that of the step, as there is no new note to name.
    return { data: resource("goal_notes", { id: step.id }) };
  },
};

/** Posts the request's message to its channel, as the signed-in user. */
export function shareInChannel(request: ApiRequest): void {
  const { records, stage, user } = request;
  // Looking up the user's own membership, not the channel itself, means that an empty, unknown or
  // foreign channel id is refused alike.
  const member = records.channelUsers.first({ channel_id: request.text("channel_id"), user_id: user.id });
  if (!member) refuse(422, "Channel must exist");
  const channel = records.channels.get(member.channel_id);
  stage.chat.write({ channel, user_id: user.id, body: request.text("message") });
}
