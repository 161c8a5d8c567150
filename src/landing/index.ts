// Home: what a signed-in user sees first, and the roads that start there.

export { Dashboard } from "./dashboard/Dashboard";
export { LandingScreen } from "./LandingScreen";
