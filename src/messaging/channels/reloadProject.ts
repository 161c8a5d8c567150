import { getUserDetails, refreshProject } from "../../core/project";
import type { Thunk } from "../../core/state";
import { channelsUser, getChannels } from "./channelDocuments";

/**
 * Loads the current project anew, and then the user's place and conversations in it, side by side with whatever
 * else the screen shows. The drawer shows the conversations as soon as they are there. Rejects with the first
 * failure, of which the user has been told.
 */
export const reloadProject =
  (...others: Thunk<Promise<unknown>>[]): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(refreshProject());
    const loads = [getUserDetails(), getChannels(), channelsUser(), ...others];
    await Promise.all(loads.map((load) => dispatch(load)));
  };
