// The home screen and what can be reached from it.

export { DashboardScreen } from "./DashboardScreen";
export { LandingScreen } from "./LandingScreen";
export type { MenteeData } from "./mentor/MenteeDetailsDashboard";
export { MenteeDetailsDashboard } from "./mentor/MenteeDetailsDashboard";
export { ProjectListScreen } from "./projectList/ProjectListScreen";
export { DashboardIntroSlides, DashboardIntroSlidesMentor } from "./slides/DashboardSlides";
