import type { Store } from "@reduxjs/toolkit";
import { jsonKind } from "../incoming";
import type { Action } from "../remote";
import { lastsAlike, type SavedForm } from "./savedForm";
import { type Parts, readParts, writeParts } from "./storedParts";

// biome-ignore lint/suspicious/noExplicitAny: forms of every slice
export type SavedSlices = Record<string, SavedForm<any>>;
export type State = Record<string, unknown>;

/** The restored slice. Members that are new since it was saved, or damaged, start from their initial values. */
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
  /** The slice as the device holds it; undefined where that isn't sure. */
  state: unknown;
  parts: Parts;
  /** What was to be saved last, whether there was room for it or not. */
  tried?: unknown;
}

/** What lies on the device of each slice, and how it gets there. */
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
    // A keychain that refuses is no full storage. It is asked again with the next change.
    const hasSecret = await Promise.resolve(form.saveSecret?.(tried)).then(
      () => true,
      () => false,
    );
    stored.set(name, { state: hasSecret ? tried : undefined, parts, tried });
  }

  return {
    /** The slices as they were saved, completed with what is new since. */
    async restore(): Promise<State> {
      const onDevice = await readParts().catch(() => new Map<string, Parts>());
      const slices: State = {};
      for (const [name, form] of Object.entries(saved)) {
        const parts = onDevice.get(name);
        const state = await restored(form, parts);
        if (state) slices[name] = completed(initial[name] as object, state);
        // What can't be read at the moment may still be whole: nothing but a real change replaces it.
        stored.set(name, { state: slices[name] ?? initial[name], parts: parts ?? {} });
      }
      return slices;
    },

    /** Whether something has to be saved that hasn't just been refused as it is. */
    isDue: () =>
      Object.keys(saved).some((name) => isUnsaved(name) && !lastsAlike(storedOf(name).tried, stateOf(name))),

    /** Saves what has changed of these. Rejects when one of them was refused. */
    async save(names: string[], { oldFirst = false } = {}): Promise<void> {
      const saving = names.filter(isUnsaved).map((name) => saveSlice(name, oldFirst));
      await Promise.allSettled(saving);
      await Promise.all(saving);
    },

    async remove(names: string[]): Promise<void> {
      for (const name of names) {
        const { parts } = storedOf(name);
        stored.set(name, { state: undefined, parts });
        await writeParts(name, parts, {}).catch(() => undefined);
      }
    },

    /** Somebody else has taken parts off the device. Those that are gone there are written again. */
    doubt(): void {
      for (const [name, { parts }] of stored) {
        const unsure = Object.keys(parts).map((part) => [part, undefined]);
        stored.set(name, { state: undefined, parts: Object.fromEntries(unsure) });
      }
    },

    /** The texts that the device doesn't hold as they are now, by names that stay. */
    unkeptTexts: (names: string[]): string[] =>
      names.flatMap((name) => {
        const textsOf = (state: unknown) => (state ? saved[name]?.texts?.(state) : undefined) ?? {};
        const kept = textsOf(storedOf(name).state);
        const texts = Object.entries(textsOf(stateOf(name)));
        return texts.filter(([text, words]) => kept[text] !== words).map(([text]) => `${name}/${text}`);
      }),
  };
}
