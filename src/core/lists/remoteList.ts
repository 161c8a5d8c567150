import { type Failure, isFailure, type ListDocument, type Reply, titleGiven } from "../http";
import type { Declared } from "../incoming";
import { type Given, mayBeIgnored, remoteAction, stillNew, type Tools } from "../remote";
import type { Thunk } from "../state";
import {
  type Belongs,
  type HeldList,
  heldList,
  letGo,
  mayHaveMore,
  nextPage,
  rowsAt,
  withFirstPage,
  withPage,
} from "./heldList";
import { sharedRecords } from "./records";

interface Options<Argument, Attributes extends Declared> {
  /** Requests one page; `page` holds the query parameters for pagination. */
  call(argument: Argument, tools: Tools & { page: string }): Promise<Reply<ListDocument<Attributes>>>;
  /** Without a page size the whole list is loaded at once. */
  pageSize?: number;
  belongs?: Belongs<Attributes>;
  /**
   * Cache limit, for lists that exist in large numbers, such as one per thread: how many stay in the store after their
   * screens have closed. The records of evicted lists are removed too, so only lists may show them.
   */
  mostLeft?: number;
}

export interface RemoteList<Argument, Attributes extends Declared> {
  /** Loads the first page, which replaces all held pages. */
  (...argument: Given<Argument>): Thunk<Promise<ListDocument<Attributes>>>;
  /**
   * For opening screens: loads the first page, or joins a request already running. If that takes long, further pages
   * that are held stay.
   */
  open(...argument: Given<Argument>): Thunk<Promise<unknown>>;
  /** Prefetch: the screen that opens next doesn't load the list again. */
  ahead(...argument: Given<Argument>): Thunk<Promise<unknown>>;
  /** Loads the next page, unless all are held or a request is running. */
  next(...argument: Given<Argument>): Thunk<Promise<unknown>>;
  /** Marks the list as in use, so that it isn't evicted. Returns the cleanup function. */
  show(...argument: Given<Argument>): Thunk<() => void>;
  /** Key of the list in the store. Each argument has its own list. */
  nameFor(...argument: Given<Argument>): string;
  belongs?: Belongs<Attributes>;
}

/** Error texts of 5xx replies are technical and in English: don't show them. */
const wordsFor = (reason: unknown) =>
  isFailure(reason) && Number(reason.status) >= 500 ? undefined : titleGiven(reason);

/** In milliseconds. Whoever waits longer for a list to be refreshed may have scrolled on in what is held. */
const timeToScroll = 1000;

/**
 * A paginated list from the server, shown by `useList` and `PagedList`. Failures open no dialog: the list shows them in
 * place, with a retry button.
 */
export function remoteList<Argument, Attributes extends Declared>(
  name: string,
  { call, pageSize = Number.POSITIVE_INFINITY, belongs, mostLeft }: Options<Argument, Attributes>,
): RemoteList<Argument, Attributes> {
  const nameFor = (argument?: Argument) => (argument === undefined ? name : name + JSON.stringify(argument));
  /** Running requests for the first page, by the list's `load` object. */
  const underWay = new WeakMap<object, Promise<unknown>>();
  /** Time of each prefetch that no screen has used yet, by the list's `keys`. */
  const unopened = new WeakMap<object, number>();
  const getPage = remoteAction(name, {
    call: ({ argument, page }: { argument: Argument; page: number }, tools) =>
      call(argument, { ...tools, page: `page[number]=${page}&page[size]=${pageSize}` }),
    accept(document) {
      // A missing list counts as failure; only an explicit empty one means "no records".
      if (document?.data === undefined) throw { status: 200, data: {} } satisfies Failure;
      return document;
    },
    members: sharedRecords,
  });

  async function load(
    argument: Argument,
    { isFirstPage, keepsRest = false }: { isFirstPage: boolean; keepsRest?: boolean },
    { dispatch, getState }: Tools,
  ) {
    const held = () => heldList(getState(), nameFor(argument));
    const change = (changes: Partial<HeldList>) =>
      dispatch({ type: "LIST_CHANGED", name: nameFor(argument), changes });
    const request = { isFirstPage };
    const finish = (changes: Partial<HeldList>) => {
      if (held().load === request) change({ ...changes, load: null });
    };

    const begun = Date.now();
    const hasFailed = held().failure?.isFirstPage === true;
    const rows = rowsAt(held().keys, getState().records, belongs).length;
    const pages = isFirstPage ? 1 : nextPage(held(), rows, pageSize);
    change({ load: request, failure: null });
    try {
      const page = await dispatch(getPage({ argument, page: pages }));
      const loaded = withPage(isFirstPage ? [] : held().keys, page, pageSize, getState().records, belongs);
      const isInUse = keepsRest && (hasFailed || Date.now() - begun > timeToScroll);
      finish(isInUse ? withFirstPage(held(), loaded, pageSize) : { pages, ...loaded });
      return page;
    } catch (reason) {
      finish({ failure: { isFirstPage, words: wordsFor(reason) } });
      throw reason;
    }
  }

  const first =
    (argument?: Argument, keepsRest = false): Thunk<Promise<ListDocument<Attributes>>> =>
    (dispatch, getState) => {
      const which = { isFirstPage: true, keepsRest };
      const loading = mayBeIgnored(load(argument as Argument, which, { dispatch, getState }));
      const request = heldList(getState(), nameFor(argument)).load;
      if (request) underWay.set(request, loading);
      return loading;
    };
  const open =
    (argument?: Argument): Thunk<Promise<unknown>> =>
    (dispatch, getState) => {
      const { load: request, keys } = heldList(getState(), nameFor(argument));
      if (Date.now() - (unopened.get(keys) ?? 0) < stillNew) {
        // Deferred: several components of a screen may open the list in the same turn.
        setTimeout(() => unopened.delete(keys));
        return Promise.resolve();
      }
      return request ? (underWay.get(request) ?? Promise.resolve()) : dispatch(first(argument, true));
    };
  const ahead =
    (argument?: Argument): Thunk<Promise<unknown>> =>
    (dispatch, getState) =>
      mayBeIgnored(
        dispatch(open(argument)).then(() => {
          unopened.set(heldList(getState(), nameFor(argument)).keys, Date.now());
        }),
      );
  const next =
    (argument?: Argument): Thunk<Promise<unknown>> =>
    (dispatch, getState) => {
      const held = heldList(getState(), nameFor(argument));
      if (held.load || !mayHaveMore(held)) return Promise.resolve();
      return mayBeIgnored(load(argument as Argument, { isFirstPage: false }, { dispatch, getState }));
    };

  /** Lists in use, once for each component that shows them. */
  const shown: string[] = [];
  /** Lists that are no longer shown, the most recent last (LRU). */
  let left: string[] = [];
  const show =
    (argument?: Argument): Thunk<() => void> =>
    (dispatch) => {
      const name = nameFor(argument);
      shown.push(name);
      left = left.filter((other) => other !== name);
      return () => {
        shown.splice(shown.indexOf(name), 1);
        if (mostLeft === undefined || shown.includes(name)) return;
        left.push(name);
        if (left.length > mostLeft) dispatch(letGo(left.shift() ?? ""));
      };
    };
  const reload = (argument?: Argument) => first(argument);
  return Object.assign(reload, { open, ahead, next, show, nameFor, belongs }) as RemoteList<
    Argument,
    Attributes
  >;
}
