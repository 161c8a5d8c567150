import type { RootState } from "../state";
import { deviceStorage } from "../storage";
import { firstProject, selectedProject } from "./selectors";

/** The project chosen by a switch, else the first that the user may enter, else the one that was loaded by id. */
export async function currentProjectId(state: RootState): Promise<string | undefined> {
  const chosen = await deviceStorage.read("PROJECT_SWITCHER_DATA");
  return chosen?.id ?? firstProject(state)?.id ?? selectedProject(state)?.id;
}
