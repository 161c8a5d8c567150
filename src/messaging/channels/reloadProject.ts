import { getUserDetails, refreshProject } from "../../core/project";
import type { Thunk } from "../../core/state";
import { channelsUser } from "./channelDocuments";
import { reloadMembers } from "./members";

/**
 * Loads the current project anew, and then the user's place and conversations in it, side by side with whatever
 * else the screen shows. The drawer shows the conversations as soon as they are there. What the screen shows is also
 * loaded when the project can't be: by that the user sees whether it is up to date.
 */
export const reloadProject =
  (...others: Thunk<Promise<unknown>>[]): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { stay } = getState();
    const project = dispatch(refreshProject());
    const isLoaded = await project.then(
      () => true,
      () => false,
    );
    // Whoever may not enter it any more is on the way to another one.
    if (getState().stay !== stay) return project;
    const ofProject = isLoaded ? [getUserDetails(), reloadMembers(), channelsUser()] : [];
    await Promise.all([...ofProject, ...others].map((load) => dispatch(load)));
    await project;
  };
