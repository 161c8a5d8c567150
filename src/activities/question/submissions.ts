import { type Slice, sliceReducer } from "../../core/remote";
import type { Thunk } from "../../core/state";

/** The latest submission by activity id. It runs on when its screen is left. */
export const submissionsReducer: Slice<Record<number, Promise<unknown> | undefined>> = sliceReducer(
  {},
  {
    ANSWER_SUBMITTED: ({ activityId, ended }: { activityId: number; ended: Promise<unknown> }) => ({
      [activityId]: ended,
    }),
  },
);

/** Notes the requests that send an answer and move on to the next question. */
export const submitting =
  (activityId: number, requests: Promise<unknown>): Thunk<Promise<unknown>> =>
  (dispatch) => {
    dispatch({ type: "ANSWER_SUBMITTED", activityId, ended: requests.catch(() => undefined) });
    return requests;
  };

/** Waits for the end of a running submission. Never rejects. */
export const submissionEnded =
  (activityId: number): Thunk<Promise<unknown>> =>
  async (_, getState) =>
    getState().activitySubmissions[activityId];
