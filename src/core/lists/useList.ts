import { createSelector } from "@reduxjs/toolkit";
import { useEffect, useMemo } from "react";
import { shallowEqual } from "react-redux";
import { isOnline } from "../connectivity";
import type { Resource } from "../http";
import type { Declared } from "../incoming";
import type { Given } from "../remote";
import { type RootState, useAppDispatch, useAppSelector } from "../state";
import { type HeldList, heldList, mayHaveMore, rowsAt } from "./heldList";
import type { RemoteList } from "./remoteList";

export interface ListView<Row> extends Pick<HeldList, "load" | "failure" | "count"> {
  rows: readonly Row[];
  /** The first page has been loaded at least once. */
  isKnown: boolean;
  /** The server has more rows than are loaded. */
  more: boolean;
  /** Loads the first page again. */
  reload(): Promise<unknown>;
  next(): Promise<unknown>;
}

/** Memoised: returns the same array until a row changes. */
const rowSelector = <Argument, Attributes extends Declared>(
  { belongs }: RemoteList<Argument, Attributes>,
  name: string,
) =>
  createSelector(
    [(state: RootState) => heldList(state, name).keys, (state: RootState) => state.records],
    (keys, records) => rowsAt(keys, records, belongs),
    { memoizeOptions: { resultEqualityCheck: shallowEqual } },
  );

/**
 * A list for a screen. Reloads when the screen opens, unless the list was just prefetched; cached rows are shown
 * meanwhile.
 */
export function useList<Argument, Attributes extends Declared>(
  list: RemoteList<Argument, Attributes>,
  ...argument: Given<Argument>
): ListView<Resource<Attributes>> {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const name = list.nameFor(...argument);
  const held = useAppSelector((state) => heldList(state, name));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the name identifies the list and its argument
  const selectRows = useMemo(() => rowSelector(list, name), [name]);
  const rows = useAppSelector(selectRows);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the name identifies the list and its argument
  const { reload, next, open, show } = useMemo(
    () => ({
      reload: () => dispatch(list(...argument)),
      next: () => dispatch(list.next(...argument)),
      open: () => void dispatch(list.open(...argument)),
      show: () => dispatch(list.show(...argument)),
    }),
    [dispatch, name],
  );
  useEffect(open, [open]);
  useEffect(show, [show]);

  const { load, failure, count } = held;
  // biome-ignore lint/correctness/useExhaustiveDependencies: retry only when the phone comes back online
  useEffect(() => {
    if (online && failure) void (failure.isFirstPage ? open() : next());
  }, [online]);
  const isKnown = held.pages > 0;
  return { rows, isKnown, load, failure, count, more: mayHaveMore(held), reload, next };
}
