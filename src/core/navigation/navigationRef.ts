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

// Some places in the drawer are also known by the name of the screen they show.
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
 * For each navigator: whoever opens a route that is open already returns to it, and what its screen and earlier
 * openers put into its parameters stays, but for what is given now. A screen's header buttons outlast that way.
 */
export const returning = <Routes extends NavigationState, Action extends NavigationAction>(
  router: Router<Routes, Action>,
): Partial<Router<Routes, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== "NAVIGATE") return router.getStateForAction(state, action, options);
    const payload = { ...action.payload, pop: true, merge: true };
    const next = router.getStateForAction(state, { ...action, payload }, options);
    // The drawer's menu would cover where it leads, if that was open already.
    const closing = DrawerActions.closeDrawer() as NavigationAction as Action;
    return next && (router.getStateForAction(next as Routes, closing, options) ?? next);
  },
});

/**
 * Reaches the navigation tree from code that is not a screen. Before the tree stands, and for a route that no
 * navigator has, every call does nothing.
 */
export const navigationRef = {
  /** For the navigation container itself. */
  container,
  /** For the container too: a screen's own `navigate` finds every route that this handle finds. */
  whenUnhandled({ type, payload }: NavigationAction) {
    const { name, params } = (payload ?? {}) as { name?: string; params?: object };
    if (type === "NAVIGATE" && name) act(name, (known) => CommonActions.navigate(known, params));
  },
  currentRoute: () => (container.isReady() ? container.getCurrentRoute() : undefined),
  /** Opens a route, or returns to it where it is open already (see `returning`). */
  navigate: (...[route, params]: Way) => act(route, (name) => CommonActions.navigate(name, params)),
  /** Leaves exactly this route in the navigator that knows it. */
  reset: (routeName: PlainRoute, params?: object) =>
    act(routeName, (name) => CommonActions.reset({ index: 0, routes: [{ name, params }] })),
  setParams(params: object) {
    if (container.isReady()) container.dispatch(CommonActions.setParams(params));
  },
};
