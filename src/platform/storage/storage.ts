import AsyncStorage from "@react-native-async-storage/async-storage";

/** Browsers keep secret and plain values in the same storage: the prefix marks the secret ones. */
export const secretPrefix = "secret:";

/** Plain key-value storage. Calls reject if the storage itself fails. */
export const storage = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  keys: async (): Promise<readonly string[]> =>
    (await AsyncStorage.getAllKeys()).filter((key) => !key.startsWith(secretPrefix)),
  getMany: async (keys: readonly string[]): Promise<Map<string, string | null>> =>
    new Map(keys.length > 0 ? await AsyncStorage.multiGet(keys) : []),
  setMany: async (entries: [string, string][]): Promise<void> => {
    if (entries.length > 0) await AsyncStorage.multiSet(entries);
  },
  removeMany: async (keys: readonly string[]): Promise<void> => {
    if (keys.length > 0) await AsyncStorage.multiRemove(keys);
  },
};
