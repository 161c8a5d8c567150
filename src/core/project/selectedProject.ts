import { Endpoints } from "../Endpoints";
import { ApiClient, type Document, type Failure, isFailure, titleGiven } from "../http";
import { remoteAction, remoteCases, type Slice, sliceReducer } from "../remote";
import { deviceStorage } from "../storage";
import { Strings } from "../texts";
import { chosenProjectId } from "./currentProjectId";
import type { ProjectDocument, ProjectRecord } from "./records";

interface SelectedProjectState {
  fetching: boolean;
  /** The chosen project with its partner first. */
  selectedProjectPayload: ProjectDocument | null;
  isConnectionProject?: boolean;
  error?: string;
}

/** One project, or the list that answers when none was named. */
type Received = Document<ProjectRecord | ProjectRecord[]>;
const projectOf = ({ data }: Received) => (Array.isArray(data) ? data[0] : (data ?? undefined));
const isConnectionProject = (document: Received) =>
  projectOf(document)?.attributes?.is_connection_project === true;

const withoutProject: Failure = { status: 200, data: {} };
/** The server's own word on this project, other than a lost connection or a server in trouble. */
const isRefusal = (reason: unknown) =>
  reason === withoutProject || (isFailure(reason) && (reason.status === 403 || reason.status === 404));

/** After a refusal the next load falls back to the first project that the user may enter. */
async function forget(refused: string | undefined) {
  // Unless the user has chosen another one meanwhile.
  if ((await chosenProjectId()) === refused) {
    await deviceStorage.remove("LAST_ACCESSED_PROJECT_ID", "PROJECT_SWITCHER_DATA", "PROJECT_ID");
  }
}

const noProject = { selectedProjectPayload: null, isConnectionProject: undefined };

/**
 * Loads the project chosen by a switch, else the given one, else the first that the user may enter; gives
 * whether it is a connection project. Of a refused project nothing is kept, neither on the device nor in the store.
 */
export const getSelectedProject = remoteAction("GET_SELECTED_PROJECT", {
  async call(projectId: string | number | undefined) {
    const chosen = await chosenProjectId();
    const id = chosen ?? projectId;
    const query = id
      ? `/${encodeURIComponent(id)}?include=partner,ask_graduate`
      : "?filter[is_authorized]=true&page[number]=1&page[size]=1&sort=starts_on";
    try {
      const reply = await ApiClient.httpGet<Received>(Endpoints.GET_PROJECTS + query);
      if (!reply.data || !projectOf(reply.data)?.id) throw withoutProject;
      return reply;
    } catch (reason) {
      if (isRefusal(reason)) await forget(chosen);
      throw reason;
    }
  },
  types: { fail: "GET_SELECTED_PROJECTS_FAIL" },
  payload: "selectedProjectPayload",
  held: (state): Received | null => state.getSelectedProjectReducer.selectedProjectPayload,
  async accept(document) {
    const project = projectOf(document);
    if (project?.id) await deviceStorage.write("PROJECT_ID", project.id);
    return Array.isArray(document.data) ? { data: project, included: document.included } : document;
  },
  members: (document) => ({ isConnectionProject: isConnectionProject(document) }),
  result: ({ data }) => isConnectionProject(data),
  failMembers: (reason) => (isRefusal(reason) ? noProject : {}),
  message: (reason) => titleGiven(reason) ?? (isRefusal(reason) ? "Unauthorized" : Strings.NETWORK_ERROR),
});

const getSelectedProjectReducer: Slice<SelectedProjectState> = sliceReducer(
  { fetching: false, selectedProjectPayload: null },
  { ...remoteCases(getSelectedProject), GET_PROJECTS_SUCCESS: () => noProject },
);
export default getSelectedProjectReducer;
