import { Abandoned, titleGiven } from "../http";
import { showToast } from "../messages";
import { type PlainRoute, resetStackAndNavigate } from "../navigation";
import { finishWork } from "../running";
import { getUserData, userSignInInfo } from "../session/rememberedSignIn";
import type { Thunk } from "../state";
import { deviceStorage } from "../storage";
import { chosenProjectId } from "./currentProjectId";
import { getProjects } from "./projects";
import type { ProjectRecord } from "./records";
import { getSelectedProject } from "./selectedProject";

export const SWITCH_PROJECT = "SWITCH_PROJECT";

/** Empties the store for another project and starts anew; the remembered sign-in and unsent messages stay. */
export const projectSwitcher =
  (route: PlainRoute = "SplashScreen"): Thunk =>
  (dispatch, getState) => {
    const remembered = getUserData(getState());
    dispatch({ type: SWITCH_PROJECT });
    resetStackAndNavigate(route);
    dispatch(userSignInInfo(remembered));
  };

/**
 * Makes another project the current one, and starts anew with it. The server hears of it once the project has opened:
 * one that doesn't would meet the user again after each sign-in.
 */
export const switchProject =
  (project: ProjectRecord): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id } = project;
    if (!id) throw new Error("The project has no record");
    const { stay } = getState();
    await dispatch(finishWork({ isSwitch: true }));
    if (getState().stay !== stay) throw new Abandoned("The user has gone on");
    await deviceStorage.write("PROJECT_SWITCHER_DATA", project);
    await deviceStorage.write("LAST_ACCESSED_PROJECT_ID", id);
    dispatch(projectSwitcher());
  };

/**
 * Loads the current project anew: the chosen one, else the one used last, if given, else the first that the user may
 * enter. One that the user may not enter any more makes room for the next as a switch does, so that nothing of it
 * governs the other.
 */
export const refreshProject =
  (lastUsed?: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (!lastUsed && !(await chosenProjectId())) {
      await dispatch(getProjects());
      return;
    }
    try {
      await dispatch(getSelectedProject(lastUsed));
    } catch (reason) {
      if (reason instanceof Abandoned) throw reason;
      const isKept = (await deviceStorage.read("LAST_ACCESSED_PROJECT_ID")) ?? (await chosenProjectId());
      if (!isKept) {
        dispatch(projectSwitcher());
        // A dialog would not outlast the switch.
        showToast(titleGiven(reason) ?? "Unauthorized", { long: true });
      }
      throw reason;
    }
  };
