// What others may know of a profile without its screens.
export { type SelfAssessment, useAssessments } from "./assessment/scores";
