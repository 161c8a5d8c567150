import type { NavigationState, PartialState } from "@react-navigation/native";
import { navigationRef } from "./navigationRef";
import type { PlainRoute, RouteName, Way } from "./routes";

/** Parameters of the start-up screen: the drawer route to open after the project has loaded. */
export interface Redirect {
  redirectTo?: PlainRoute;
}

/** Resets the navigator to this route, unless it is already open. */
export function resetNavigation(routeName: PlainRoute) {
  if (navigationRef.currentRoute()?.name !== routeName) navigationRef.reset(routeName);
}

/** Always resets the navigator. `redirectTo` is ignored if the user is already on that route. */
export function resetStackAndNavigate(...[routeName, params]: [name: PlainRoute] | Way<"SplashScreen">) {
  const elsewhere = params && params.redirectTo !== navigationRef.currentRoute()?.name;
  if (elsewhere) navigationRef.reset("SplashScreen", params);
  else navigationRef.reset(routeName);
}

export const navigateToScreen = (routeName: PlainRoute) => navigationRef.navigate(...([routeName] as Way));

type State = NavigationState | PartialState<NavigationState> | undefined;
const knows = (state: State, routeName: string): boolean =>
  !!state &&
  (state.routeNames?.includes(routeName) === true ||
    state.routes.some((route) => knows(route.state as State, routeName)));

/**
 * Opens a route of the drawer, and mounts the drawer first if needed. `anew`: replaces all open screens with a new
 * drawer.
 */
export function openInDrawer(way: Way, { anew = false } = {}) {
  const [routeName] = way;
  const { container } = navigationRef;
  if (anew || !container.isReady() || !knows(container.getRootState(), routeName)) {
    navigationRef.reset("DrawerNavigator");
  }
  whenRouteIsReady(routeName, () => navigationRef.navigate(...way));
}

/** Runs `step` once a mounted navigator has the route. Returns a function that cancels. */
export function whenRouteIsReady(routeName: RouteName, step: () => void): () => void {
  const { container } = navigationRef;
  if (container.isReady() && knows(container.getRootState(), routeName)) {
    step();
    return () => undefined;
  }
  const stop = container.addListener("state", () => {
    if (!knows(container.getRootState(), routeName)) return;
    stop();
    step();
  });
  return stop;
}
