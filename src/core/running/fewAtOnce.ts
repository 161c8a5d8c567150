const atOnce = 3;

/** Does the same for many, in their order, and leaves the line free for what the user asks for meanwhile. Never rejects. */
export async function fewAtOnce<Item>(items: readonly Item[], work: (item: Item) => Promise<unknown>) {
  const left = items.values();
  const workThrough = async () => {
    for (const item of left) await work(item).catch(() => undefined);
  };
  await Promise.all(Array.from({ length: atOnce }, workThrough));
}
