export interface Action {
  type: string;
  [member: string]: unknown;
}

/** For each action type, what it changes. The rest of the slice stays as it was. */
// biome-ignore lint/suspicious/noExplicitAny: an action's members are as varied as the actions
export type Cases<State> = Record<string, (action: any, state: State) => Partial<State>>;

/**
 * A slice's reducer. Declare it by its state (`const signInReducer: Slice<SignInState> = ...`), since actions read
 * the whole state, which is made of the slices.
 */
export type Slice<State> = (state: State | undefined, action: Action) => State;

/**
 * Several slices by their names, as a feature hands them to the store. Declared by their states as well
 * (`const goalsReducers: Reducers<GoalsState> = ...`).
 */
export type Reducers<States> = { [name in keyof States]: Slice<States[name]> };

/** A slice as a table: the initial state, and what each action changes. Unchanged values keep the old state. */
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
