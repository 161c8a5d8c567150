import { secureStorage } from "../../platform/storage/secureStorage";
import { storage } from "../../platform/storage/storage";
import { type Of, record, text } from "../incoming";
import { betweenSaves, isStoredOnlyHere, withRoom } from "../persistence";
import { type DeviceKey, type DeviceValue, deviceKeys, type Form } from "./deviceKeys";

// Marks an existing installation. iOS keeps keychain values after the app is removed.
const INSTALLED = "INSTALLED";
// Name and password for the one-tap sign-in, kept after a sign-out.
const REMEMBERED_CREDENTIALS = "REMEMBERED_CREDENTIALS";
const allKeys = Object.keys(deviceKeys) as DeviceKey[];
const secretKeys = allKeys.filter((key) => deviceKeys[key].secret);
const plainKeys = allKeys.filter((key) => !deviceKeys[key].secret);

/** Kept for all users. The server doesn't know the place in a farewell, which is stored by membership. */
const isLasting = (key: string) => key === INSTALLED || key === "FAREWELLS";
const isWritten = (key: string) =>
  key === "ASYNC_PRESERVED_MESSAGE_TEXT" || key === "LAST_USER" || isStoredOnlyHere(key);

const storeOf = (key: DeviceKey) =>
  deviceKeys[key].secret
    ? secureStorage
    : { get: storage.get, set: storage.set, remove: (plain: string) => storage.removeMany([plain]) };

// Fallback in memory for writes and deletions (null) that a full storage refused. A stale project id, for example,
// would send later requests to the wrong project.
const refused = new Map<DeviceKey, string | null>();

async function storedText(key: DeviceKey): Promise<string | null> {
  const text = refused.get(key);
  return text === undefined ? storeOf(key).get(key) : text;
}

async function forget(keys: DeviceKey[], remove: () => Promise<unknown>) {
  for (const key of keys) refused.delete(key);
  await remove().catch(() => {
    for (const key of keys) if (!refused.has(key)) refused.set(key, null);
  });
}

/** Rejects only if the storage itself fails. A missing or damaged value is null. */
async function readOrFail<Key extends DeviceKey>(key: Key): Promise<DeviceValue<Key> | null> {
  const stored = await storedText(key);
  if (stored === null || stored === "" || stored === "null") return null;
  try {
    return (deviceKeys[key] as unknown as Form<DeviceValue<Key>>).toValue(stored);
  } catch {
    return null;
  }
}

/** Typed values on the device. Only `readOrFail` rejects. `write` resolves to whether the value was saved. */
export const deviceStorage = {
  readOrFail,
  read: <Key extends DeviceKey>(key: Key) => readOrFail(key).catch(() => null),
  /** True even if the value is damaged. */
  has: (key: DeviceKey): Promise<boolean> =>
    storedText(key)
      .then((stored) => stored !== null)
      .catch(() => false),
  async write<Key extends DeviceKey>(key: Key, value: DeviceValue<Key>): Promise<boolean> {
    const text = (deviceKeys[key] as unknown as Form<DeviceValue<Key>>).toText(value);
    const set = () => storeOf(key).set(key, text);
    try {
      await set().catch(() => withRoom(set));
      refused.delete(key);
      return true;
    } catch {
      refused.set(key, text);
      return false;
    }
  },
  async remove(...keys: DeviceKey[]): Promise<void> {
    await Promise.all(keys.map((key) => forget([key], () => storeOf(key).remove(key))));
  },
  /**
   * Deletes the user's data except for the remembered name and password, and the place in a farewell. `keepsWritten`:
   * keeps texts that the server doesn't have yet.
   */
  async clear({ keepsWritten = false } = {}): Promise<void> {
    const goes = (key: string) => !isLasting(key) && !(keepsWritten && isWritten(key));
    const emptied = async () => storage.removeMany((await storage.keys()).filter(goes));
    await Promise.all([
      forget(plainKeys.filter(goes), () => betweenSaves(emptied)),
      deviceStorage.remove(...secretKeys),
    ]);
  },
};

const credentials = record("remembered credentials", { username: text, password: text });
type Remembered = Of<typeof credentials>;

export const rememberedCredentials = {
  read: (): Promise<Remembered> =>
    secureStorage
      .get(REMEMBERED_CREDENTIALS)
      .then((stored) => credentials(JSON.parse(stored ?? "{}")) ?? {})
      .catch(() => ({})),
  write: (credentials: Remembered): Promise<void> =>
    secureStorage.set(REMEMBERED_CREDENTIALS, JSON.stringify(credentials)),
  remove: (): Promise<void> => secureStorage.remove(REMEMBERED_CREDENTIALS),
};

/** Deletes keychain values of a removed installation. Await it before reading protected storage. */
export async function forgetEarlierInstallation(): Promise<void> {
  try {
    if ((await storage.get(INSTALLED)) !== null) return;
    await Promise.all([...secretKeys, REMEMBERED_CREDENTIALS].map((key) => secureStorage.remove(key)));
    await storage.set(INSTALLED, "yes");
  } catch {
    // The storage failed, so nothing is known about earlier installations: keep everything.
  }
}
