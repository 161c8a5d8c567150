// Getting in and out: every screen before the app itself.
export { authorization, logOut } from "./data";
export { LoginScreen } from "./LoginScreen";
export { WelcomeScreen } from "./WelcomeScreen";
