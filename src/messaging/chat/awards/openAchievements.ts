import { navigationRef } from "../../../core/navigation";
import type { Thunk } from "../../../core/state";
import { closeChannel } from "../../conversation/openChannel";

/** Leaves the conversation for the mentee's badges. */
export const openAchievements = (): Thunk => (dispatch) => {
  dispatch(closeChannel());
  navigationRef.navigate("achievement");
};
