interface SmallValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

// Keychains can refuse values over about 2,000 bytes; a character takes up to 4 bytes.
const pieces = (value: string) => value.match(/[\s\S]{1,500}/gu) ?? [];

interface Head {
  series: string;
  count: number;
}

/**
 * Splits long values into numbered pieces. The entry under the key itself lists the valid pieces and is written last,
 * so that a crash while writing leaves the old value intact.
 */
export function inPieces(store: SmallValueStore): SmallValueStore {
  const pieceKeys = (key: string, { series, count }: Head) =>
    Array.from({ length: count }, (_, index) => `${key}.${series}.${index}`);

  async function readHead(key: string): Promise<Head | null> {
    const [, series, count] = /^([ab]):(\d{1,4})$/.exec((await store.get(key)) ?? "") ?? [];
    return series ? { series, count: Number(count) } : null;
  }

  // If the old value can't be decrypted any more, a new one must still be accepted.
  const earlierHead = (key: string) => readHead(key).catch(() => null);

  /** Best effort: pieces that no entry refers to are harmless. */
  const removePieces = (key: string, head: Head | null) =>
    Promise.allSettled(head ? pieceKeys(key, head).map((piece) => store.remove(piece)) : []);

  // Cache: decrypting takes tens of milliseconds on old phones, and every request needs the token.
  const known = new Map<string, string>();

  // Queue: a read during a write would see a mix of old and new pieces.
  let last: Promise<unknown> = Promise.resolve();
  function inTurn<T>(work: () => Promise<T>): Promise<T> {
    const result = last.then(work, work);
    last = result.catch(() => undefined);
    return result;
  }

  return {
    get: (key) =>
      inTurn(async () => {
        const held = known.get(key);
        if (held !== undefined) return held;
        const head = await readHead(key);
        if (!head) return null;
        const found = await Promise.all(pieceKeys(key, head).map((piece) => store.get(piece)));
        if (found.includes(null)) return null;
        const value = found.join("");
        known.set(key, value);
        return value;
      }),
    set: (key, value) =>
      inTurn(async () => {
        known.delete(key);
        const before = await earlierHead(key);
        const parts = pieces(value);
        const head = { series: before?.series === "a" ? "b" : "a", count: parts.length };
        for (const [index, piece] of pieceKeys(key, head).entries()) {
          await store.set(piece, parts[index] ?? "");
        }
        await store.set(key, `${head.series}:${head.count}`);
        known.set(key, value);
        await removePieces(key, before);
      }),
    remove: (key) =>
      inTurn(async () => {
        known.delete(key);
        const before = await earlierHead(key);
        await store.remove(key);
        await removePieces(key, before);
      }),
  };
}
