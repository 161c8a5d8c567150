import { briefly } from "../../core/running";
import type { Thunk } from "../../core/state";

/**
 * The latest submission by activity id. It runs on when its screen is left. Keyed by `stay`, so a sign-out or a switch of
 * projects starts afresh.
 */
const submissions = new WeakMap<object, Map<number, Promise<unknown>>>();

/** Notes the requests that send an answer and move on to the next question. */
export const submitting =
  (activityId: number, requests: Promise<unknown>): Thunk<Promise<unknown>> =>
  (_, getState) => {
    const { stay } = getState();
    const ended = requests.catch(() => undefined);
    submissions.set(stay, new Map(submissions.get(stay)).set(activityId, ended));
    return requests;
  };

/** Waits for the end of a running submission. Resolves to false if that takes too long. Never rejects. */
export const submissionEnded =
  (activityId: number): Thunk<Promise<boolean>> =>
  async (_, getState) => {
    const ended = Promise.resolve(submissions.get(getState().stay)?.get(activityId));
    return (await briefly(ended.then(() => true))) === true;
  };
