/*
 * Leaves the chat for the achievements screen: it dispatches a data check that is given the
 * current connectivity, then closes the channel, and navigates last.
 */
import { isOnline } from "../../../core/connectivity";
import { checkData } from "../../../core/menteeMentor";
import { navigationRef } from "../../../core/navigation";
import type { Thunk } from "../../../core/state";
import { closeChannel } from "../../conversation/openChannel";

export const openAchievements = (): Thunk => (dispatch, getState) => {
  dispatch(checkData(isOnline(getState())));
  dispatch(closeChannel());
  navigationRef.navigate("achievement");
};
