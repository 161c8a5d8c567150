// Activities: questions that mentees answer and mentors read. Assignments: files that mentees hand in.
export { AssignmentScreen } from "./assignments/AssignmentScreen";
export { ActivitiesScreen } from "./list/ActivitiesScreen";
export { ActivitiesMentorQuestionScreen } from "./question/ActivitiesMentorQuestionScreen";
export { ActivitiesQuestionScreen } from "./question/ActivitiesQuestionScreen";
