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
  /** Member of the success action and of the slice that holds the document. */
  payload?: Payload;
  /** Overrides for action types that don't follow the naming scheme. */
  types?: Partial<Types>;
  /** Dispatches no REQUEST action. */
  silentStart?: boolean;
  /** Cached document, used as the reply while offline. No error is shown for lost connections then. */
  held?(state: RootState): Body | null | undefined;
  /** Runs before the success action: may replace the document, write to the device, or throw to fail the request. */
  accept?(body: Body, tools: Tools, argument: Argument): Body | undefined | Promise<Body | undefined>;
  /** More members for the success action. */
  members?(body: NoInfer<Body>, argument: Argument, state: RootState): object;
  /** What the promise resolves to. Default: the document. */
  result?(reply: Reply<Body>): Result;
  /** Picks the error text for the slice and the dialog. Without it no error is shown. */
  message?: MessageChoice;
  /** Keeps the error text in the slice but opens no dialog. */
  quiet?: boolean;
  /** More members for the failure action. */
  failMembers?(reason: unknown, argument: Argument): object;
  /** The reply is used even after a sign-out or a switch of projects. */
  outlivesStay?: boolean;
}

/** Parameters of a request: none if it needs no argument. */
export type Given<Argument> = undefined extends Argument ? [argument?: Argument] : [argument: Argument];

export interface RemoteAction<Argument, Result, Payload extends string = never, Body = Result> {
  (...argument: Given<Argument>): Thunk<Promise<Result>>;
  /**
   * For refreshing a screen that already shows data, and for what is sent again anyway: no error is shown when the
   * server doesn't respond.
   */
  inBackground(...argument: Given<Argument>): Thunk<Promise<Result>>;
  /** Prefetch: the screen that opens next doesn't send the request again. */
  ahead(): Thunk<Promise<Result>>;
  /** Sends the request early. Dispatching the returned action processes the reply, as `ahead` does. */
  sent(): Thunk<Thunk<Promise<Result>>>;
  /** For opening screens: refreshes in the background, unless the data was just prefetched. */
  open(): Thunk<Promise<unknown>>;
  types: Types;
  payload?: Payload;
  /** Never called. Carries the document's type to the compiler, which `accept` may narrow. */
  keeps?(document: Body): void;
}

/** Prefetched data counts as fresh for this long (milliseconds): old phones take seconds to render a screen. */
export const stillNew = 10_000;

/**
 * A request with its Redux actions: NAME_REQUEST, then NAME_SUCCESS or NAME_FAIL. The promise settles after the store
 * has changed, and needs no `catch` if it isn't awaited. Replies that arrive after a sign-out or a switch of projects
 * are dropped.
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

    // Lost connection while data is on the screen: `isOnline` may lag behind, so check for a missing response as well.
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
  const inBackground =
    (argument?: Argument): Thunk<Promise<Result>> =>
    (dispatch, getState) =>
      mayBeIgnored(run(argument as Argument, { dispatch, getState }, { inBackground: true }));

  /** Time of the last prefetch that no screen has used yet, by `stay`. */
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
      // Ignore the early reply if the user or the project has changed since: send again.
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
