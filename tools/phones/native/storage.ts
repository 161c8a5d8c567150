// Key-value storage and secrets. The phone keeps a copy for the next start.
import { later, phone } from "./host.ts";
import type { Fake } from "./modules.ts";

type Done = (error?: null, result?: unknown) => void;

/** The same prefix as in browsers, so that `signedInStorage` serves both. */
const secret = "secret:";

export const storage: Fake = ({ stored }) => {
  // A copy, so writes don't change the launch data; the phone hears of them through `store`.
  const values = new Map(stored);
  const read = (key: string) => values.get(key) ?? null;
  // Null removes the key, both here and in what the phone is told. `read` likewise gives null for
  // a missing key.
  function write(key: string, value: string | null) {
    if (value === null) values.delete(key);
    else values.set(key, value);
    phone.tell("store", key, value);
  }
  // The work runs in the timer too, not at the call, so a `multiSet` changes nothing until the
  // app's current code has finished. `done` gets null as its error.
  const answer = (done: Done, work: () => unknown) => later(() => done(null, work()));
  return {
    modules: {
      RNCAsyncStorage: {
        multiGet: (keys: string[], done: Done) => answer(done, () => keys.map((key) => [key, read(key)])),
        multiSet: (pairs: [string, string][], done: Done) =>
          answer(done, () => pairs.map((pair) => write(...pair))),
        multiRemove: (keys: string[], done: Done) => answer(done, () => keys.map((key) => write(key, null))),
        // Secrets share the map with ordinary values, so they are filtered out of the list of
        // keys.
        getAllKeys: (done: Done) =>
          answer(done, () => [...values.keys()].filter((key) => !key.startsWith(secret))),
      },
    },
    expoModules: {
      ExpoSecureStore: {
        AFTER_FIRST_UNLOCK: 0,
        // The prefix keeps a secret apart from an ordinary value with the same key.
        getValueWithKeyAsync: async (key: string) => read(secret + key),
        setValueWithKeyAsync: async (value: string, key: string) => write(secret + key, value),
        deleteValueWithKeyAsync: async (key: string) => write(secret + key, null),
      },
    },
  };
};
