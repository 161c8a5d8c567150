import type { Declared } from "../incoming";
import type { Given, RemoteList } from "./remoteList";

/**
 * This topic's threads, that search: one list as a list that needs no argument. For screens that show now one kind,
 * now another: `useList(words ? listOf(getFound, words) : listOf(getAll))`.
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
