import { Endpoints } from "../../core/Endpoints";
import { ApiClient, requestBody } from "../../core/http";
import { learnBefore, type RemoteList, recordOf } from "../../core/lists";
import { madeOnce, remoteAction, type Trace } from "../../core/remote";
import type { RootState } from "../../core/state";
import { newTextIn } from "../../messaging/data";
import type { GoalStep } from "../records";

interface Share {
  message: string;
  channelId: string | number;
}

export interface StepShare extends Share {
  stepId: string;
  /** The list that contains the step. */
  steps: RemoteList<undefined, GoalStep>;
}
const shareStep = remoteAction("SHARE_GOALS_NOTES", {
  call: ({ message, channelId, stepId }: StepShare) =>
    ApiClient.httpPost<unknown>(
      `${Endpoints.GOAL_NOTES}/share`,
      requestBody("goal_notes", {
        message,
        channel_id: channelId,
        project_user_goal_action_id: stepId,
      }),
    ),
});

/**
 * How a retry detects that the step was already shared: it has become completed. If it was completed before, only the
 * message in the conversation shows it.
 */
function traceOfStep({ message, channelId, stepId, steps }: StepShare): Trace<unknown, number | "open"> {
  const text = newTextIn(channelId, message);
  const isCompleted = (state: RootState) =>
    recordOf(state, "project_user_goal_actions", stepId)?.attributes?.is_completed === true;
  return {
    place: `step ${stepId}`,
    what: message,
    mark: async (dispatch, getState) => {
      if (!(await dispatch(learnBefore(steps)))) return undefined;
      return isCompleted(getState()) ? dispatch(text.mark) : "open";
    },
    since: (mark) => async (dispatch, getState) => {
      if (mark !== "open") return dispatch(text.since(mark));
      await dispatch(steps());
      return isCompleted(getState()) || undefined;
    },
  };
}
/** Shares a step with the mentor in their conversation. The server then marks the step as completed. */
export const shareWithMentorGoalsNotes = madeOnce(shareStep, traceOfStep);

const shareLastWords = remoteAction("SHARE_NOTES", {
  call: ({ message, channelId }: Share) =>
    ApiClient.httpPost<unknown>(
      `${Endpoints.OFF_BOARDINGS}/share`,
      requestBody("off_boardings", { message, channel_id: channelId }),
    ),
});
/** Sends the last message of a mentorship, from either side. */
export const shareWithMentorNotes = madeOnce(shareLastWords, ({ message, channelId }) =>
  newTextIn(channelId, message),
);
