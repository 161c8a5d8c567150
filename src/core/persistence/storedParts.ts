import { storage } from "../../platform/storage/storage";
import { cleaned } from "../incoming";
import { lastsAlike } from "./savedForm";

export type Parts = Record<string, unknown>;

const root = "persist:root/";
/** What the keys of a slice begin with. */
export const partsOf = (slice: string) => `${root}${slice}/`;
const keyOf = (slice: string, part: string) => `${partsOf(slice)}${part}`;

/** One value that can't be read, such as a row too long for Android, must not hide the others. */
async function readTexts(keys: readonly string[]): Promise<Map<string, string | null>> {
  try {
    return await storage.getMany(keys);
  } catch {
    const texts = keys.map(async (key) => [key, await storage.get(key).catch(() => null)] as const);
    return new Map(await Promise.all(texts));
  }
}

/** Every part by slice; those that can't be read are left out. Rejects when the storage says nothing at all. */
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
      // The other parts stand for themselves.
    }
  }
  return slices;
}

/**
 * Writes the parts that differ from those that were written before, and removes those that are gone: first where there
 * may be no room, else last, so that an app that ends in between has lost nothing.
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
