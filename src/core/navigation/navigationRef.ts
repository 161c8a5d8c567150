import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from "@react-navigation/native";
import { navigatorFor } from "./navigatorFor";
import type { PlainRoute, Way } from "./routes";

const container = createNavigationContainerRef();

// Aliases: some callers use the screen's name in place of the route's.
const alsoKnownAs: Record<string, string | undefined> = {
  LandingScreen: "LandingPage",
  ProfileScreen: "Profile",
};

function act(routeName: string, action: (name: string) => NavigationAction) {
  const name = alsoKnownAs[routeName] ?? routeName;
  const target = container.isReady() ? navigatorFor(name, container.getRootState()) : undefined;
  if (target) container.dispatch({ ...action(name), target });
}

/**
 * For every navigator: `navigate` returns to a route that is already open instead of pushing it again, and merges the
 * new parameters into the existing ones, so that the header buttons set by the screen stay.
 */
export const returning = <Routes extends NavigationState, Action extends NavigationAction>(
  router: Router<Routes, Action>,
): Partial<Router<Routes, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== "NAVIGATE") return router.getStateForAction(state, action, options);
    const payload = { ...action.payload, pop: true, merge: true };
    const next = router.getStateForAction(state, { ...action, payload }, options);
    // An open drawer menu would cover the route.
    const closing = DrawerActions.closeDrawer() as NavigationAction as Action;
    return next && (router.getStateForAction(next as Routes, closing, options) ?? next);
  },
});

/**
 * Navigation for code outside of screens. Calls do nothing before the navigation tree is mounted, or when no navigator
 * has the route.
 */
export const navigationRef = {
  /** For `NavigationContainer`. */
  container,
  /**
   * Fallback for `NavigationContainer`: lets a screen's `navigate` reach routes of navigators beneath other screens.
   */
  whenUnhandled({ type, payload }: NavigationAction) {
    const { name, params } = (payload ?? {}) as { name?: string; params?: object };
    if (type === "NAVIGATE" && name) act(name, (known) => CommonActions.navigate(known, params));
  },
  currentRoute: () => (container.isReady() ? container.getCurrentRoute() : undefined),
  /** Opens a route, or returns to it if it is already open (see `returning`). */
  navigate: (...[route, params]: Way) => act(route, (name) => CommonActions.navigate(name, params)),
  /** Makes the route the only one in its navigator. */
  reset: (...[routeName, params]: Way | [name: PlainRoute]) =>
    act(routeName, (name) => CommonActions.reset({ index: 0, routes: [{ name, params }] })),
  setParams(params: object) {
    if (container.isReady()) container.dispatch(CommonActions.setParams(params));
  },
};
