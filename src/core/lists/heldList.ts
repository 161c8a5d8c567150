import { type Document, type Resource, recordCount } from "../http";
import type { Declared } from "../incoming";
import type { Slice } from "../remote";
import type { RootState, Thunk } from "../state";
import { listedRecords, placeOf, type Records, recordAt } from "./records";

/** What is known of a list. The records themselves stand in `records`, where all lists share them. */
export interface HeldList {
  places: readonly string[];
  /** How many pages have come; 0: nothing is known yet. */
  pages: number;
  /** How many records the server says there are. */
  count: number;
  /** The request under way. Only its reply counts: a later request takes its place. */
  load: { isFirstPage: boolean } | null;
  /** The request that failed last, with the server's words. */
  failure: { isFirstPage: boolean; words?: string } | null;
}

const unknown: HeldList = { places: [], pages: 0, count: 0, load: null, failure: null };
export const heldList = ({ lists }: RootState, name: string) => lists[name] ?? unknown;

export const listsReducer: Slice<Readonly<Record<string, HeldList>>> = (lists = {}, action) => {
  if (action.type === "LIST_LET_GO") {
    const { [String(action.name)]: _, ...others } = lists;
    return others;
  }
  if (action.type !== "LIST_CHANGED") return lists;
  const { name, changes } = action as unknown as { name: string; changes: Partial<HeldList> };
  return { ...lists, [name]: { ...unknown, ...lists[name], ...changes } };
};

/** Forgets a list, and those of its rows that stand in no other one. */
export const letGo =
  (name: string): Thunk =>
  (dispatch, getState) => {
    const { [name]: list, ...others } = getState().lists;
    const listed = new Set(Object.values(others).flatMap(({ places }) => places));
    const gone = list?.places.filter((place) => !listed.has(place));
    dispatch({ type: "LIST_LET_GO", name, gone });
  };

/** Whether a record still belongs to the list that brought it: one that was archived since may not. */
export type Belongs<Attributes extends Declared> = (attributes: Partial<Attributes>) => boolean;

/** The records at these places as they are now. */
export function rowsAt<Attributes extends Declared>(
  places: Iterable<string>,
  records: Records,
  belongs: Belongs<Attributes> = () => true,
): Resource<Attributes>[] {
  const rows = Array.from(places, (place) => recordAt(records, place) as Resource<Attributes> | undefined);
  return rows.filter((row) => row !== undefined).filter(({ attributes = {} }) => belongs(attributes));
}

export const mayHaveMore = ({ pages, places, count }: HeldList) => pages > 0 && places.length < count;

/** Records that have left since moved the server's pages: what came up from the next one is fetched as well. */
export const nextPage = ({ pages, places }: HeldList, rows: number, pageSize: number) =>
  Math.max(pages + 1 - Math.ceil((places.length - rows) / pageSize), 1);

/**
 * Further pages follow what is held. A record that has moved down to one of them stays where it was. A list without
 * pages is complete.
 */
export function withPage<Attributes extends Declared>(
  held: readonly string[],
  page: Document<unknown>,
  pageSize: number,
  records: Records,
  belongs?: Belongs<Attributes>,
) {
  const loaded = listedRecords(page).map(placeOf);
  const places = rowsAt(new Set([...held, ...loaded]), records, belongs).map(placeOf);
  // An empty page is the end, whatever the server counts.
  const isEnd = loaded.length === 0 || !Number.isFinite(pageSize);
  return { places, count: isEnd ? places.length : recordCount(page) };
}
