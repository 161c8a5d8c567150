import type { NavigationState, PartialState } from "@react-navigation/native";

type State = NavigationState | PartialState<NavigationState>;
type Mounted = NavigationState;

const isMounted = (state: State | undefined): state is Mounted => state?.routeNames !== undefined;
const inside = (route: { state?: State } | undefined) => (isMounted(route?.state) ? route.state : undefined);

/** Navigators of the focused screen, the innermost first. */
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
 * Finds the navigator for a route: the closest one around the focused screen, else any mounted one. React Navigation
 * doesn't search navigators beneath another screen.
 */
export function navigatorFor(name: string, root: State | undefined): string | undefined {
  if (!isMounted(root)) return undefined;
  return [...focused(root), ...everyMounted(root)].find(({ routeNames }) => routeNames.includes(name))?.key;
}
