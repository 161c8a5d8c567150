import { Endpoints } from "../../core/Endpoints";
import { ApiClient, requestBody } from "../../core/http";
import { remoteAction } from "../../core/remote";

interface Share {
  message: string;
  channelId: string | number;
}

/** Tells the mentor about a step, in their conversation. The server takes the step as completed then. */
export const shareWithMentorGoalsNotes = remoteAction("SHARE_GOALS_NOTES", {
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

/** The last words of a mentorship, to either side. */
export const shareWithMentorNotes = remoteAction("SHARE_NOTES", {
  call: ({ message, channelId }: Share) =>
    ApiClient.httpPost<unknown>(
      `${Endpoints.OFF_BOARDINGS}/share`,
      requestBody("off_boardings", { message, channel_id: channelId }),
    ),
});
