import { secureStorage } from "../../platform/storage/secureStorage";
import { storage } from "../../platform/storage/storage";
import { type Of, record, text } from "../incoming";
import { betweenSaves, isStoredOnlyHere, withRoom } from "../persistence";
import { type DeviceKey, type DeviceValue, deviceKeys, type Form } from "./deviceKeys";

// Marks an installation that has started before. iOS keeps protected values when an app is removed.
const INSTALLED = "INSTALLED";
// The remembered name and password outlive a sign-out, as the one-tap sign-in needs them.
const REMEMBERED_CREDENTIALS = "REMEMBERED_CREDENTIALS";
const allKeys = Object.keys(deviceKeys) as DeviceKey[];
const secretKeys = allKeys.filter((key) => deviceKeys[key].secret);
const plainKeys = allKeys.filter((key) => !deviceKeys[key].secret);

const isWritten = (key: string) =>
  key === "ASYNC_PRESERVED_MESSAGE_TEXT" || key === "LAST_USER" || isStoredOnlyHere(key);

const storeOf = (key: DeviceKey) =>
  deviceKeys[key].secret
    ? secureStorage
    : { get: storage.get, set: storage.set, remove: (plain: string) => storage.removeMany([plain]) };

// What a full storage refused to take, or to give up (null), holds at least until the app ends: an outdated project
// id, say, would send every later request to the wrong project.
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

/** Rejects only when the storage itself fails; a missing or unreadable value is null. */
async function readOrFail<Key extends DeviceKey>(key: Key): Promise<DeviceValue<Key> | null> {
  const stored = await storedText(key);
  if (stored === null || stored === "" || stored === "null") return null;
  try {
    return (deviceKeys[key] as unknown as Form<DeviceValue<Key>>).toValue(stored);
  } catch {
    return null;
  }
}

/** Typed values on the device. Nothing but `readOrFail` ever fails; `write` tells whether the value will last. */
export const deviceStorage = {
  readOrFail,
  read: <Key extends DeviceKey>(key: Key) => readOrFail(key).catch(() => null),
  /** Whether anything at all is stored under the key. */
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
   * Everything of the signed-in user goes; the remembered credentials stay. `keepsWritten`: what the user has written
   * and the server doesn't have stays as well.
   */
  async clear({ keepsWritten = false } = {}): Promise<void> {
    const goes = (key: string) => key !== INSTALLED && !(keepsWritten && isWritten(key));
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

/** To be awaited before anything protected is read. */
export async function forgetEarlierInstallation(): Promise<void> {
  try {
    if ((await storage.get(INSTALLED)) !== null) return;
    await Promise.all([...secretKeys, REMEMBERED_CREDENTIALS].map((key) => secureStorage.remove(key)));
    await storage.set(INSTALLED, "yes");
  } catch {
    // A storage that fails now says nothing about earlier installations: keep everything.
  }
}
