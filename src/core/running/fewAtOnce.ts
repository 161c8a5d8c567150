const atOnce = 3;

/**
 * Processes items in order, a few in parallel, so that slow connections stay free for the user's own requests. Errors
 * are ignored.
 */
export async function fewAtOnce<Item>(items: readonly Item[], work: (item: Item) => Promise<unknown>) {
  const left = items.values();
  const workThrough = async () => {
    for (const item of left) await work(item).catch(() => undefined);
  };
  await Promise.all(Array.from({ length: atOnce }, workThrough));
}
