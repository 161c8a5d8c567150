import type { Reducer, Store } from "@reduxjs/toolkit";
import { watchAppState } from "../../platform/appState";
import { storage } from "../../platform/storage";
import type { Action } from "../remote";
import type { SavedForm } from "./savedForm";

// biome-ignore lint/suspicious/noExplicitAny: forms of every slice
export type SavedSlices = Record<string, SavedForm<any>>;
type State = Record<string, unknown>;

const root = "persist:root";
const RESTORED = "SAVED_SLICES_RESTORED";
const millisecondsBeforeSaving = 200;

const keyOf = (slice: string, part: string) => `${root}/${slice}/${part}`;

/** Puts the restored slices into the state; one that an action has already changed keeps its live value. */
export function withRestore<S extends State>(reducer: Reducer<S, Action>): Reducer<S, Action> {
  const initial = reducer(undefined, { type: "@@INITIAL" });
  return (state, action) => {
    if (action.type !== RESTORED || !state) return reducer(state, action);
    const slices = Object.entries(action.slices as State).filter(([name]) => state[name] === initial[name]);
    return { ...state, ...Object.fromEntries(slices) };
  };
}

/** Every stored part by slice; a part that cannot be read is left out. */
async function readParts(): Promise<Map<string, Record<string, unknown>>> {
  const keys = (await storage.keys()).filter((key) => key.startsWith(`${root}/`));
  const slices = new Map<string, Record<string, unknown>>();
  for (const [key, text] of await storage.getMany(keys)) {
    const [slice = "", ...part] = key.slice(root.length + 1).split("/");
    const parts = slices.get(slice) ?? {};
    slices.set(slice, parts);
    try {
      if (text !== null) parts[part.join("/")] = JSON.parse(text);
    } catch {
      // The other parts stand for themselves.
    }
  }
  return slices;
}

/**
 * Keeps chosen slices of the store on the device. Saving is spread over parts and waits a moment, so that a
 * live message costs next to nothing; going to the background saves at once.
 */
export function saveStore(
  store: Store<State, Action>,
  saved: SavedSlices,
  { after, onFailure = () => {} }: { after?: Promise<unknown>; onFailure?: () => void } = {},
) {
  /** What lies on the device: the slice that was last written, and its parts. */
  const written = new Map<string, { state: unknown; parts: Record<string, unknown> }>();
  let restored = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let saving: Promise<void> = Promise.resolve();

  async function restoreSlice(form: SavedForm<unknown>, parts: Record<string, unknown> | undefined) {
    try {
      const state = parts && form.fromParts(parts);
      if (!state) return undefined;
      return (await form.withSecret?.(state)) ?? state;
    } catch {
      return undefined;
    }
  }

  async function restore() {
    await after;
    const stored = await readParts().catch(() => new Map<string, Record<string, unknown>>());
    const slices: State = {};
    await Promise.all(
      Object.entries(saved).map(async ([name, form]) => {
        const parts = stored.get(name);
        const state = await restoreSlice(form, parts);
        if (state !== undefined) slices[name] = state;
        // Old parts that the next save does not name any more are then removed.
        written.set(name, { state, parts: parts ?? {} });
      }),
    );
    store.dispatch({ type: RESTORED, slices });
    restored = true;
    schedule();
  }

  async function saveSlice(name: string, form: SavedForm<unknown>, state: unknown) {
    const before = written.get(name)?.parts ?? {};
    const parts = form.toParts(state);
    const changed = Object.entries(parts).filter(([part, value]) => before[part] !== value);
    const gone = Object.keys(before).filter((part) => !(part in parts));
    await storage.setMany(changed.map(([part, value]) => [keyOf(name, part), JSON.stringify(value)]));
    await storage.removeMany(gone.map((part) => keyOf(name, part)));
    await form.saveSecret?.(state);
    written.set(name, { state, parts });
  }

  const unsaved = () => {
    const state = store.getState();
    return Object.entries(saved).filter(([name]) => written.get(name)?.state !== state[name]);
  };

  /** Writes what has changed. A slice that cannot be written is tried again with the next change. */
  function save(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    saving = saving.then(async () => {
      if (!restored) return;
      const results = await Promise.allSettled(
        unsaved().map(([name, form]) => saveSlice(name, form, store.getState()[name])),
      );
      if (results.some(({ status }) => status === "rejected")) onFailure();
    });
    return saving;
  }

  function schedule() {
    if (restored && timer === undefined && unsaved().length > 0)
      timer = setTimeout(save, millisecondsBeforeSaving);
  }

  store.subscribe(schedule);
  watchAppState((inForeground) => {
    if (!inForeground) save();
  });
  return { restored: restore(), save };
}
