import { inPieces } from "./inPieces";

// A browser has no storage that only this app can read: these entries merely lie apart from the plain keys.
const prefix = "secret:";

export const secureStorage = inPieces({
  get: async (key) => localStorage.getItem(prefix + key),
  set: async (key, value) => localStorage.setItem(prefix + key, value),
  remove: async (key) => localStorage.removeItem(prefix + key),
});
