// Goals and their steps, the mood about them, and the end of a programme: recap, farewell and certificate.
export { ExitSurveyLandingPageMentor } from "./farewell/ExitSurveyLandingPageMentor";
export { OffBordingSlider } from "./farewell/OffBordingSlider";
export { AreaChart } from "./mood/AreaChart";
export { PersonalGoals } from "./personal/PersonalGoals";
export { ProgrammeGoals } from "./programme/ProgrammeGoals";
