import type { Resource } from "../http";
import type { Declared } from "../incoming";
import type { RootState } from "../state";
import { heldList, rowsAt } from "./heldList";
import type { Given, RemoteList } from "./remoteList";

/**
 * The rows of a list as they are now, wherever they are needed. The array is a new one each time: selectors take
 * from it what they are after.
 */
export const rowsOf = <Argument, Attributes extends Declared>(
  state: RootState,
  list: RemoteList<Argument, Attributes>,
  ...argument: Given<Argument>
): Resource<Attributes>[] =>
  rowsAt<Attributes>(heldList(state, list.nameFor(...argument)).places, state.records, list.belongs);

/** For lists that hold one record. */
export const firstRow = <Argument, Attributes extends Declared>(
  state: RootState,
  list: RemoteList<Argument, Attributes>,
  ...argument: Given<Argument>
): Resource<Attributes> | undefined => rowsOf(state, list, ...argument)[0];

/** Whether a list is known, or couldn't be loaded: nothing else is to come for now. */
export function isSettled<Argument, Attributes extends Declared>(
  state: RootState,
  list: RemoteList<Argument, Attributes>,
  ...argument: Given<Argument>
): boolean {
  const { pages, failure } = heldList(state, list.nameFor(...argument));
  return pages > 0 || failure !== null;
}
