// The current project, the signed-in user's membership of it, and switching projects.
export { clearFlag, hasBuddyCard } from "./clearFlag";
export { chosenProjectId, currentProjectId, knownProjectId } from "./currentProjectId";
export { goHome, type HomeParams } from "./goHome";
export { guarded } from "./guarded";
export {
  currentProject,
  getActiveProjects,
  getArchivedProjects,
  getProjects,
  getProjectsForSurvey,
  lastSwitchedProject,
} from "./projects";
export { getUserDetails, updateState } from "./projectUser";
export { projectName, setSideMenuItems } from "./projectView";
export type {
  Ethnicity,
  Membership,
  Partner,
  ProfileDocument,
  Project,
  ProjectRecord,
  User,
} from "./records";
export { getSelectedProject } from "./selectedProject";
export * from "./selectors";
export { projectSwitcher, refreshProject, SWITCH_PROJECT, switchProject } from "./switchProject";
export {
  getIncludedProjectUser,
  getProfileAnew,
  getProfileDetail,
  getProjectUser,
  profileSaved,
  refusalOfUpdate,
  updateIntroSlidesFlag,
  updateMMTTypeformSubmitted,
  updateNotificationPreferences,
  updateProfileDetail,
} from "./userProfile";
