import type { Resource } from "../http";
import type { RootState } from "../state";
import { heldList, rowsAt } from "./heldList";
import type { Given, RemoteList } from "./remoteList";

/** For lists that hold one record: it, as it is now, wherever it is needed. */
export const firstRow = <Argument, Attributes>(
  state: RootState,
  list: RemoteList<Argument, Attributes>,
  ...argument: Given<Argument>
): Resource<Attributes> | undefined =>
  rowsAt<Attributes>(heldList(state, list.nameFor(...argument)).places.slice(0, 1), state.records)[0];
