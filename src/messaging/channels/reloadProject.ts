import { getUserDetails, refreshProject } from "../../core/project";
import type { Thunk } from "../../core/state";
import { channelsUser } from "./channelDocuments";
import { reloadMembers } from "./members";

/**
 * Reloads the current project, then the user's membership and conversations, in parallel with `others`. `others` also
 * run when the project fails to load, so that the screen can show whether its content is up to date.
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
    // Access to the project was lost or the user has switched: the data would be stale.
    if (getState().stay !== stay) return project;
    const ofProject = isLoaded ? [getUserDetails(), reloadMembers(), channelsUser()] : [];
    await Promise.all([...ofProject, ...others].map((load) => dispatch(load)));
    await project;
  };
