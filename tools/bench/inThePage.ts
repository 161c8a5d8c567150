// These functions are serialised and run in the browser: they can't use imports or variables from outside.

/** React's fiber of each visible message by id. A different fiber means that the message was rendered again. */
export function drawnMessages(): Map<number, unknown> {
  // biome-ignore lint/suspicious/noExplicitAny: React's internal tree has no public types
  type Node = any;
  const root: Node = document.getElementById("root");
  const container = Object.keys(root).find((key) => key.startsWith("__reactContainer")) ?? "";
  const drawings = new Map<number, unknown>();
  const nodes: Node[] = [root[container].stateNode.current];
  while (nodes.length > 0) {
    const node = nodes.pop();
    const { message, startsRun } = node.memoizedProps ?? {};
    if (message && startsRun !== undefined && !drawings.has(message.id)) {
      drawings.set(message.id, node.child?.memoizedProps);
    }
    for (const next of [node.sibling, node.child]) if (next) nodes.push(next);
  }
  return drawings;
}

/**
 * Scrolls to the end of the top list at the given speed (in a conversation: to its beginning). Records for each frame
 * its duration, whether rows were still blank, and whether a row jumped.
 */
export async function scrollThrough(pixelsPerSecond: number) {
  const isList = (element: Element) =>
    element.scrollHeight > element.clientHeight + 50 &&
    element.clientHeight > 300 &&
    getComputedStyle(element).overflowY !== "visible";
  const list = [...document.querySelectorAll("*")].filter(isList).at(-1) as HTMLElement;
  const content = list.firstElementChild;
  // Chat lists are inverted.
  const isInverted = getComputedStyle(list).transform.includes("-1");
  const { top, height } = list.getBoundingClientRect();
  const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
  /**
   * The row at this height; rows not rendered yet are one blank box. Binary search, because `elementFromPoint` takes a
   * quarter of a frame here and would distort the measurement.
   */
  function rowAt(y: number): Element | undefined {
    const rows = content?.children ?? [];
    let [first, last] = [0, rows.length - 1];
    while (first <= last) {
      const middle = (first + last) >> 1;
      const box = rows[middle]?.getBoundingClientRect() ?? new DOMRect();
      if (box.top <= top + y && top + y < box.bottom) return rows[middle];
      const isAbove = box.bottom <= top + y;
      if (isAbove === isInverted) last = middle - 1;
      else first = middle + 1;
    }
    return undefined;
  }

  const frames: number[] = [];
  let [blank, jumps, waited] = [0, 0, 0];
  let time = await nextFrame();
  while (waited < 3_000) {
    const row = rowAt(height / 2);
    const [place, offset] = [row?.getBoundingClientRect().top ?? 0, list.scrollTop];
    list.scrollTop += (pixelsPerSecond * Math.min(frames.at(-1) ?? 16, 50)) / 1000;
    const asked = list.scrollTop - offset;
    const now = await nextFrame();
    performance.mark("frame");
    frames.push(now - time);
    time = now;

    const moved = list.scrollTop - offset;
    waited = moved === 0 ? waited + (frames.at(-1) ?? 0) : 0;
    const movedRow = (row?.getBoundingClientRect().top ?? 0) - place;
    // Scroll anchoring: when rows above change their height, the browser corrects the scroll position and the visible
    // rows stay in place. Accept a row that moved either as far as the list or as far as requested.
    const isInStep = [asked, moved].some((way) => Math.abs(movedRow - (isInverted ? way : -way)) <= 2);
    if (row?.isConnected && !isInStep) jumps++;
    if ([2, height / 2, height - 2].some((y) => rowAt(y)?.childElementCount === 0)) blank++;
  }
  return { frames, blank, jumps };
}
