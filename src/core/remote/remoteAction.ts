import { isOnline } from "../connectivity";
import { reportProblem } from "../crashReports";
import type { Reply } from "../http/ApiClient";
import { Abandoned, errorEntries, isFailure, isNoReply, type MessageChoice } from "../http/failure";
import { keepingUnchanged } from "../keepingUnchanged";
import { errorHandler } from "../messages/errorHandler";
import { checkSession } from "../session/lossOfAccess";
import type { AppDispatch, RootState, Thunk } from "../state";
import { mayBeIgnored } from "./mayBeIgnored";

export interface Tools {
  dispatch: AppDispatch;
  getState: () => RootState;
}

interface Types {
  request: string;
  success: string;
  fail: string;
}

interface Options<Argument, Body, Result, Payload extends string> {
  call(argument: Argument, tools: Tools): Promise<Reply<Body>>;
  /** The member under which the success action carries the document, and the slice keeps it. */
  payload?: Payload;
  /** Where the action types don't follow the name. */
  types?: Partial<Types>;
  /** Starts without telling the store. */
  silentStart?: boolean;
  /** Answers from what the store holds while the phone is offline. A lost connection is then no news either. */
  held?(state: RootState): Body | null | undefined;
  /** Sees the document before the store does: may change it, write device keys, or refuse it by throwing. */
  accept?(body: Body, tools: Tools, argument: Argument): Body | undefined | Promise<Body | undefined>;
  /** Further members of the success action. */
  members?(body: NoInfer<Body>, argument: Argument, state: RootState): object;
  /** What the caller gets, where it isn't the document. */
  result?(reply: Reply<Body>): Result;
  /** Which words of a failure the slice keeps and the dialog shows; none: the user is told nothing. */
  message?: MessageChoice;
  /** The message is kept in the slice but not shown. */
  quiet?: boolean;
  /** Further members of the failure action. */
  failMembers?(reason: unknown, argument: Argument): object;
  /** The reply counts even after the user has signed out or gone to another project. */
  outlivesStay?: boolean;
}

export interface RemoteAction<Argument, Result, Payload extends string = never, Body = Result> {
  (
    ...argument: undefined extends Argument ? [argument?: Argument] : [argument: Argument]
  ): Thunk<Promise<Result>>;
  /** The same for a screen that loads anew what it shows already: that no answer came is no news then. */
  inBackground(): Thunk<Promise<Result>>;
  /** Loads it before the screen that shows it is there, which then doesn't ask again. */
  ahead(): Thunk<Promise<Result>>;
  /** Sends the request before its time has come. What this gives does all the rest then, as `ahead` does. */
  sent(): Thunk<Thunk<Promise<Result>>>;
  /** For a screen that opens: in background, unless it has just come ahead. */
  open(): Thunk<Promise<unknown>>;
  types: Types;
  payload?: Payload;
  /** Exists for the compiler only: what the slice holds, which may be narrower where `accept` changes it. */
  keeps?(document: Body): void;
}

/** Old phones take seconds to draw what they have loaded ahead. */
export const stillNew = 10_000;

/**
 * One request to the server with everything that belongs to it: NAME_REQUEST, the call, then NAME_SUCCESS or
 * NAME_FAIL. The promise always settles, after the store holds the reply. Whoever does not wait for it need not
 * catch it either. A reply that comes after a sign-out or a change of projects changes nothing any more.
 */
export function remoteAction<Argument, Body, Result = Body, Payload extends string = never>(
  name: string,
  options: Options<Argument, Body, Result, Payload>,
): RemoteAction<Argument, Result, Payload, [Payload] extends [never] ? never : Body> {
  const types: Types = {
    request: `${name}_REQUEST`,
    success: `${name}_SUCCESS`,
    fail: `${name}_FAIL`,
    ...options.types,
  };
  const { payload, message, quiet } = options;

  async function run(
    argument: Argument,
    tools: Tools,
    { inBackground, call = options.call }: { inBackground?: boolean; call?: typeof options.call } = {},
  ): Promise<Result> {
    const { dispatch, getState } = tools;
    const { stay } = getState();
    const endWithStay = () => {
      if (getState().stay !== stay && !options.outlivesStay) throw new Abandoned("The user has gone on");
    };
    const succeed = (reply: Reply<Body>) => {
      const document = payload ? { [payload]: keepingUnchanged(options.held?.(getState()), reply.data) } : {};
      dispatch({ type: types.success, ...document, ...options.members?.(reply.data, argument, getState()) });
      return options.result ? options.result(reply) : (reply.data as unknown as Result);
    };

    // The phone may notice only later that it is offline, and what is known stays on the screen.
    const isNoNews = (reason: unknown) =>
      (isNoReply(reason) || errorEntries(reason).length === 0) &&
      (inBackground || (options.held && (!isOnline(getState()) || options.held(getState()))));

    const held = isOnline(getState()) ? null : options.held?.(getState());
    if (held) return succeed({ status: 200, headers: {}, data: held });

    if (!options.silentStart) dispatch({ type: types.request });
    try {
      const reply = await call(argument, tools);
      endWithStay();
      const accepted = await options.accept?.(reply.data, tools, argument);
      endWithStay();
      return succeed(accepted === undefined ? reply : { ...reply, data: accepted });
    } catch (reason) {
      endWithStay();
      if (isFailure(reason) && reason.status === 401) dispatch(checkSession());
      if (!isFailure(reason) && !(reason instanceof Abandoned)) reportProblem(reason);
      const text = message?.(reason);
      dispatch({ type: types.fail, error: text, ...options.failMembers?.(reason, argument) });
      if (text && !quiet && !isNoNews(reason)) dispatch(errorHandler(text));
      throw reason;
    }
  }

  const action =
    (argument?: Argument): Thunk<Promise<Result>> =>
    (dispatch, getState) =>
      mayBeIgnored(run(argument as Argument, { dispatch, getState }));
  const inBackground = (): Thunk<Promise<Result>> => (dispatch, getState) =>
    mayBeIgnored(run(undefined as Argument, { dispatch, getState }, { inBackground: true }));

  /** When what no screen has opened yet came ahead, by the stay. */
  const unopened = new WeakMap<object, number>();
  const comesAhead = (loading: Promise<Result>, state: RootState) =>
    mayBeIgnored(
      loading.then((result) => {
        if (isOnline(state)) unopened.set(state.stay, Date.now());
        return result;
      }),
    );
  const ahead = (): Thunk<Promise<Result>> => (dispatch, getState) =>
    comesAhead(dispatch(inBackground()), getState());
  const sent = (): Thunk<Thunk<Promise<Result>>> => (dispatch, getState) => {
    if (!isOnline(getState())) return ahead();
    const tools = { dispatch, getState };
    const { stay } = getState();
    const reply = mayBeIgnored(options.call(undefined as Argument, tools));
    return () => {
      // Of what was asked for by somebody else, or elsewhere, nothing counts here.
      const call = getState().stay === stay ? () => reply : undefined;
      return comesAhead(run(undefined as Argument, tools, { inBackground: true, call }), getState());
    };
  };
  const open = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
    const { stay } = getState();
    const isNew = Date.now() - (unopened.get(stay) ?? 0) < stillNew;
    unopened.delete(stay);
    return isNew ? Promise.resolve() : dispatch(inBackground());
  };
  return Object.assign(action, { types, payload, inBackground, ahead, sent, open }) as ReturnType<
    typeof remoteAction<Argument, Body, Result, Payload>
  >;
}
