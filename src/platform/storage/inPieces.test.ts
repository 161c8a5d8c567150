/*
 * Runs the piecewise store against a fake keychain held in a map, with switches for failing writes
 * and reads. Each call of `open` wraps the same map in a new store, as a restart of the app would.
 */
import { expect, test } from "vitest";
import { inPieces } from "./inPieces";

/** Fake keychain that accepts only short values and can fail at a given write. */
function keychain() {
  const values = new Map<string, string>();
  const faults = { writesLeft: Number.POSITIVE_INFINITY, unreadable: false };
  const open = () =>
    inPieces({
      async get(key) {
        if (faults.unreadable) throw new Error("Could not decrypt");
        return values.get(key) ?? null;
      },
      async set(key, value) {
        if (new TextEncoder().encode(value).length > 2000) throw new Error("Too long");
        if (faults.writesLeft-- <= 0) throw new Error("Closed");
        values.set(key, value);
      },
      async remove(key) {
        values.delete(key);
      },
    });
  return { values, faults, open };
}

/**
 * 1,600 characters make four pieces. The third is 500 emoji of 4 bytes, exactly the 2,000 bytes
 * that the fake accepts.
 */
const long = `${"ŵ".repeat(700)}${"🙂".repeat(900)}`;

test("values of any length and alphabet survive, and leave nothing behind", async () => {
  const { values, open } = keychain();
  for (const value of [long, "short", "", long]) {
    await open().set("USER_DATA", value);
    // Read through a new store, whose empty cache forces it to join the pieces. The empty text has
    // none, only an entry with count 0.
    expect(await open().get("USER_DATA")).toBe(value);
  }
  await open().remove("USER_DATA");
  expect([...values]).toEqual([]);
  expect(await open().get("USER_DATA")).toBeNull();
});

test("an interrupted write leaves the earlier value whole", async () => {
  const { faults, open } = keychain();
  await open().set("USER_DATA", long);
  // With 0 to 3 writes left, one of the four pieces fails, before the entry that would make the
  // new series count.
  for (let writes = 0; writes < 4; writes++) {
    faults.writesLeft = writes;
    await expect(open().set("USER_DATA", long.toUpperCase())).rejects.toThrow("Closed");
    expect(await open().get("USER_DATA")).toBe(long);
  }
});

test("what can't be decrypted any more can be replaced and removed", async () => {
  const { faults, open } = keychain();
  await open().set("USER_DATA", long);
  faults.unreadable = true;
  const storage = open();
  await expect(storage.get("USER_DATA")).rejects.toThrow("decrypt");
  await storage.set("USER_DATA", "new");
  // The keychain is still unreadable: this answer comes from the cache of the same store.
  expect(await storage.get("USER_DATA")).toBe("new");
  await storage.remove("USER_DATA");
  faults.unreadable = false;
  expect(await open().get("USER_DATA")).toBeNull();
});
