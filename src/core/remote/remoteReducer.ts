import type { RemoteAction } from "./remoteAction";
import { type Action, type Cases, sliceReducer } from "./sliceReducer";

/** An action whose payload has a matching member in the slice. */
interface ActionOf<State, Payload extends keyof State> extends Pick<RemoteAction<never, never>, "types"> {
  payload?: Payload;
  keeps?(document: NonNullable<State[Payload]>): void;
}

interface CaseOptions<State> {
  /** Sets `fetching` while the request is running. */
  busy?: boolean;
  /** Further changes when a request starts, for example clearing a stale payload. */
  onRequest?: Partial<State>;
  onFail?: Partial<State>;
}

/** Reducer cases for a remote action's REQUEST, SUCCESS and FAIL. */
export function remoteCases<State extends object, Payload extends keyof State = never>(
  { types }: ActionOf<NoInfer<State>, Payload>,
  { busy = true, onRequest, onFail }: CaseOptions<NoInfer<State>> = {},
): Cases<State> {
  const carried = ({ type, ...members }: Action) => members;
  const cases: Cases<Record<string, unknown>> = {
    [types.request]: () => ({ ...(busy ? { fetching: true, error: "" } : {}), ...onRequest }),
    [types.success]: (action) => ({ fetching: false, ...carried(action) }),
    [types.fail]: (action) => ({ fetching: false, ...carried(action), ...onFail }),
  };
  return cases as unknown as Cases<State>;
}

export type RemoteState<Payload extends string, Body> = { fetching: boolean; error?: string } & {
  [member in Payload]: Body | null;
};

/** Reducer for a slice with a single remote action: `fetching`, the payload (null at first) and `error`. */
export function remoteReducer<Payload extends string, Body>(
  // biome-ignore lint/suspicious/noExplicitAny: accepts actions with any argument and result
  action: RemoteAction<any, any, Payload, Body>,
  options?: CaseOptions<RemoteState<Payload, Body>>,
) {
  const initial = { fetching: false, ...(action.payload ? { [action.payload]: null } : {}) };
  return sliceReducer<RemoteState<Payload, Body>>(
    initial as RemoteState<Payload, Body>,
    remoteCases(action, options),
  );
}
