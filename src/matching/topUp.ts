import { showToast } from "../core/messages";
import { isMentee, membership, projectFlag, projectRecord } from "../core/project";
import type { RootState } from "../core/state";
import { Strings } from "../core/texts";

/** A mentee wants a mentor while the project has none left. */
export const isOutOfMentors = (state: RootState) =>
  isMentee(state) &&
  membership(state)?.attributes?.state === "unmatched" &&
  projectFlag("typeform_enabled")(state) &&
  projectRecord(state)?.attributes?.matching_enabled === false;

export function sayThatMentorsWillCome() {
  const { MENTOR_MATCHING_TOOL, ALL_THE_MENTORS_TEXT } = Strings.TOAST_MESSAGES;
  showToast(`${MENTOR_MATCHING_TOOL}\n${ALL_THE_MENTORS_TEXT}`, { long: true });
}
