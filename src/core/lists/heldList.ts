import { type Document, type Resource, recordCount } from "../http";
import type { Declared } from "../incoming";
import type { Slice } from "../remote";
import type { RootState, Thunk } from "../state";
import { keyOf, listedRecords, type Records, recordAt } from "./records";

/** State of one list. Its records are in `records`, which all lists share. */
export interface HeldList {
  keys: readonly string[];
  /** Number of loaded pages; 0: not loaded yet. */
  pages: number;
  /** Total number of records on the server. */
  count: number;
  /** The current request. Replies of earlier requests are ignored (race condition). */
  load: { isFirstPage: boolean } | null;
  /** The last failed request, with the server's error text. */
  failure: { isFirstPage: boolean; words?: string } | null;
}

const unknown: HeldList = { keys: [], pages: 0, count: 0, load: null, failure: null };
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

/** Removes a list from the cache, with those records that no other list holds. */
export const letGo =
  (name: string): Thunk =>
  (dispatch, getState) => {
    const { [name]: list, ...others } = getState().lists;
    const listed = new Set(Object.values(others).flatMap(({ keys }) => keys));
    const gone = list?.keys.filter((key) => !listed.has(key));
    dispatch({ type: "LIST_LET_GO", name, gone });
  };

/** Filters out records that no longer belong to their list, for example because they were archived since. */
export type Belongs<Attributes extends Declared> = (attributes: Partial<Attributes>) => boolean;

/** The current records for these keys. */
export function rowsAt<Attributes extends Declared>(
  keys: Iterable<string>,
  records: Records,
  belongs: Belongs<Attributes> = () => true,
): Resource<Attributes>[] {
  const rows = Array.from(keys, (key) => recordAt(records, key) as Resource<Attributes> | undefined);
  return rows.filter((row) => row !== undefined).filter(({ attributes = {} }) => belongs(attributes));
}

export const mayHaveMore = ({ pages, keys, count }: HeldList) => pages > 0 && keys.length < count;

/**
 * When held records have left the list, the server's pages have shifted: load an earlier page again, so that no record
 * is skipped.
 */
export const nextPage = ({ pages, keys }: HeldList, rows: number, pageSize: number) =>
  Math.max(pages + 1 - Math.ceil((keys.length - rows) / pageSize), 1);

/** Appends a page to what is held. Records that appear on both keep their place. A list without pages is complete. */
export function withPage<Attributes extends Declared>(
  held: readonly string[],
  page: Document<unknown>,
  pageSize: number,
  records: Records,
  belongs?: Belongs<Attributes>,
) {
  const loaded = listedRecords(page).map(keyOf);
  const keys = rowsAt(new Set([...held, ...loaded]), records, belongs).map(keyOf);
  // An empty page is the end, even if the server's count says otherwise.
  const isEnd = loaded.length === 0 || !Number.isFinite(pageSize);
  return { keys, count: isEnd ? keys.length : recordCount(page) };
}

/**
 * Puts a new first page on top of what is held, so that nobody who has scrolled further loses their place. Only the new
 * page remains if the rest has changed, too: the server then counts other records than those held and to come.
 */
export function withFirstPage(
  held: HeldList,
  { keys, count }: Pick<HeldList, "keys" | "count">,
  pageSize: number,
): Pick<HeldList, "keys" | "count" | "pages"> {
  const last = held.keys.indexOf(keys.at(-1) ?? "");
  const all = [...new Set([...keys, ...held.keys.slice(last + 1)])];
  if (last < 0 || count - all.length !== held.count - held.keys.length) return { keys, count, pages: 1 };
  return { keys: all, count, pages: Math.max(Math.floor(all.length / pageSize), 1) };
}
