import type { Declared } from "../incoming";
import type { Given } from "../remote";
import type { RemoteList } from "./remoteList";

/**
 * Binds a list's argument. For screens that switch between lists: `useList(words ? listOf(getFound, words) :
 * listOf(getAll))`.
 */
export const listOf = <Argument, Attributes extends Declared>(
  list: RemoteList<Argument, Attributes>,
  ...argument: Given<Argument>
): RemoteList<undefined, Attributes> =>
  Object.assign(() => list(...argument), {
    open: () => list.open(...argument),
    ahead: () => list.ahead(...argument),
    next: () => list.next(...argument),
    show: () => list.show(...argument),
    nameFor: () => list.nameFor(...argument),
    belongs: list.belongs,
  });
