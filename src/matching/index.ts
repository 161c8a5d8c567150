// Matching mentees with mentors: surveys, the mentor's matching profile, and the choice of a mentor.
export { MenteeQuestionScreen } from "./choosing/MenteeQuestionScreen";
export { MentorDetailsScreen } from "./choosing/MentorDetailsScreen";
export { MentorFilterDetailsScreen } from "./directory/MentorFilterDetailsScreen";
export { MentorListScreen } from "./directory/MentorListScreen";
export { MentorProfileScreen } from "./MentorProfileScreen";
export { MentorQuestionScreen } from "./mentorForm/MentorQuestionScreen";
export { MentorQuestionScreenAutomation } from "./questionnaire/MentorQuestionScreenAutomation";
export type { MentorOnList } from "./records";
export { EntrySurveyLandingPage } from "./start/EntrySurveyLandingPage";
export { ExitSurveyPage } from "./start/ExitSurveyPage";
export { MentorTypeformLanding } from "./start/MentorTypeformLanding";
export { SurveyPage } from "./start/SurveyPage";
export { TypeformMenteeScreen } from "./start/TypeformMenteeScreen";
export { TypeformScreen } from "./start/TypeformScreen";
export { MenteeTypeform } from "./surveys/MenteeTypeform";
export { SurveyTypeform } from "./surveys/SurveyTypeform";
export type { SurveyParams } from "./surveys/survey";
