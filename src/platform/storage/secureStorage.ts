import * as SecureStore from "expo-secure-store";
import { inPieces } from "./inPieces";

// Readable while the phone is locked, since a push notification can start the app then.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The phone's encrypted storage (keychain or keystore), for values of any length. */
export const secureStorage = inPieces({
  get: (key) => SecureStore.getItemAsync(key, options),
  set: (key, value) => SecureStore.setItemAsync(key, value, options),
  remove: (key) => SecureStore.deleteItemAsync(key, options),
});
