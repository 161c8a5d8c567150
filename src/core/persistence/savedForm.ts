import { type Check, isRecord } from "../incoming";

/** How a slice is saved: as named parts, of which only the changed ones are written again. */
export interface SavedForm<State> {
  /** Unchanged parts must keep their identity (or that of their members) between calls, or they are written again. */
  toParts(state: State): Record<string, unknown>;
  /** If this throws, the slice starts from its initial state. Missing members start from their initial values. */
  fromParts(parts: Record<string, unknown>): State;
  /** For `onlyHere` slices: texts by stable names. If one can't be saved, the user is warned. */
  texts?(state: State): Record<string, unknown>;
  /** For secrets: written to protected storage here and merged back by `withSecret`. */
  saveSecret?(state: State): Promise<void>;
  withSecret?(state: State): Promise<State>;
}

/** Transient request state, which is not saved. */
const passing = { fetching: undefined, error: undefined };

/** Compares two states without their transient members, so that starting or ending a request triggers no save. */
export function lastsAlike(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!isRecord(one) || !isRecord(other)) return false;
  const [first, second] = [
    { ...one, ...passing },
    { ...other, ...passing },
  ] as Record<string, unknown>[];
  return Object.keys({ ...first, ...second }).every((member) => first?.[member] === second?.[member]);
}

/** A slice saved as one part and validated on restore. For data that isn't a JSON:API document. */
export const declaredSlice = (check: Check<object>): SavedForm<object> => ({
  ...wholeSlice,
  fromParts(parts) {
    const slice = check(wholeSlice.fromParts(parts));
    if (!slice) throw new TypeError("Not as declared");
    return slice;
  },
});

/** Saves the slice as a single part. */
export const wholeSlice: SavedForm<object> = {
  toParts: (state) => ({ whole: { ...state, ...passing } }),
  fromParts({ whole }) {
    if (!isRecord(whole)) throw new TypeError("No slice");
    return { ...whole, ...passing };
  },
};
