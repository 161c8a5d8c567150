import { availableBatch, earnedBatch, loadMessageStreak } from "../../../achievements/data";
import { isOnline } from "../../../core/connectivity";
import { checkData } from "../../../core/marks";
import { navigationRef } from "../../../core/navigation";
import { projectUserId } from "../../../core/project";
import type { Thunk } from "../../../core/state";
import { closeChannel } from "../../conversation/openChannel";

const drawerPlaceOfAchievements = 4;

/** Leaves the conversation for the mentee's badges, with their lists up to date where that is possible. */
export const openAchievements = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const id = projectUserId(getState());
  const online = isOnline(getState());
  dispatch(checkData(online));
  dispatch(closeChannel({ drawerIndex: drawerPlaceOfAchievements }));
  if (online && id) {
    dispatch(earnedBatch(id));
    dispatch(availableBatch(id));
    dispatch(loadMessageStreak());
  }
  navigationRef.navigate("achievement");
};
