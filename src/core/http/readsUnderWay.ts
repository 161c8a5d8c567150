/** Breaks off each running read. */
const underWay = new Set<() => void>();

/**
 * Repeats a read (safe to retry) when the phone changes networks meanwhile: its connection is dead, which shows only
 * later, when the phone is online again and no screen would retry by itself. `once`: only breaks it off.
 */
export async function onAnyNetwork<Result>(
  read: (controller: AbortController) => Promise<Result>,
  { once = false } = {},
): Promise<Result> {
  const controller = new AbortController();
  let isOutdated = false;
  const breakOff = () => {
    isOutdated = true;
    controller.abort();
  };
  underWay.add(breakOff);
  try {
    return await read(controller);
  } catch (reason) {
    if (once || !isOutdated) throw reason;
  } finally {
    underWay.delete(breakOff);
  }
  return onAnyNetwork(read);
}

/** Call this when the phone is online again, or on another network. */
export function repeatReads() {
  for (const breakOff of [...underWay]) breakOff();
}
