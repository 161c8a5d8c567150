// What other features may use of the profile without importing its screens.
export { useAssessments } from "./assessment/scores";
export { profileRecords, type SelfAssessment } from "./records";
