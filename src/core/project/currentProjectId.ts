import { Abandoned } from "../http/failure";
import type { RootState } from "../state";
import { deviceStorage } from "../storage";
import { projectRecord } from "./selectors";

/**
 * Id of the project that the user switched to. Read from the saved record, since the key may hold an empty or damaged
 * value.
 */
export async function chosenProjectId(): Promise<string | undefined> {
  const id = (await deviceStorage.read("PROJECT_SWITCHER_DATA"))?.id;
  // Not validated: the server refuses an invalid id, and `getSelectedProject` then forgets it.
  return id ? String(id) : undefined;
}

/** Id of the project that the user switched to, else of the loaded one. */
export const currentProjectId = async (state: RootState): Promise<string | undefined> =>
  (await chosenProjectId()) ?? projectRecord(state)?.id;

/** For requests that need a project: cancels the action when none is known. */
export async function knownProjectId({ getState }: { getState: () => RootState }): Promise<string> {
  const id = await currentProjectId(getState());
  if (!id) throw new Abandoned("No project is known yet");
  return id;
}
