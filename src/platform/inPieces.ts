export interface SmallValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

// Keychains have refused values over about 2 kB. A character takes up to 3 bytes.
const pieceLength = 600;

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

  return {
    async get(key) {
      const head = await readHead(key);
      if (!head) return null;
      const pieces = await Promise.all(
        Array.from({ length: head.count }, (_, index) => store.get(pieceKey(key, head.series, index))),
      );
      return pieces.includes(null) ? null : pieces.join("");
    },
    async set(key, value) {
      const before = await readHead(key);
      const series = before?.series === "a" ? "b" : "a";
      const count = Math.ceil(value.length / pieceLength);
      for (let index = 0; index < count; index++) {
        await store.set(pieceKey(key, series, index), value.slice(index * pieceLength, (index + 1) * pieceLength));
      }
      await store.set(key, `${series}:${count}`);
      await removePieces(key, before);
    },
    async remove(key) {
      const before = await readHead(key);
      await store.remove(key);
      await removePieces(key, before);
    },
  };
}
