// Home: what a signed-in user sees first, and the roads that start there.

export { DashboardScreen } from "./DashboardScreen";
export { LandingScreen } from "./LandingScreen";
export type { MenteeData } from "./mentor/MenteeDetailsDashboard";
export { MenteeDetailsDashboard } from "./mentor/MenteeDetailsDashboard";
export { ProjectListScreen } from "./projectList/ProjectListScreen";
export { DashboardIntroSlides, DashboardIntroSlidesMentor } from "./slides/DashboardSlides";
