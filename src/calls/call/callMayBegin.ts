import { showToast } from "../../core/messages";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { isCalling } from "./status";

/** Young people are called between 8 in the morning and 9 in the evening. */
export const isCallTime = (hour: number) => hour >= 8 && hour < 21;

/** Whether a call can begin now; if not, the user has been told why. */
export const callMayBegin = (): Thunk<boolean> => (_, getState) => {
  const { VIDEO_RESTRICT_MESSAGE, CALL_IN_PROGRESS } = Strings.SCHEDULE_SCREEN;
  if (!isCallTime(new Date().getHours())) showToast(VIDEO_RESTRICT_MESSAGE, { long: true });
  else if (isCalling(getState())) showToast(CALL_IN_PROGRESS);
  else return true;
  return false;
};
