import { Endpoints } from "../../core/Endpoints";
import { ApiClient, requestBody } from "../../core/http";
import { madeOnce, remoteAction } from "../../core/remote";
import type { Thunk } from "../../core/state";
import { hasArrived } from "../../messaging/data";

interface Share {
  message: string;
  channelId: string | number;
}

/** The server writes shared words into the conversation: there they are found after a lost answer. */
const findShared =
  ({ message, channelId }: Share): Thunk<Promise<unknown>> =>
  async (dispatch) =>
    (await dispatch(hasArrived(message, channelId))) || undefined;

const shareStep = remoteAction("SHARE_GOALS_NOTES", {
  call: ({ message, channelId, stepId }: Share & { stepId: string }) =>
    ApiClient.httpPost<unknown>(
      `${Endpoints.GOAL_NOTES}/share`,
      requestBody("goal_notes", {
        message,
        channel_id: channelId,
        project_user_goal_action_id: stepId,
      }),
    ),
});
/** Tells the mentor about a step, in their conversation. The server takes the step as completed then. */
export const shareWithMentorGoalsNotes = madeOnce(shareStep, findShared);

const shareLastWords = remoteAction("SHARE_NOTES", {
  call: ({ message, channelId }: Share) =>
    ApiClient.httpPost<unknown>(
      `${Endpoints.OFF_BOARDINGS}/share`,
      requestBody("off_boardings", { message, channel_id: channelId }),
    ),
});
/** The last words of a mentorship, to either side. */
export const shareWithMentorNotes = madeOnce(shareLastWords, findShared);
