import { Endpoints } from "../Endpoints";
import { ApiClient, type Document, type Failure, isFailure, titleGiven } from "../http";
import { remoteAction, remoteCases, type Slice, sliceReducer } from "../remote";
import { deviceStorage } from "../storage";
import { Strings } from "../texts";
import { chosenProjectId } from "./currentProjectId";
import type { ProjectDocument, ProjectRecord } from "./records";

interface SelectedProjectState {
  fetching: boolean;
  /** The current project; `included` holds its partner. */
  selectedProjectPayload: ProjectDocument | null;
  isConnectionProject?: boolean;
  error?: string;
}

/** A single project, or a list if the request named none. */
type Received = Document<ProjectRecord | ProjectRecord[]>;
const projectOf = ({ data }: Received) => (Array.isArray(data) ? data[0] : (data ?? undefined));
const asRecord = (document: Received): Received =>
  Array.isArray(document.data) ? { data: document.data[0], included: document.included } : document;
const isConnectionProject = (document: Received) =>
  projectOf(document)?.attributes?.is_connection_project === true;

const withoutProject: Failure = { status: 200, data: {} };
/** The server refuses this project (403, 404 or no data). Network errors and 5xx don't count. */
export const isRefusal = (reason: unknown) =>
  reason === withoutProject || (isFailure(reason) && (reason.status === 403 || reason.status === 404));

/** Forgets a refused project. The next load falls back to the first project that the user can access. */
async function forget(refused: string | undefined) {
  // The user may have switched again while the request was running.
  if ((await chosenProjectId()) === refused) {
    await deviceStorage.remove("LAST_ACCESSED_PROJECT_ID", "PROJECT_SWITCHER_DATA", "PROJECT_ID");
  }
}

const noProject = { selectedProjectPayload: null, isConnectionProject: undefined };

/**
 * Loads the project that the user switched to, else `projectId`, else the first accessible one. Resolves to whether it
 * is a connection project. A refused project is removed from the device and the store.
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
  held({ getSelectedProjectReducer, getProjects }): Received | null {
    const { projectSessionPayload: first } = getProjects;
    return getSelectedProjectReducer.selectedProjectPayload ?? (first && asRecord(first));
  },
  async accept(document) {
    const project = projectOf(document);
    if (project?.id) await deviceStorage.write("PROJECT_ID", project.id);
    return asRecord(document);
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
