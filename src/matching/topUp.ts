import { showToast } from "../core/messages";
import { isMentee, membership, projectFlag, projectRecord } from "../core/project";
import type { RootState } from "../core/state";
import { Strings } from "../core/texts";

/** In these projects staff assign mentors to the mentees who have answered the quiz. */
export const isStaffAssigning = projectFlag("mentor_profile_enabled");

/** True for mentees who can choose a mentor while the project has none available. */
export const isOutOfMentors = (state: RootState) =>
  isMentee(state) &&
  !isStaffAssigning(state) &&
  membership(state)?.attributes?.state === "unmatched" &&
  projectFlag("typeform_enabled")(state) &&
  projectRecord(state)?.attributes?.matching_enabled === false;

export function sayThatMentorsWillCome() {
  const { MENTOR_MATCHING_TOOL, ALL_THE_MENTORS_TEXT } = Strings.TOAST_MESSAGES;
  showToast(`${MENTOR_MATCHING_TOOL}\n${ALL_THE_MENTORS_TEXT}`, { long: true });
}
