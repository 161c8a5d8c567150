/*
 * Loads projects from the server and keeps the accessible one that starts first in a slice of the
 * store. getProjects dispatches getProjectsForSurvey, whose `accept` writes the project's id to
 * the device before it returns the list. This slice and the one in selectedProject.ts take turns:
 * a successful load in either empties the project held by the other. The paged lists of active and
 * archived projects come from remoteList and have no field in this slice.
 */
import { Endpoints } from "../Endpoints";
import { ApiClient, firstRecord, isEmptyList, noReply, secondOrFirstTitle } from "../http";
import { remoteList } from "../lists";
import { mayBeIgnored, remoteAction, remoteCases, type Slice, sliceReducer } from "../remote";
import { loseAccess } from "../session/lossOfAccess";
import type { RootState, Thunk } from "../state";
import { deviceStorage } from "../storage";
import type { ProjectDocument, ProjectListDocument } from "./records";

interface ProjectsState {
  fetching: boolean;
  /** The first project that the user can access, with its partner. */
  projectSessionPayload: ProjectListDocument | null;
  isConnectionProject: boolean;
  currentProjectPayload: ProjectDocument | null;
  lastSwitchedProjectPayload: unknown;
  error?: string;
}

const held = (state: RootState) => state.getProjects.projectSessionPayload;
/**
 * A project without the flag counts as false, so the state holds a real boolean.
 */
const isConnectionProject = (list: ProjectListDocument) =>
  firstRecord(list)?.attributes?.is_connection_project === true;

/** Loads the accessible project that starts first. An empty list means that access was lost: the user is signed out. */
export const getProjectsForSurvey = remoteAction("GET_PROJECTS", {
  call: (_: undefined) =>
    ApiClient.httpGet<ProjectListDocument>(
      `${Endpoints.GET_PROJECTS}?filter[is_authorized]=true&page[number]=1&page[size]=1&sort=starts_on`,
    ),
  payload: "projectSessionPayload",
  held,
  async accept(list, { dispatch }) {
    // Must come before the id check: an empty list has no id either and would end in noReply
    // instead of loseAccess.
    if (isEmptyList(list)) throw dispatch(loseAccess());
    const id = firstRecord(list)?.id;
    if (!id) throw noReply();
    await deviceStorage.write("PROJECT_ID", id);
    return list;
  },
  members: (list) => ({ isConnectionProject: isConnectionProject(list) }),
  message: secondOrFirstTitle,
});

/**
 * The two lists differ only in `is_archived`. They sort by descending start date, the reverse of
 * getProjectsForSurvey, which wants the earliest.
 */
const projectsThat = (name: string, isArchived: boolean) =>
  remoteList(name, {
    call: (_: undefined, { page }) =>
      ApiClient.httpGet<ProjectListDocument>(
        `${Endpoints.GET_PROJECTS}?filter[is_authorized]=true&filter[is_archived]=${isArchived}` +
          `&${page}&sort=-starts_on`,
      ),
    pageSize: 15,
  });
/** All projects that the user can access, newest first. */
export const getActiveProjects = projectsThat("GET_ACTIVE_PROJECTS", false);
export const getArchivedProjects = projectsThat("GET_ARCHIVED_PROJECTS", true);

/** Loads the accessible project that starts first. Resolves to whether it is a connection project. */
export const getProjects = (): Thunk<Promise<boolean>> => (dispatch) =>
  mayBeIgnored(dispatch(getProjectsForSurvey()).then(isConnectionProject));

/**
 * Has no `accept`, so loading a project this way leaves PROJECT_ID on the device as it was.
 */
export const currentProject = remoteAction("CURRENT_PROJECT", {
  call: (id: string | number) =>
    ApiClient.httpGet<ProjectDocument>(`${Endpoints.GET_PROJECTS}/${encodeURIComponent(id)}`),
  payload: "currentProjectPayload",
});

interface LastProject {
  type: "users";
  id: string;
  attributes: { last_accessed_project_id: string | number };
}

/** Saves on the server which project the user switched to. */
export const lastSwitchedProject = remoteAction("LAST_SWITCHED_PROJECT", {
  call: (user: LastProject) => ApiClient.httpPatch<unknown>(`${Endpoints.USERS}/${user.id}`, { data: user }),
  types: { request: "LAST_SWITCHED_PROJECT", fail: "LAST_SWITCHED_PROJECT" },
  payload: "lastSwitchedProjectPayload",
});

const getProjectsReducer: Slice<ProjectsState> = sliceReducer(
  {
    fetching: false,
    projectSessionPayload: null,
    isConnectionProject: false,
    currentProjectPayload: null,
    lastSwitchedProjectPayload: null,
  },
  {
    ...remoteCases(getProjectsForSurvey),
    ...remoteCases(currentProject, { busy: false }),
    ...remoteCases(lastSwitchedProject, { busy: false }),
    // Otherwise `held` in selectedProject.ts could fall back to this older project once a refusal
    // has emptied its own payload.
    GET_SELECTED_PROJECT_SUCCESS: () => ({ projectSessionPayload: null, isConnectionProject: false }),
    // Request and failure share this type, so a save that starts or fails leaves `error` empty.
    // Placed after the spreads, it wins over a case of the same name from remoteCases.
    LAST_SWITCHED_PROJECT: () => ({ fetching: false, error: "" }),
  },
);
export default getProjectsReducer;
