// Moving about from code that is not a screen.
export {
  navigateToScreen,
  type Redirect,
  resetNavigation,
  resetStackAndNavigate,
  whenRouteIsReady,
} from "./moving";
export { navigationRef } from "./navigationRef";
