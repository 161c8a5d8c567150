// Home: what a signed-in user sees first, and the roads that start there.
export { LandingScreen } from "./LandingScreen";
