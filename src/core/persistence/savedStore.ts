import type { Reducer, Store } from "@reduxjs/toolkit";
import { watchAppState } from "../../platform/appState";
import type { Action } from "../remote";
import type { SavedForm } from "./savedForm";
import { type Parts, readParts, writeParts } from "./storedParts";

// biome-ignore lint/suspicious/noExplicitAny: forms of every slice
export type SavedSlices = Record<string, SavedForm<any>>;
type State = Record<string, unknown>;

const RESTORED = "SAVED_SLICES_RESTORED";
const millisecondsBeforeSaving = 200;

/** Puts the restored slices into the state; one that an action has already changed keeps its live value. */
export function withRestore<S extends State>(reducer: Reducer<S, Action>): Reducer<S, Action> {
  const initial = reducer(undefined, { type: "@@INITIAL" });
  return (state, action) => {
    if (action.type !== RESTORED || !state) return reducer(state, action);
    const slices = Object.entries(action.slices as State).filter(([name]) => state[name] === initial[name]);
    return { ...state, ...Object.fromEntries(slices) };
  };
}

const kindOf = (value: unknown) =>
  Array.isArray(value) ? "list" : value === null ? "nothing" : typeof value;

/** The restored slice. Members that are new since it was saved, or damaged, start from their initial values. */
function completed(initial: object, restored: object): object {
  const first = initial as State;
  const isSound = ([member, value]: [string, unknown]) =>
    value !== undefined && (first[member] == null || kindOf(value) === kindOf(first[member]));
  return { ...initial, ...Object.fromEntries(Object.entries(restored).filter(isSound)) };
}

let saveRunningStore: (() => Promise<void>) | undefined;

/** For a step that the app must remember, whatever happens to it next: to be awaited before the step. */
export const saveAtOnce = async () => saveRunningStore?.();

/**
 * Keeps chosen slices of the store on the device. Saving is spread over parts and waits a moment, so that a
 * live message costs next to nothing; going to the background saves at once.
 */
export function saveStore(
  store: Store<State, Action>,
  saved: SavedSlices,
  { after, onFailure = () => {} }: { after?: Promise<unknown>; onFailure?: () => void } = {},
) {
  const initial = store.getState();
  /** What lies on the device: the slice that was last written, and its parts. */
  const written = new Map<string, { state: unknown; parts: Parts }>();
  let restored = false;
  let failing = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let saving: Promise<void> = Promise.resolve();

  async function restoreSlice(form: SavedForm<object>, parts: Parts) {
    try {
      const state = form.fromParts(parts);
      return (await form.withSecret?.(state)) ?? state;
    } catch {
      return undefined;
    }
  }

  async function restore() {
    await after;
    const stored = await readParts().catch(() => new Map<string, Parts>());
    const slices: State = {};
    for (const [name, form] of Object.entries(saved)) {
      const parts = stored.get(name);
      const state = parts && (await restoreSlice(form, parts));
      if (state) slices[name] = completed(initial[name] as object, state);
      // What can't be read at the moment may still be whole: nothing but a real change replaces it.
      written.set(name, { state: slices[name] ?? initial[name], parts: parts ?? {} });
    }
    store.dispatch({ type: RESTORED, slices });
    restored = true;
    schedule();
  }

  async function saveSlice(name: string, form: SavedForm<unknown>, state: unknown) {
    const parts = form.toParts(state);
    await writeParts(name, written.get(name)?.parts ?? {}, parts);
    await form.saveSecret?.(state);
    written.set(name, { state, parts });
  }

  const unsaved = () => {
    const state = store.getState();
    return Object.entries(saved).filter(([name]) => written.get(name)?.state !== state[name]);
  };

  async function saveNow() {
    if (!restored) return;
    const results = await Promise.allSettled(
      unsaved().map(([name, form]) => saveSlice(name, form, store.getState()[name])),
    );
    const failed = results.some(({ status }) => status === "rejected");
    if (failed && !failing) onFailure();
    failing = failed;
  }

  /** Writes what has changed. A slice that cannot be written is tried again with the next change. */
  function save(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    saving = saving.then(saveNow);
    return saving;
  }

  function schedule() {
    if (restored && timer === undefined && unsaved().length > 0)
      timer = setTimeout(save, millisecondsBeforeSaving);
  }

  const stops = [
    store.subscribe(schedule),
    watchAppState((inForeground) => {
      if (!inForeground) save();
    }),
  ];
  /** Saves a last time; from then on another store has the device to itself. */
  function close(): Promise<void> {
    for (const stop of stops) stop();
    return save();
  }
  saveRunningStore = save;
  return { restored: restore(), save, close };
}
