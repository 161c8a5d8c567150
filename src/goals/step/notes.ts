import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type ListDocument, requestBody } from "../../core/http";
import { remoteList } from "../../core/lists";
import { madeOnce, remoteAction, type Slice, sliceReducer } from "../../core/remote";
import type { RootState } from "../../core/state";

/** What a mentee has written down about a step, for themself. */
export interface GoalNote {
  notes: string;
  created_at: string;
}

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
export const addGoalsNotesDetails = madeOnce(
  addNote,
  ({ notes, project_user_goal_action_id }) =>
    async (dispatch) =>
      (await dispatch(getGoalsNotesDetails(project_user_goal_action_id))).data?.find(
        ({ attributes }) => attributes?.notes === notes,
      ),
);

/** The server keeps what is deleted, with the time at which that was. */
export const deleteGoalsNoteById = remoteAction("DELETE_GOALS_NOTE", {
  call: ({ id, deleted_at }: { id: string; deleted_at: string }) =>
    ApiClient.httpPatch<unknown>(
      `${Endpoints.GOAL_NOTES}/${encodeURIComponent(id)}`,
      requestBody("goal_notes", { deleted_at }, id),
    ),
});

interface NoteDraft {
  text: string;
  /** On its way to the server. */
  isSaving?: boolean;
  /** Why it isn't there yet. */
  fault?: string;
}

/** Notes that are still being written, by their step: they outlast the pop-up that they were begun in. */
type Drafts = Readonly<Record<string, NoteDraft>>;
export const noteDraftsReducer: Slice<Drafts> = sliceReducer<Drafts>(
  {},
  { GOAL_NOTE_WRITTEN: ({ stepId, draft }: { stepId: string; draft: NoteDraft }) => ({ [stepId]: draft }) },
);
export const writeNote = (stepId: string, draft: NoteDraft) => ({ type: "GOAL_NOTE_WRITTEN", stepId, draft });
const empty: NoteDraft = { text: "" };
export const noteDraft = (state: RootState, stepId: string) => state.goalNoteDrafts[stepId] ?? empty;
