import { membership } from "../../core/project";
import type { RootState } from "../../core/state";
import { isOutOfMentors } from "../../matching/data";

/** True for mentees who have finished the entry survey while no mentor is available. */
export function waitsForMentor(state: RootState): boolean {
  const { survey_state, "has_survey?": hasSurvey } = membership(state)?.attributes ?? {};
  return isOutOfMentors(state) && hasSurvey === true && survey_state !== "unstarted";
}
