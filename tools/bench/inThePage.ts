// These functions run in the browser: they can use nothing from outside themselves.

/** The drawing of each message on the screen, by its id. A message that is drawn again has another one. */
export function drawnMessages(): Map<number, unknown> {
  // biome-ignore lint/suspicious/noExplicitAny: React's tree, as it hangs on its root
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
 * Scrolls to the end of the list on top, as fast as a thumb does; in a conversation that is its beginning. Notes how
 * long each frame took, whether it showed nothing where rows belong, and whether a row moved otherwise than the list.
 */
export async function scrollThrough(pixelsPerSecond: number) {
  const isList = (element: Element) =>
    element.scrollHeight > element.clientHeight + 50 &&
    element.clientHeight > 300 &&
    getComputedStyle(element).overflowY !== "visible";
  const list = [...document.querySelectorAll("*")].filter(isList).at(-1) as HTMLElement;
  const content = list.firstElementChild;
  // A conversation hangs upside down.
  const isInverted = getComputedStyle(list).transform.includes("-1");
  const { top, left, width, height } = list.getBoundingClientRect();
  const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
  /** The row at this height of the screen; rows that aren't drawn yet are one empty box. */
  const rowAt = (y: number) => {
    let element = document.elementFromPoint(left + width / 2, top + y);
    while (element && element.parentElement !== content) element = element.parentElement;
    return element;
  };

  const frames: number[] = [];
  let [blank, jumps, waited] = [0, 0, 0];
  let time = await nextFrame();
  while (waited < 3_000) {
    const row = rowAt(height / 2);
    const [place, offset] = [row?.getBoundingClientRect().top ?? 0, list.scrollTop];
    list.scrollTop += (pixelsPerSecond * Math.min(frames.at(-1) ?? 16, 50)) / 1000;
    const now = await nextFrame();
    performance.mark("frame");
    frames.push(now - time);
    time = now;

    const moved = list.scrollTop - offset;
    waited = moved === 0 ? waited + (frames.at(-1) ?? 0) : 0;
    const movedRow = isInverted ? moved : -moved;
    if (row?.isConnected && Math.abs(row.getBoundingClientRect().top - place - movedRow) > 2) jumps++;
    if ([2, height / 2, height - 2].some((y) => rowAt(y)?.childElementCount === 0)) blank++;
  }
  return { frames, blank, jumps };
}
