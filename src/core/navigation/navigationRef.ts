import { CommonActions, createNavigationContainerRef, type ParamListBase } from "@react-navigation/native";

const container = createNavigationContainerRef<ParamListBase>();

type Params = Record<string, unknown>;

/** Reaches the navigation tree from code that is not a screen. Before the tree stands, every call does nothing. */
export const navigationRef = {
  /** For the navigation container itself. */
  container,
  currentRoute: () => (container.isReady() ? container.getCurrentRoute() : undefined),
  /** Opens a route, or returns to it where it is open already. */
  navigate(name: string, params?: Params) {
    if (container.isReady()) container.dispatch(CommonActions.navigate({ name, params, pop: true }));
  },
  /** Leaves exactly this route in the navigator that knows it. */
  reset(name: string, params?: Params) {
    if (container.isReady())
      container.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
  },
  setParams(params: Params) {
    if (container.isReady()) container.dispatch(CommonActions.setParams(params));
  },
};
