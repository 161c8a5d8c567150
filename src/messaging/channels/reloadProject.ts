import { getUserDetails, refreshProject } from "../../core/project";
import { briefly } from "../../core/running";
import type { Thunk } from "../../core/state";
import { channelsUser } from "./channelDocuments";
import { reloadMembers } from "./members";

/**
 * Reloads the current project, then the user's membership and conversations, in parallel with `others`. `others` also
 * run when the project fails to load or is slow, so that the screen can show whether its content is up to date.
 */
export const reloadProject =
  (...others: Thunk<Promise<unknown>>[]): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { stay } = getState();
    const project = dispatch(refreshProject());
    const isLoaded = project.then(
      () => true,
      () => false,
    );
    // Not until the timeout of a request that hangs, during which "Retry" would seem dead.
    await briefly(isLoaded);
    // Access to the project was lost or the user has switched: the data would be stale.
    if (getState().stay !== stay) return project;
    const ofProject: Thunk<Promise<unknown>> = async () =>
      (await isLoaded) &&
      Promise.all([getUserDetails(), reloadMembers(), channelsUser()].map((load) => dispatch(load)));
    await Promise.all([ofProject, ...others].map((load) => dispatch(load)));
    await project;
  };
