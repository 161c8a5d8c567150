import { capitalizeFirstLetter } from "../formatting";
import { firstRecord, included } from "../http";
import type { RootState } from "../state";
import type { Project } from "./records";

/**
 * The current project. Two requests can load it (the chosen project, or the first accessible one); each clears the
 * other's result, so that the settings of two projects never mix.
 */
export const projectRecord = (state: RootState) =>
  state.getSelectedProjectReducer.selectedProjectPayload?.data ??
  firstRecord(state.getProjects.projectSessionPayload);

type Switch = {
  [name in keyof Project]-?: Project[name] extends boolean | undefined ? name : never;
}[keyof Project];

/** Reads a boolean setting of the current project. */
export const projectFlag = (name: Switch) => (state: RootState) =>
  projectRecord(state)?.attributes?.[name] === true;

/** Automated programme: guides its users with slides, a dashboard and goals. */
export const isAutomated = projectFlag("automation_enabled");

export const partner = (state: RootState) =>
  included(
    state.getSelectedProjectReducer.selectedProjectPayload ?? state.getProjects.projectSessionPayload,
    "partners",
  )[0];
export const isMultilingual = (state: RootState) => partner(state)?.attributes?.multilingual_enabled === true;

export const membership = (state: RootState) => firstRecord(state.getUserDetail.userDetailPayload);
export const projectUserId = (state: RootState) => membership(state)?.id;

/** Read-only: the project or the membership is archived. */
export const isArchived = (state: RootState) =>
  projectFlag("is_archived")(state) || membership(state)?.attributes?.is_archived === true;

/** The signed-in user's record as included with the membership. */
export const person = (state: RootState) => included(state.getUserDetail.userDetailPayload, "users")[0];
export const userId = (state: RootState) => {
  const id = person(state)?.id;
  return id === undefined ? undefined : String(id);
};

/** First name, capitalised */
export const greetingName = (state: RootState) =>
  capitalizeFirstLetter(person(state)?.attributes?.first_name) ?? "";

/** The signed-in user's own record, which has private fields too. */
export const ownProfile = (state: RootState) => state.profile.profileDetailPayload?.data?.attributes;

export type Role = "mentee" | "mentor" | "coordinator";
export const role = (state: RootState) =>
  included(state.getUserDetail.userDetailPayload, "project_roles")[0]?.attributes?.name;
export const isMentee = (state: RootState) => role(state) === "mentee";
export const isMentor = (state: RootState) => role(state) === "mentor";
export const isCoordinator = (state: RootState) => role(state) === "coordinator";
export const isSuperAdmin = (state: RootState) => person(state)?.attributes?.super_admin === true;

/**
 * Blocks conversations until a compulsory entry survey is done. Users who have already answered the exit survey are let
 * through.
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
