export interface Action {
  type: string;
  [member: string]: unknown;
}

/** Changes for each action type. Other members of the slice stay as they are. */
// biome-ignore lint/suspicious/noExplicitAny: the members differ for each action type
export type Cases<State> = Record<string, (action: any, state: State) => Partial<State>>;

/**
 * Type of a slice's reducer. Annotate it explicitly (`const signInReducer: Slice<SignInState> = ...`): inference would
 * be circular, since actions use RootState, which is made of the slices.
 */
export type Slice<State> = (state: State | undefined, action: Action) => State;

/**
 * Reducers of a feature by slice name. Needs an explicit type too: `const goalsReducers: Reducers<GoalsState> = ...`
 */
export type Reducers<States> = { [name in keyof States]: Slice<States[name]> };

/**
 * Creates a reducer from the initial state and a table of cases. Returns the old state if no value has changed, so that
 * nothing renders again.
 */
export function sliceReducer<State extends object>(
  initial: NoInfer<State>,
  cases: NoInfer<Cases<State>>,
): Slice<State> {
  return (state = initial, action) => {
    const changes = Object.hasOwn(cases, action.type) ? cases[action.type]?.(action, state) : undefined;
    if (!changes) return state;
    const differs = Object.entries(changes).some(
      ([member, value]) => !Object.is(state[member as keyof State], value),
    );
    return differs ? { ...state, ...changes } : state;
  };
}
