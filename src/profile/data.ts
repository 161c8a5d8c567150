// What others may know of a profile without its screens.
export { useAssessments } from "./assessment/scores";
export { profileRecords, type SelfAssessment } from "./records";
