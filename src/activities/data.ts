// What others may load of activities and assignments without their screens.
export { getAssignmentData } from "./assignments/assignments";
export { openActivities } from "./list/activities";
export { getProjectUserMentorActivitiesQuestion } from "./question/questions";
export { activitiesRecords } from "./records";
