import type { Reducer, Store } from "@reduxjs/toolkit";
import { watchAppState } from "../../platform/appState";
import type { Action } from "../remote";
import { onlyHere } from "./onlyHere";
import { type SavedSlices, type State, storedSlices } from "./storedSlices";

const RESTORED = "SAVED_SLICES_RESTORED";
const millisecondsBeforeSaving = 200;

/** The phone has no room left: whoever holds much that the server has as well keeps only the newest of it. */
export const STORAGE_FULL = "STORAGE_FULL";

/** Puts the restored slices into the state; one that an action has already changed keeps its live value. */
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

/** For a step that the app must remember, whatever happens to it next: to be awaited before the step. */
export const saveAtOnce = async () => running?.saveOwn();

/** For something small that only this phone has, and has refused to keep: what the server has as well makes room. */
export const withRoom = (write: Work) => running?.withRoom(write) ?? write();

/** For whoever takes saved slices off the device: a save at the same time could bring them back. */
export const betweenSaves = (work: Work) => running?.betweenSaves(work) ?? work();

interface Options {
  /** What must have happened before anything is restored. */
  after?: Promise<unknown>;
  /** The phone can't keep a text that only it has. Told once for each. */
  onFailure?(): void;
}

/**
 * Keeps chosen slices of the store on the device. Saving is spread over parts and waits a moment, so that a
 * live message costs next to nothing; going to the background saves at once.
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

  /** One at a time: of two writes that race, the older could win. What isn't restored yet is never overwritten. */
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

  /** Fails only where the device holds nothing any more that the server has as well. */
  async function tryWithRoom(write: Work): Promise<void> {
    for (const makeRoom of [keepTheNewest, () => slices.remove(known)]) {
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
  /** Saves a last time; from then on another store has the device to itself. */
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
