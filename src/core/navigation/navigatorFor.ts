import type { NavigationState, PartialState } from "@react-navigation/native";

type State = NavigationState | PartialState<NavigationState>;
type Mounted = NavigationState;

const isMounted = (state: State | undefined): state is Mounted => state?.routeNames !== undefined;
const inside = (route: { state?: State } | undefined) => (isMounted(route?.state) ? route.state : undefined);

/** From the innermost navigator that the user looks at up to the outermost. */
function focused(state: Mounted): Mounted[] {
  const inner = inside(state.routes[state.index]);
  return inner ? [...focused(inner), state] : [state];
}

const everyMounted = (state: Mounted): Mounted[] => [
  state,
  ...state.routes.flatMap((route) => {
    const inner = inside(route);
    return inner ? everyMounted(inner) : [];
  }),
];

/**
 * The navigator that acts on a route name: the closest around the focused screen, else any other that stands.
 * The library itself never looks into navigators that lie under another screen.
 */
export function navigatorFor(name: string, root: State | undefined): string | undefined {
  if (!isMounted(root)) return undefined;
  return [...focused(root), ...everyMounted(root)].find(({ routeNames }) => routeNames.includes(name))?.key;
}
