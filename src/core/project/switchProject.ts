import { Abandoned, titleGiven } from "../http";
import { showToast } from "../messages";
import { type PlainRoute, resetStackAndNavigate } from "../navigation";
import { finishWork } from "../running";
import { getUserData, userSignInInfo } from "../session/rememberedSignIn";
import type { Thunk } from "../state";
import { deviceStorage } from "../storage";
import { currentProjectId } from "./currentProjectId";
import { getProjects } from "./projects";
import type { ProjectRecord } from "./records";
import { getSelectedProject, isRefusal } from "./selectedProject";

export const SWITCH_PROJECT = "SWITCH_PROJECT";

/** Clears the store and restarts at `route` for another project. Keeps the remembered sign-in and unsent messages. */
export const projectSwitcher =
  (route: PlainRoute = "SplashScreen"): Thunk =>
  (dispatch, getState) => {
    const remembered = getUserData(getState());
    dispatch({ type: SWITCH_PROJECT });
    resetStackAndNavigate(route);
    dispatch(userSignInInfo(remembered));
  };

/**
 * Switches to another project. The server is told only after the project has loaded: if loading fails, the next sign-in
 * must not open that project again.
 */
export const switchProject =
  (project: ProjectRecord): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id } = project;
    if (!id) throw new Error("The project has no record");
    const { stay } = getState();
    const { isRefusalShown } = await dispatch(finishWork({ isSwitch: true }));
    if (getState().stay !== stay) throw new Abandoned("The user has gone on");
    // The reset would close its dialog before anybody could read it.
    if (isRefusalShown) throw new Abandoned("A refusal is to be read first");
    await deviceStorage.write("PROJECT_SWITCHER_DATA", project);
    await deviceStorage.write("LAST_ACCESSED_PROJECT_ID", id);
    dispatch(projectSwitcher());
  };

/**
 * Reloads the open project: whoever is added to another one stays. A start names the one that was `lastUsed`; if none is
 * known, the first accessible one opens. If access was lost, switches to the next accessible project, with a clean store.
 */
export const refreshProject =
  (lastUsed?: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = lastUsed ?? (await currentProjectId(getState()));
    if (!id) {
      await dispatch(getProjects());
      return;
    }
    try {
      await dispatch(getSelectedProject(id));
    } catch (reason) {
      if (isRefusal(reason)) {
        dispatch(projectSwitcher());
        // A toast, because the restart would close a dialog.
        showToast(titleGiven(reason) ?? "Unauthorized", { long: true });
      }
      throw reason;
    }
  };
