// What others may know of a profile without its screens.
export {
  type Assessments,
  getProfileBuilderSummary,
  type SelfAssessment,
  useAssessments,
} from "./assessment/scores";
