import { type Check, isRecord } from "../incoming";

/** How a slice is laid out on the device: named parts, of which only the changed ones are written again. */
export interface SavedForm<State> {
  /** Equal parts must be the same list, or have the same members, as at the last call. */
  toParts(state: State): Record<string, unknown>;
  /** May throw: the slice then starts from its initial value. Members that are left out start from theirs. */
  fromParts(parts: Record<string, unknown>): State;
  /** For a slice that is `onlyHere`: its texts by names that stay. Who can't keep one on the phone is told so. */
  texts?(state: State): Record<string, unknown>;
  /** What may not stand in plain storage is kept and put back here. */
  saveSecret?(state: State): Promise<void>;
  withSecret?(state: State): Promise<State>;
}

/** Requests end with the app: neither they nor their errors are still going on later. */
const passing = { fetching: undefined, error: undefined };

/** Whether all that lasts of a slice is the same: nothing has to be saved because a request has come and gone. */
export function lastsAlike(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!isRecord(one) || !isRecord(other)) return false;
  const [first, second] = [
    { ...one, ...passing },
    { ...other, ...passing },
  ] as Record<string, unknown>[];
  return Object.keys({ ...first, ...second }).every((member) => first?.[member] === second?.[member]);
}

/** The same for what isn't a document of the server: it comes back only as it is declared. */
export const declaredSlice = (check: Check<object>): SavedForm<object> => ({
  ...wholeSlice,
  fromParts(parts) {
    const slice = check(wholeSlice.fromParts(parts));
    if (!slice) throw new TypeError("Not as declared");
    return slice;
  },
});

/** The slice as one part. */
export const wholeSlice: SavedForm<object> = {
  toParts: (state) => ({ whole: { ...state, ...passing } }),
  fromParts({ whole }) {
    if (!isRecord(whole)) throw new TypeError("No slice");
    return { ...whole, ...passing };
  },
};
