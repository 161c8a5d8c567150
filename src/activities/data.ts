// What other features may load of activities and assignments without importing their screens.
export { getAssignmentData } from "./assignments/assignments";
export { openActivities } from "./list/activities";
export { getProjectUserMentorActivitiesQuestion } from "./question/questions";
export { activitiesRecords } from "./records";
