import * as SecureStore from "expo-secure-store";
import { inPieces } from "./inPieces";

/** The phone's encrypted storage, readable by this app only; takes values of any length. */
export const secureStorage = inPieces({
  get: (key) => SecureStore.getItemAsync(key),
  set: (key, value) => SecureStore.setItemAsync(key, value),
  remove: (key) => SecureStore.deleteItemAsync(key),
});
