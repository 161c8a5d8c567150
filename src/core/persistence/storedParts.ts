import { storage } from "../../platform/storage/storage";
import { cleaned } from "../incoming";
import { lastsAlike } from "./savedForm";

export type Parts = Record<string, unknown>;

const root = "persist:root/";
/** Key prefix of a slice */
export const partsOf = (slice: string) => `${root}${slice}/`;
const keyOf = (slice: string, part: string) => `${partsOf(slice)}${part}`;

/**
 * Falls back to reading one by one: a single unreadable value (such as a row over Android's size limit) must not hide
 * the others.
 */
async function readTexts(keys: readonly string[]): Promise<Map<string, string | null>> {
  try {
    return await storage.getMany(keys);
  } catch {
    const texts = keys.map(async (key) => [key, await storage.get(key).catch(() => null)] as const);
    return new Map(await Promise.all(texts));
  }
}

/** All saved parts by slice, without unreadable ones. Rejects only if the storage itself fails. */
export async function readParts(): Promise<Map<string, Parts>> {
  const keys = (await storage.keys()).filter((key) => key.startsWith(root));
  const slices = new Map<string, Parts>();
  for (const [key, text] of await readTexts(keys)) {
    const [slice = "", ...part] = key.slice(root.length).split("/");
    const parts = slices.get(slice) ?? {};
    slices.set(slice, parts);
    try {
      if (text !== null) parts[part.join("/")] = cleaned(JSON.parse(text));
    } catch {
      // A damaged part is skipped; the other parts are still valid.
    }
  }
  return slices;
}

/**
 * Writes changed parts and removes obsolete ones. Removing them last is safe if the app is killed in between;
 * `oldFirst` removes them first to free space when storage is full.
 */
export async function writeParts(
  slice: string,
  before: Parts,
  parts: Parts,
  { oldFirst = false } = {},
): Promise<void> {
  const changed = Object.entries(parts).filter(([part, value]) => !lastsAlike(before[part], value));
  const gone = Object.keys(before).filter((part) => !(part in parts));
  const remove = () => storage.removeMany(gone.map((part) => keyOf(slice, part)));
  if (oldFirst) await remove();
  await storage.setMany(changed.map(([part, value]) => [keyOf(slice, part), JSON.stringify(value)]));
  if (!oldFirst) await remove();
}
