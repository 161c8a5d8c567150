// Hash of the id: on average every 64th entry ends a chunk.
const endsChunk = (id: number) => Math.imul(id, 2654435761) >>> 26 === 0;

/**
 * Content-defined chunking: an entry's id alone decides whether a chunk ends there. Inserting or removing an entry
 * therefore changes one chunk only, and only that one is saved again.
 */
export function inChunks<Entry extends { id: number }>(list: readonly Entry[]): Entry[][] {
  const chunks: Entry[][] = [];
  let start = 0;
  for (let index = 0; index < list.length; index++) {
    if (endsChunk((list[index] as Entry).id) || index === list.length - 1) {
      chunks.push(list.slice(start, index + 1));
      start = index + 1;
    }
  }
  return chunks;
}

export const sameEntries = (one: readonly unknown[] | undefined, other: readonly unknown[]) =>
  one?.length === other.length && other.every((entry, index) => entry === one[index]);
