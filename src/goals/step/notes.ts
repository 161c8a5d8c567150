import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type ListDocument, requestBody } from "../../core/http";
import { keyOf, listOf, newIn, remoteList } from "../../core/lists";
import { madeOnce, remoteAction } from "../../core/remote";
import type { GoalNote } from "../records";

export const getGoalsNotesDetails = remoteList("GET_GOALS_NOTES", {
  call: (stepId: string) =>
    ApiClient.httpGet<ListDocument<GoalNote>>(
      `${Endpoints.PROJECT_USER_GOAL_ACTIONS}/${encodeURIComponent(stepId)}/goal_notes?filter[deleted_at]`,
    ),
});

interface NewNote {
  notes: string;
  /** The step's id. */
  project_user_goal_action_id: string;
  project_user_id?: string | number;
  channel_id?: number;
}
const addNote = remoteAction("ADD_GOALS_NOTE", {
  call: (note: NewNote) =>
    ApiClient.httpPost<unknown>(Endpoints.GOAL_NOTES, requestBody(Endpoints.GOAL_NOTES, note)),
});
export const addGoalsNotesDetails = madeOnce(addNote, ({ notes, project_user_goal_action_id }) =>
  newIn("goal_notes", listOf(getGoalsNotesDetails, project_user_goal_action_id), { notes }),
);

/** Soft delete: the server keeps the note and stores the time of its deletion. */
export const deleteGoalsNoteById = remoteAction("DELETE_GOALS_NOTE", {
  call: ({ id, deleted_at }: { id: string; deleted_at: string }) =>
    ApiClient.httpPatch<unknown>(
      `${Endpoints.GOAL_NOTES}/${encodeURIComponent(id)}`,
      requestBody("goal_notes", { deleted_at }, id),
    ),
  // Gone at once: the list may fail to reload.
  members: (_, { id }) => ({ gone: [keyOf({ type: "goal_notes", id })] }),
});
