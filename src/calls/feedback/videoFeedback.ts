import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type RecordDocument, requestBody } from "../../core/http";
import { errorHandler, tellFailure } from "../../core/messages";
import { projectUserId } from "../../core/project";
import { remoteAction } from "../../core/remote";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { called, checkVideoCallStatus } from "../call/status";

export interface Feedback {
  suggestions: string;
  /** One to five stars, or 0 if none was chosen. */
  rating: number;
  hasConcerns: boolean;
  /** Saved with the draft, because the call may no longer be in the store when the feedback is sent. */
  call: { schedule_call_id: unknown; project_user_id: string | undefined; channel_id: number | null };
}

/** Initial values of the form for the latest call. */
export const newFeedback = (): Thunk<Feedback> => (_, getState) => {
  const state = getState();
  const token = state.tokenPayload.tokenPayload;
  return {
    suggestions: "",
    rating: 0,
    hasConcerns: false,
    call: {
      schedule_call_id: token && (token.schedule_call_id ?? false),
      project_user_id: projectUserId(state),
      channel_id: called(state)?.channelId ?? null,
    },
  };
};

// Stored on the server, always in English.
const question =
  "Do you have any concerns about your call that you would like to speak to a member of the Tavora team about?";

/** In the server's format. */
export const feedbackAttributes = ({ suggestions, rating, hasConcerns, call }: Feedback) => ({
  ...call,
  ratings: rating || "",
  suggestions,
  data: { 0: { questions: question, options: ["yes", "no"], answers: hasConcerns ? [1, 0] : [0, 1] } },
});

export const videoFeedback = remoteAction("POST_FEEDBACK_DETAIL", {
  call: (feedback: Feedback) =>
    ApiClient.httpPost<RecordDocument>(
      Endpoints.VIDEO_FEEDBACK,
      requestBody(Endpoints.VIDEO_FEEDBACK, feedbackAttributes(feedback)),
    ),
  payload: "feedbackPayload",
});

/** Closes the form only after success. Resolves to whether the feedback was sent. */
export const sendFeedback =
  (feedback: Feedback): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const call = called(getState());
    try {
      await dispatch(videoFeedback(feedback));
      // The form may have been closed and another call begun meanwhile.
      if (called(getState()) === call) dispatch(checkVideoCallStatus(null));
      dispatch(
        errorHandler(Strings.SCHEDULE_SCREEN.FEEDBACK_SUCCESS_MESSAGE, Strings.ALERT_MESSAGES.SUCCESS),
      );
      return true;
    } catch (reason) {
      dispatch(tellFailure(reason));
      return false;
    }
  };
