import { Abandoned, isNoReply, type RecordDocument } from "../http";
import type { Declared } from "../incoming";
import type { Trace } from "../remote";
import type { AttributesOf, RecordType, RootState, Thunk } from "../state";
import { heldList } from "./heldList";
import { recordsOfType } from "./records";
import type { RemoteList } from "./remoteList";

type Part<Value> = Value extends object ? { [name in keyof Value]?: Part<Value[name]> } : Value;

/** Whether everything that is wanted stands in the record; it may hold more. */
function holds(held: unknown, wanted: unknown): boolean {
  if (typeof wanted !== "object" || wanted === null) return held === wanted;
  if (Array.isArray(wanted) && (!Array.isArray(held) || held.length !== wanted.length)) return false;
  return Object.entries(wanted).every(([name, value]) =>
    holds((held as typeof wanted)?.[name as never], value),
  );
}

/** The server counts on: whatever it makes from now on gets a higher id. */
const newestId = ({ records }: RootState, type: RecordType) =>
  recordsOfType(records, type).reduce((newest, { id }) => Math.max(newest, Number(id)), 0);

/** What is known of a list serves one attempt: it lacks what that has made. */
const used = new WeakSet<readonly string[]>();

/** Makes sure that a list is known as it was before an attempt, and tells whether it is. Rejects without a connection. */
export const learnBefore =
  <Attributes extends Declared>(list: RemoteList<undefined, Attributes>): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const held = () => heldList(getState(), list.nameFor());
    try {
      if (held().pages === 0 || used.has(held().places)) await dispatch(list());
    } catch (reason) {
      // A list that can't be shown keeps nobody from adding to it.
      if (isNoReply(reason) || reason instanceof Abandoned) throw reason;
      return false;
    }
    used.add(held().places);
    return true;
  };

/**
 * For `madeOnce`: the attempt makes a record of this type, which then stands on the first page of this list and holds
 * at least this. `author`: what tells it from equal ones that others have made, where the list shows them.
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
