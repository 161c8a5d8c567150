import { parseTime } from "../../core/formatting";
import { isMentee, membership } from "../../core/project";
import type { RootState } from "../../core/state";

const fortnight = 14 * 24 * 60 * 60 * 1000;

export const isMatchedMentee = (state: RootState) =>
  isMentee(state) && membership(state)?.attributes?.state === "matched";

/** Leaving early is possible after the programme's entry survey and before its end. */
export function canLeave(state: RootState): boolean {
  const { survey_state, exit_survey_state, "has_survey?": hasSurvey } = membership(state)?.attributes ?? {};
  return (
    isMatchedMentee(state) &&
    hasSurvey === true &&
    survey_state === "completed" &&
    exit_survey_state !== "completed"
  );
}

/** Whether at least 14 days have passed; false for an invalid date. */
export const isFortnightAgo = (since: string | undefined) =>
  since !== undefined && Date.now() - parseTime(since).valueOf() >= fortnight;
