import { Abandoned } from "../http/failure";
import type { RootState } from "../state";
import { deviceStorage } from "../storage";
import { projectRecord } from "./selectors";

/** The project chosen by a switch. Its record counts, not the key: the phone may hold an empty or broken value. */
export async function chosenProjectId(): Promise<string | undefined> {
  const id = (await deviceStorage.read("PROJECT_SWITCHER_DATA"))?.id;
  // Of whatever kind: it is compared with the one that the server refuses, and given up then.
  return id ? String(id) : undefined;
}

/** The project chosen by a switch, else the one that is loaded. */
export const currentProjectId = async (state: RootState): Promise<string | undefined> =>
  (await chosenProjectId()) ?? projectRecord(state)?.id;

/** The same for requests that make no sense without one. */
export async function knownProjectId({ getState }: { getState: () => RootState }): Promise<string> {
  const id = await currentProjectId(getState());
  if (!id) throw new Abandoned("No project is known yet");
  return id;
}
