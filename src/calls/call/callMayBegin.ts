import { showToast } from "../../core/messages";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { isCalling } from "./status";

/** Safeguarding: calls are allowed only between 8:00 and 21:00. */
export const isCallTime = (hour: number) => hour >= 8 && hour < 21;

/** Checks whether a call can begin now. If not, tells the user why. */
export const callMayBegin = (): Thunk<boolean> => (_, getState) => {
  const { VIDEO_RESTRICT_MESSAGE, CALL_IN_PROGRESS } = Strings.SCHEDULE_SCREEN;
  if (!isCallTime(new Date().getHours())) showToast(VIDEO_RESTRICT_MESSAGE, { long: true });
  else if (isCalling(getState())) showToast(CALL_IN_PROGRESS);
  else return true;
  return false;
};
