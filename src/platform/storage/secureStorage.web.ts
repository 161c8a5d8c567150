import { inPieces } from "./inPieces";
import { secretPrefix } from "./storage";

// Browsers have no protected storage: these entries are only separated from the plain ones by their prefix.
export const secureStorage = inPieces({
  get: async (key) => localStorage.getItem(secretPrefix + key),
  set: async (key, value) => localStorage.setItem(secretPrefix + key, value),
  remove: async (key) => localStorage.removeItem(secretPrefix + key),
});
