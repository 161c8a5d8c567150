import { capitalizeFirstLetter } from "../formatting";
import { firstRecord, included } from "../http";
import type { RootState } from "../state";
import type { Project } from "./records";

/**
 * The current project. Two requests load it, one by choice and one the first that the user may enter; whichever
 * succeeds empties what the other held, so that no other project's rules are ever read.
 */
export const projectRecord = (state: RootState) =>
  state.getSelectedProjectReducer.selectedProjectPayload?.data ??
  firstRecord(state.getProjects.projectSessionPayload);

type Switch = {
  [name in keyof Project]-?: Project[name] extends boolean | undefined ? name : never;
}[keyof Project];

/** A switch of the current project. */
export const projectFlag = (name: Switch) => (state: RootState) =>
  projectRecord(state)?.attributes?.[name] === true;

/** The programme leads its users by itself: slides, dashboard, goals. */
export const isAutomated = projectFlag("automation_enabled");

export const partner = (state: RootState) =>
  included(
    state.getSelectedProjectReducer.selectedProjectPayload ?? state.getProjects.projectSessionPayload,
    "partners",
  )[0];
export const isMultilingual = (state: RootState) => partner(state)?.attributes?.multilingual_enabled === true;

/** The signed-in user's membership of the current project. */
export const membership = (state: RootState) => firstRecord(state.getUserDetail.userDetailPayload);
export const projectUserId = (state: RootState) => membership(state)?.id;

/** Archived as a project or as a membership: both leave the user reading only. */
export const isArchived = (state: RootState) =>
  projectFlag("is_archived")(state) || membership(state)?.attributes?.is_archived === true;

/** The signed-in user as the current project knows them. */
export const person = (state: RootState) => included(state.getUserDetail.userDetailPayload, "users")[0];
export const userId = (state: RootState) => {
  const id = person(state)?.id;
  return id === undefined ? undefined : String(id);
};

/** How the user is greeted: the first name as it is, but for its first letter. */
export const greetingName = (state: RootState) =>
  capitalizeFirstLetter(person(state)?.attributes?.first_name) ?? "";

/** The signed-in user's own record, with what only they see of it. */
export const ownProfile = (state: RootState) => state.profile.profileDetailPayload?.data?.attributes;

export type Role = "mentee" | "mentor" | "coordinator";
export const role = (state: RootState) =>
  included(state.getUserDetail.userDetailPayload, "project_roles")[0]?.attributes?.name;
export const isMentee = (state: RootState) => role(state) === "mentee";
export const isMentor = (state: RootState) => role(state) === "mentor";
export const isCoordinator = (state: RootState) => role(state) === "coordinator";
export const isSuperAdmin = (state: RootState) => person(state)?.attributes?.super_admin === true;

/**
 * No conversations before the entry survey, where it is compulsory. Whoever has answered the exit survey without it
 * isn't asked any more.
 */
export function mustDoSurvey(state: RootState): boolean {
  const {
    survey_state,
    exit_survey_state,
    "survey_compulsory?": isCompulsory,
  } = membership(state)?.attributes ?? {};
  const isOpen = survey_state === "unstarted" && exit_survey_state !== "completed";
  return isMentee(state) && isOpen && isCompulsory === true;
}
