// What others may load of activities without their screens.
export { getAssignmentData } from "./assignments/assignments";
export { getProjectUserActivitiesMentor, openActivities } from "./list/activities";
