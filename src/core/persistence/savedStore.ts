import type { Reducer, Store } from "@reduxjs/toolkit";
import { watchAppState } from "../../platform/appState";
import type { Action } from "../remote";
import { onlyHere } from "./onlyHere";
import { type SavedSlices, type State, storedSlices } from "./storedSlices";

const RESTORED = "SAVED_SLICES_RESTORED";
const millisecondsBeforeSaving = 200;

/** Dispatched when storage is full: slices with cached server data keep only their newest entries. */
export const STORAGE_FULL = "STORAGE_FULL";

/**
 * Merges the restored slices into the state. A slice that was changed before the restore finished keeps its new value.
 */
export function withRestore<S extends State>(reducer: Reducer<S, Action>): Reducer<S, Action> {
  const initial = reducer(undefined, { type: "@@INITIAL" });
  return (state, action) => {
    if (action.type !== RESTORED || !state) return reducer(state, action);
    const slices = Object.entries(action.slices as State).filter(([name]) => state[name] === initial[name]);
    return { ...state, ...Object.fromEntries(slices) };
  };
}

type Work = () => Promise<void>;
interface RunningStore {
  saveOwn: Work;
  withRoom(write: Work): Promise<void>;
  betweenSaves(work: Work): Promise<void>;
}
let running: RunningStore | undefined;

/** Saves unsent data immediately. Await it before a step that could end the app or the session. */
export const saveAtOnce = async () => running?.saveOwn();

/** Retries a write that failed because storage is full, after removing cached server data. */
export const withRoom = (write: Work) => running?.withRoom(write) ?? write();

/**
 * Runs `work` between two saves. For deleting saved slices: a save at the same time would write them back (race
 * condition).
 */
export const betweenSaves = (work: Work) => running?.betweenSaves(work) ?? work();

interface Options {
  /** Awaited before the restore starts. */
  after?: Promise<unknown>;
  /** An unsent text couldn't be saved. Called once for each text. */
  onFailure?(): void;
}

/**
 * Persists slices of the store. Saves are debounced and write only changed parts, so a new message costs little; going
 * to the background saves immediately.
 */
export function saveStore(
  store: Store<State, Action>,
  saved: SavedSlices,
  { after, onFailure = () => {} }: Options = {},
) {
  const slices = storedSlices(store, saved);
  const isOwn = (name: string) => (onlyHere as readonly string[]).includes(name);
  const own = Object.keys(saved).filter(isOwn);
  const known = Object.keys(saved).filter((name) => !isOwn(name));
  let timer: ReturnType<typeof setTimeout> | undefined;
  let unkept: string[] = [];

  async function restore() {
    await after;
    store.dispatch({ type: RESTORED, slices: await slices.restore() });
  }
  const restored = restore();

  /**
   * Queue: writes run one at a time, so that an older state can't overwrite a newer one, and never before the restore
   * has finished.
   */
  let last = restored;
  function inTurn(work: Work): Promise<void> {
    const done = last.then(work);
    last = done.catch(() => undefined);
    return done;
  }

  async function keepTheNewest() {
    store.dispatch({ type: STORAGE_FULL });
    await slices.save(known, { oldFirst: true }).catch(() => undefined);
  }

  const waysToRoom = [keepTheNewest, ...known.map((name) => () => slices.remove(name))];

  /** Retries with less and less cached server data on the device. Rejects only if the write fails without any. */
  async function tryWithRoom(write: Work): Promise<void> {
    for (const makeRoom of waysToRoom) {
      try {
        return await write();
      } catch {
        await makeRoom();
      }
    }
    await write();
  }
  const saveOwn = () => tryWithRoom(() => slices.save(own, { oldFirst: true })).catch(tellUnkept);

  function tellUnkept() {
    const told = unkept;
    unkept = slices.unkeptTexts(own);
    if (unkept.some((text) => !told.includes(text))) onFailure();
  }

  async function saveAll() {
    await saveOwn();
    await slices.save(known).catch(keepTheNewest);
  }

  function save(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    return inTurn(saveAll);
  }

  function schedule() {
    if (timer === undefined && slices.isDue()) timer = setTimeout(save, millisecondsBeforeSaving);
  }

  const stops = [
    store.subscribe(schedule),
    watchAppState((inForeground) => {
      if (!inForeground) save();
    }),
  ];
  /** Saves a last time and stops, so that another store can use the device's storage. */
  function close(): Promise<void> {
    for (const stop of stops) stop();
    return save();
  }
  running = {
    saveOwn: () => inTurn(saveOwn),
    withRoom: (write) => inTurn(() => tryWithRoom(write)),
    betweenSaves: (work) => inTurn(() => work().finally(slices.doubt)),
  };
  return { restored, save, close };
}
