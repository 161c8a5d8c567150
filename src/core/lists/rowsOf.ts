import type { Resource } from "../http";
import type { Declared } from "../incoming";
import type { Given } from "../remote";
import type { RootState } from "../state";
import { heldList, rowsAt } from "./heldList";
import type { RemoteList } from "./remoteList";

/**
 * The current rows of a list, for use outside `useList`. Not memoised: returns a new array each time, so selectors
 * should pick a value from it.
 */
export const rowsOf = <Argument, Attributes extends Declared>(
  state: RootState,
  list: RemoteList<Argument, Attributes>,
  ...argument: Given<Argument>
): Resource<Attributes>[] =>
  rowsAt<Attributes>(heldList(state, list.nameFor(...argument)).keys, state.records, list.belongs);

export const firstRow = <Argument, Attributes extends Declared>(
  state: RootState,
  list: RemoteList<Argument, Attributes>,
  ...argument: Given<Argument>
): Resource<Attributes> | undefined => rowsOf(state, list, ...argument)[0];

/** Whether the first page has loaded or failed. */
export function isSettled<Argument, Attributes extends Declared>(
  state: RootState,
  list: RemoteList<Argument, Attributes>,
  ...argument: Given<Argument>
): boolean {
  const { pages, failure } = heldList(state, list.nameFor(...argument));
  return pages > 0 || failure !== null;
}
