import { type Failure, isFailure, type ListDocument, type Reply, titleGiven } from "../http";
import type { Declared } from "../incoming";
import { mayBeIgnored, remoteAction, stillNew, type Tools } from "../remote";
import type { Thunk } from "../state";
import {
  type Belongs,
  type HeldList,
  heldList,
  letGo,
  mayHaveMore,
  nextPage,
  rowsAt,
  withPage,
} from "./heldList";
import { sharedRecords } from "./records";

interface Options<Argument, Attributes extends Declared> {
  /** Asks for one page; `page` is the part of the query that names it. */
  call(argument: Argument, tools: Tools & { page: string }): Promise<Reply<ListDocument<Attributes>>>;
  /** Without it the list comes whole. */
  pageSize?: number;
  belongs?: Belongs<Attributes>;
  /**
   * For lists that grow in number all the time, as every thread has one: how many are held after their screens have
   * gone. The rows of the others are forgotten as well, so nothing but lists and their rows may show these.
   */
  mostLeft?: number;
}

export type Given<Argument> = undefined extends Argument ? [argument?: Argument] : [argument: Argument];

export interface RemoteList<Argument, Attributes extends Declared> {
  /** Loads the first page, which replaces what is held, and gives it. */
  (...argument: Given<Argument>): Thunk<Promise<ListDocument<Attributes>>>;
  /** The same, but joins a load under way: for whoever opens a screen that shows the list. */
  open(...argument: Given<Argument>): Thunk<Promise<unknown>>;
  /** Loads it before the screen that shows it is there, which then doesn't ask again. */
  ahead(...argument: Given<Argument>): Thunk<Promise<unknown>>;
  /** Loads the page after those held, unless there is none or the list is being loaded. */
  next(...argument: Given<Argument>): Thunk<Promise<unknown>>;
  /** For whoever shows it; what this gives is to be called when that ends. */
  show(...argument: Given<Argument>): Thunk<() => void>;
  /** With another argument it is another list: another topic's threads, another search. */
  nameFor(...argument: Given<Argument>): string;
  belongs?: Belongs<Attributes>;
}

/** A server in trouble speaks to developers, and in English. */
const wordsFor = (reason: unknown) =>
  isFailure(reason) && Number(reason.status) >= 500 ? undefined : titleGiven(reason);

/**
 * A list that comes from the server page by page; `useList` and `PagedList` show it. A failure raises no dialog:
 * the list says it in its place, with a way to try again.
 */
export function remoteList<Argument, Attributes extends Declared>(
  name: string,
  { call, pageSize = Number.POSITIVE_INFINITY, belongs, mostLeft }: Options<Argument, Attributes>,
): RemoteList<Argument, Attributes> {
  const nameFor = (argument?: Argument) => (argument === undefined ? name : name + JSON.stringify(argument));
  /** The first pages that are on their way, by what the store holds of them. */
  const underWay = new WeakMap<object, Promise<unknown>>();
  /** When what nobody has opened yet came ahead, by its places. */
  const unopened = new WeakMap<object, number>();
  const getPage = remoteAction(name, {
    call: ({ argument, page }: { argument: Argument; page: number }, tools) =>
      call(argument, { ...tools, page: `page[number]=${page}&page[size]=${pageSize}` }),
    accept(document) {
      // That there is nothing has to be said.
      if (document?.data === undefined) throw { status: 200, data: {} } satisfies Failure;
      return document;
    },
    members: sharedRecords,
  });

  async function load(argument: Argument, isFirstPage: boolean, { dispatch, getState }: Tools) {
    const held = () => heldList(getState(), nameFor(argument));
    const change = (changes: Partial<HeldList>) =>
      dispatch({ type: "LIST_CHANGED", name: nameFor(argument), changes });
    const request = { isFirstPage };
    const finish = (changes: Partial<HeldList>) => {
      if (held().load === request) change({ ...changes, load: null });
    };

    const rows = rowsAt(held().places, getState().records, belongs).length;
    const pages = isFirstPage ? 1 : nextPage(held(), rows, pageSize);
    change({ load: request, failure: null });
    try {
      const page = await dispatch(getPage({ argument, page: pages }));
      const before = isFirstPage ? [] : held().places;
      finish({ pages, ...withPage(before, page, pageSize, getState().records, belongs) });
      return page;
    } catch (reason) {
      finish({ failure: { isFirstPage, words: wordsFor(reason) } });
      throw reason;
    }
  }

  const first =
    (argument?: Argument): Thunk<Promise<ListDocument<Attributes>>> =>
    (dispatch, getState) => {
      const loading = mayBeIgnored(load(argument as Argument, true, { dispatch, getState }));
      const request = heldList(getState(), nameFor(argument)).load;
      if (request) underWay.set(request, loading);
      return loading;
    };
  const open =
    (argument?: Argument): Thunk<Promise<unknown>> =>
    (dispatch, getState) => {
      const { load: request, places } = heldList(getState(), nameFor(argument));
      if (Date.now() - (unopened.get(places) ?? 0) < stillNew) {
        // Several parts of a screen may open it at once.
        setTimeout(() => unopened.delete(places));
        return Promise.resolve();
      }
      return request ? (underWay.get(request) ?? Promise.resolve()) : dispatch(first(argument));
    };
  const ahead =
    (argument?: Argument): Thunk<Promise<unknown>> =>
    (dispatch, getState) =>
      mayBeIgnored(
        dispatch(open(argument)).then(() => {
          unopened.set(heldList(getState(), nameFor(argument)).places, Date.now());
        }),
      );
  const next =
    (argument?: Argument): Thunk<Promise<unknown>> =>
    (dispatch, getState) => {
      const held = heldList(getState(), nameFor(argument));
      if (held.load || !mayHaveMore(held)) return Promise.resolve();
      return mayBeIgnored(load(argument as Argument, false, { dispatch, getState }));
    };

  /** Once for each who shows them. */
  const shown: string[] = [];
  /** Those that nobody shows any more, the last one at the end. */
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
  return Object.assign(first, { open, ahead, next, show, nameFor, belongs }) as RemoteList<
    Argument,
    Attributes
  >;
}
