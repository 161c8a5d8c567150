export interface SmallValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

// Keychains have refused values over about 2,000 bytes, and a character takes up to 4.
const pieces = (value: string) => value.match(/[\s\S]{1,500}/gu) ?? [];

/**
 * Stores long texts as numbered pieces. The entry under the key itself says which pieces count and is
 * written last, so that a crash in between leaves the earlier value whole.
 */
export function inPieces(store: SmallValueStore): SmallValueStore {
  const pieceKey = (key: string, series: string, index: number) => `${key}.${series}.${index}`;

  async function readHead(key: string) {
    const [series, count] = ((await store.get(key)) ?? "").split(":");
    return series && count ? { series, count: Number(count) } : null;
  }

  async function removePieces(key: string, head: { series: string; count: number } | null) {
    for (let index = 0; head && index < head.count; index++) {
      await store.remove(pieceKey(key, head.series, index));
    }
  }

  // Decrypting takes tens of milliseconds on old phones, and every request asks for the sign-in.
  const known = new Map<string, string | null>();

  // One at a time: a read between the steps of a write would find half a value.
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
        const found = await Promise.all(
          Array.from({ length: head?.count ?? 0 }, (_, index) =>
            store.get(pieceKey(key, head?.series ?? "", index)),
          ),
        );
        const value = head && !found.includes(null) ? found.join("") : null;
        known.set(key, value);
        return value;
      }),
    set: (key, value) =>
      inTurn(async () => {
        known.delete(key);
        const before = await readHead(key);
        const series = before?.series === "a" ? "b" : "a";
        const parts = pieces(value);
        for (const [index, part] of parts.entries()) await store.set(pieceKey(key, series, index), part);
        await store.set(key, `${series}:${parts.length}`);
        known.set(key, value);
        await removePieces(key, before);
      }),
    remove: (key) =>
      inTurn(async () => {
        known.delete(key);
        const before = await readHead(key);
        await store.remove(key);
        await removePieces(key, before);
      }),
  };
}
