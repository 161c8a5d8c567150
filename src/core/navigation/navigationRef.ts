import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
} from "@react-navigation/native";
import { navigatorFor } from "./navigatorFor";

const container = createNavigationContainerRef<ParamListBase>();

type Params = Record<string, unknown>;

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
 * Reaches the navigation tree from code that is not a screen. Before the tree stands, and for a route that no
 * navigator has, every call does nothing.
 */
export const navigationRef = {
  /** For the navigation container itself. */
  container,
  currentRoute: () => (container.isReady() ? container.getCurrentRoute() : undefined),
  /** Opens a route, or returns to it where it is open already. */
  navigate: (routeName: string, params?: Params) =>
    act(routeName, (name) => CommonActions.navigate(name, params, { pop: true })),
  /** Leaves exactly this route in the navigator that knows it. */
  reset: (routeName: string, params?: Params) =>
    act(routeName, (name) => CommonActions.reset({ index: 0, routes: [{ name, params }] })),
  setParams(params: Params) {
    if (container.isReady()) container.dispatch(CommonActions.setParams(params));
  },
};
