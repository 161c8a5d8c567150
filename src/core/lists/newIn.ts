import { Abandoned, isNoReply, type RecordDocument } from "../http";
import type { Declared } from "../incoming";
import type { Trace } from "../remote";
import type { AttributesOf, RecordType, RootState, Thunk } from "../state";
import { heldList } from "./heldList";
import { recordsOfType } from "./records";
import type { RemoteList } from "./remoteList";

type Part<Value> = Value extends object ? { [name in keyof Value]?: Part<Value[name]> } : Value;

/** Deep comparison: `held` contains everything in `wanted` and may contain more. */
function holds(held: unknown, wanted: unknown): boolean {
  if (typeof wanted !== "object" || wanted === null) return held === wanted;
  if (Array.isArray(wanted) && (!Array.isArray(held) || held.length !== wanted.length)) return false;
  return Object.entries(wanted).every(([name, value]) =>
    holds((held as typeof wanted)?.[name as never], value),
  );
}

/** Ids on the server only go up: a record made from now on has a higher one. */
const newestId = ({ records }: RootState, type: RecordType) =>
  recordsOfType(records, type).reduce((newest, { id }) => Math.max(newest, Number(id)), 0);

/**
 * Lists that already served as the state before an attempt. They lack the record which that attempt made, so the next
 * attempt has to load again.
 */
const used = new WeakSet<readonly string[]>();

/**
 * Loads the list if needed, so that a new record can be told from older ones. False: the list couldn't be loaded.
 * Rejects when offline.
 */
export const learnBefore =
  <Attributes extends Declared>(list: RemoteList<undefined, Attributes>): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const held = () => heldList(getState(), list.nameFor());
    try {
      if (held().pages === 0 || used.has(held().keys)) await dispatch(list());
    } catch (reason) {
      // A server error for the list must not prevent adding to it.
      if (isNoReply(reason) || reason instanceof Abandoned) throw reason;
      return false;
    }
    used.add(held().keys);
    return true;
  };

/**
 * Trace for `madeOnce`: the attempt creates a record of this type, which appears on the first page of this list with at
 * least the `wanted` attributes. `author` tells it from equal records by other people, where the list shows those.
 */
export const newIn = <Type extends RecordType>(
  type: Type,
  list: RemoteList<undefined, AttributesOf<Type>>,
  wanted: Part<AttributesOf<Type>>,
  author?: Part<AttributesOf<Type>>,
): Trace<RecordDocument<AttributesOf<Type>>> => ({
  place: list.nameFor(),
  what: JSON.stringify(wanted),
  mark: async (dispatch, getState) =>
    (await dispatch(learnBefore(list))) ? newestId(getState(), type) : undefined,
  since: (mark) => async (dispatch) => {
    const { data } = await dispatch(list());
    const made = data?.find(
      ({ id, attributes }) => Number(id) > mark && holds(attributes, { ...wanted, ...author }),
    );
    return made && { data: made };
  },
});
