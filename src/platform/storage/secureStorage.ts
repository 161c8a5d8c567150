import * as SecureStore from "expo-secure-store";
import { inPieces } from "./inPieces";

// A message that arrives while the phone is locked may start the app.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The phone's encrypted storage, readable by this app only; takes values of any length. */
export const secureStorage = inPieces({
  get: (key) => SecureStore.getItemAsync(key, options),
  set: (key, value) => SecureStore.setItemAsync(key, value, options),
  remove: (key) => SecureStore.deleteItemAsync(key, options),
});
