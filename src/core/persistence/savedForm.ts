import type { Check } from "../incoming";
/** How a slice is laid out on the device: named parts, of which only the changed ones are written again. */
export interface SavedForm<State> {
  /** Equal parts must be the same object as at the last call. */
  toParts(state: State): Record<string, unknown>;
  /** May throw: the slice then starts from its initial value. Members that are left out start from theirs. */
  fromParts(parts: Record<string, unknown>): State;
  /** What may not stand in plain storage is kept and put back here. */
  saveSecret?(state: State): Promise<void>;
  withSecret?(state: State): Promise<State>;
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

/** The slice as one part. Requests end with the app: neither they nor their errors are still going on later. */
export const wholeSlice: SavedForm<object> = {
  toParts: (state) => ({ whole: state }),
  fromParts({ whole }) {
    if (typeof whole !== "object" || whole === null || Array.isArray(whole)) throw new TypeError("No slice");
    const { fetching, error, ...lasting } = whole as { fetching?: boolean; error?: unknown };
    return lasting;
  },
};
