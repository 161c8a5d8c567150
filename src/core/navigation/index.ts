// Navigation from code outside of screens.
export {
  navigateToScreen,
  openInDrawer,
  type Redirect,
  resetNavigation,
  resetStackAndNavigate,
  whenRouteIsReady,
} from "./moving";
export { navigationRef, returning } from "./navigationRef";
export type { PlainRoute, RouteName, Routes, Way } from "./routes";
export { type HeaderKey, useHeader, useParams, useSetParams } from "./screens";
export { useBackPress } from "./useBackPress";
export { useInsteadOfBack } from "./useInsteadOfBack";
export { useIsHere } from "./useIsHere";
export { ScreensCovered, useOnFocusedScreen } from "./useOnFocusedScreen";
export { useOnReturn } from "./useOnReturn";
export { useOnVisit } from "./useOnVisit";
