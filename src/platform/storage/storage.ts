import AsyncStorage from "@react-native-async-storage/async-storage";

/** In a browser both kinds of storage share one place: keys of this form are not plain ones. */
export const secretPrefix = "secret:";

/** The phone's plain key-value storage. Every call rejects when the storage itself fails. */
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
