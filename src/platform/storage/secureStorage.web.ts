import { inPieces } from "./inPieces";
import { secretPrefix } from "./storage";

// A browser has no storage that only this app can read: these entries merely lie apart from the plain keys.
export const secureStorage = inPieces({
  get: async (key) => localStorage.getItem(secretPrefix + key),
  set: async (key, value) => localStorage.setItem(secretPrefix + key, value),
  remove: async (key) => localStorage.removeItem(secretPrefix + key),
});
