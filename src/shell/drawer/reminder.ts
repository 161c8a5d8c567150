import { membership } from "../../core/project";
import type { RootState } from "../../core/state";
import { isOutOfMentors } from "../../matching/data";

/** A mentee who has done the entry survey waits for mentors to come. */
export function waitsForMentor(state: RootState): boolean {
  const { survey_state, "has_survey?": hasSurvey } = membership(state)?.attributes ?? {};
  return isOutOfMentors(state) && hasSurvey === true && survey_state !== "unstarted";
}
