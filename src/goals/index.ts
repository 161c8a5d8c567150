// Goals with their steps and moods, and the end of a programme: recap, farewell and certificate.
export { CertificateScreen } from "./farewell/CertificateScreen";
export { EarlyRelease } from "./farewell/EarlyRelease";
export { ExitSurveyLandingPageMentor } from "./farewell/ExitSurveyLandingPageMentor";
export { GoodByeMentee } from "./farewell/GoodByeMentee";
export { GoodByeMentorLandingScreen } from "./farewell/GoodByeMentor";
export { OffBordingSlider } from "./farewell/OffBordingSlider";
export { AreaChart } from "./mood/AreaChart";
export { PersonalGoals } from "./personal/PersonalGoals";
export { ProgrammeGoals } from "./programme/ProgrammeGoals";
export type { RecapParams } from "./recap/RecapScreens";
export { RecapScreens } from "./recap/RecapScreens";
export type { GoalsParams } from "./useGoalsOwner";
