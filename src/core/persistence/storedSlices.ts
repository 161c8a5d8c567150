import type { Store } from "@reduxjs/toolkit";
import { jsonKind } from "../incoming";
import type { Action } from "../remote";
import { lastsAlike, type SavedForm } from "./savedForm";
import { type Parts, readParts, writeParts } from "./storedParts";

/** When storage is full, cached server data is deleted in this order. */
// biome-ignore lint/suspicious/noExplicitAny: forms of every slice
export type SavedSlices = Record<string, SavedForm<any>>;
export type State = Record<string, unknown>;

/** Fills in members that are new since the slice was saved, or whose saved value has the wrong type. */
function completed(initial: object, restored: object): object {
  const first = initial as State;
  const isSound = ([member, value]: [string, unknown]) =>
    value !== undefined && (first[member] == null || jsonKind(value) === jsonKind(first[member]));
  return { ...initial, ...Object.fromEntries(Object.entries(restored).filter(isSound)) };
}

async function restored(form: SavedForm<object>, parts: Parts | undefined) {
  try {
    const state = parts && form.fromParts(parts);
    return state && ((await form.withSecret?.(state)) ?? state);
  } catch {
    return undefined;
  }
}

interface Stored {
  /** The state as saved on the device; undefined if unknown, so that it is written again. */
  state: unknown;
  parts: Parts;
  /** The last state that was to be saved, whether that succeeded or not. Prevents endless retries of the same state. */
  tried?: unknown;
}

/** Tracks what the device holds of each slice, and saves the differences. */
export function storedSlices(store: Store<State, Action>, saved: SavedSlices) {
  const initial = store.getState();
  const stored = new Map<string, Stored>();
  const storedOf = (name: string) => stored.get(name) ?? { state: undefined, parts: {} };
  const stateOf = (name: string) => store.getState()[name];
  const isUnsaved = (name: string) => !lastsAlike(storedOf(name).state, stateOf(name));

  async function saveSlice(name: string, oldFirst: boolean) {
    const form = saved[name] as SavedForm<unknown>;
    const tried = stateOf(name);
    const { state, parts: before } = storedOf(name);
    const parts = form.toParts(tried);
    stored.set(name, { state, parts: before, tried });
    await writeParts(name, before, parts, { oldFirst });
    // Keychain errors don't mean that storage is full. The secret is written again with the next change.
    const hasSecret = await Promise.resolve(form.saveSecret?.(tried)).then(
      () => true,
      () => false,
    );
    stored.set(name, { state: hasSecret ? tried : undefined, parts, tried });
  }

  return {
    async restore(): Promise<State> {
      const onDevice = await readParts().catch(() => new Map<string, Parts>());
      const slices: State = {};
      for (const [name, form] of Object.entries(saved)) {
        const parts = onDevice.get(name);
        const state = await restored(form, parts);
        if (state) slices[name] = completed(initial[name] as object, state);
        // Unreadable data may be readable again at the next start: only a real change overwrites it.
        stored.set(name, { state: slices[name] ?? initial[name], parts: parts ?? {} });
      }
      return slices;
    },

    /** Whether there are unsaved changes, apart from a state whose save has just failed. */
    isDue: () =>
      Object.keys(saved).some((name) => isUnsaved(name) && !lastsAlike(storedOf(name).tried, stateOf(name))),

    /** Saves the changed slices among these. Rejects if one of them fails, after trying all. */
    async save(names: string[], { oldFirst = false } = {}): Promise<void> {
      const saving = names.filter(isUnsaved).map((name) => saveSlice(name, oldFirst));
      await Promise.allSettled(saving);
      await Promise.all(saving);
    },

    async remove(name: string): Promise<void> {
      const { parts } = storedOf(name);
      stored.set(name, { state: undefined, parts });
      await writeParts(name, parts, {}).catch(() => undefined);
    },

    /** Call after other code has deleted saved parts: everything is written again with the next save. */
    doubt(): void {
      for (const [name, { parts }] of stored) {
        const unsure = Object.keys(parts).map((part) => [part, undefined]);
        stored.set(name, { state: undefined, parts: Object.fromEntries(unsure) });
      }
    },

    /** Names of the texts whose current version isn't saved on the device. */
    unkeptTexts: (names: string[]): string[] =>
      names.flatMap((name) => {
        const textsOf = (state: unknown) => (state ? saved[name]?.texts?.(state) : undefined) ?? {};
        const kept = textsOf(storedOf(name).state);
        const texts = Object.entries(textsOf(stateOf(name)));
        return texts.filter(([text, words]) => kept[text] !== words).map(([text]) => `${name}/${text}`);
      }),
  };
}
