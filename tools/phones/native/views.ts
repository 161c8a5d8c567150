// The renderer's native half: keeps the tree of views that React commits, and shows it to the phone for its layout.
import type { Frame, NativeView, Props } from "../protocol.ts";
import { later, nothing, phone } from "./host.ts";
import { constants, type Fake, idle } from "./modules.ts";

/** React's own record of a view. */
interface Fiber {
  return: Fiber | null;
}
interface Node extends NativeView {
  handle: Fiber;
  children: Node[];
}

let roots: Node[] = [];
/**
 * Rebuilt from the whole tree on each commit, so the tag of a removed view finds nothing. The key
 * may be undefined because lookups pass `node?.tag`.
 */
const mounted = new Map<number | undefined, { node: Node; parent?: Node }>();
const frames = new Map<number | undefined, Frame>();

/**
 * Later values win, and null or undefined removes a prop: `{ a: 1, b: 2 }` changed by `{ a: null
 * }` leaves `{ b: 2 }`. A number that is NaN or infinite is reported but kept; values nested in
 * objects aren't looked at.
 */
function merged(props: Props | undefined, changes: Props): Props {
  for (const [name, value] of Object.entries(changes)) {
    if (typeof value === "number" && !Number.isFinite(value)) phone.tell("complain", "not a number", name);
  }
  return Object.fromEntries(Object.entries({ ...props, ...changes }).filter(([, value]) => value != null));
}

/** Its members can't be listed, like those of a real node: libraries would copy them for their worklets. */
function clone({ tag, name, handle, props }: Partial<Node>, children: Node[], changes?: Props): Node {
  const members = { tag, name, handle, children, props: changes ? merged(props, changes) : props };
  // A descriptor with only a `value` makes the member read-only and not enumerable. `children`
  // can't be replaced on a node, yet its array can still grow, which `appendChild` relies on.
  const hidden = Object.entries(members).map(([key, value]) => [key, { value }]);
  return Object.defineProperties({} as Node, Object.fromEntries(hidden));
}

/**
 * Picks the members by name, since spreading a node would yield an empty object. `handle` stays
 * behind: it is React's record and no part of what the phone is shown.
 */
const plain = ({ tag, name, props, children }: Node): NativeView => ({
  tag,
  name,
  props,
  children: children.map(plain),
});

let isShown = true;
function completeRoot(_: number, set: Node[]) {
  const note = (node: Node, parent?: Node) => {
    mounted.set(node.tag, { node, parent });
    for (const child of node.children) note(child, node);
  };
  roots = set;
  mounted.clear();
  for (const root of roots) note(root);
  // Commits that come before the callback has run share one showing. The callback reads `roots`
  // only when it runs, so after three quick commits the phone gets the third tree, once.
  if (!isShown) return;
  isShown = false;
  later(() => {
    // Set before the phone is told, so that a commit from then on schedules a showing of its own.
    isShown = true;
    phone.tell("show", roots.map(plain));
  });
}

/**
 * Brings only the frames that differ from the last layout; the others keep their earlier entry.
 */
export function laidOut(changed: [number, Frame][]): void {
  for (const [tag, frame] of changed) frames.set(tag, frame);
}

type Measured = (...numbers: number[]) => void;
/**
 * A view that hasn't been laid out yet, or no view at all, counts as an empty frame in the
 * screen's corner. That is why `rectangle` without `within` gives places on the screen.
 */
const frameOf = (node?: Node) =>
  frames.get(node?.tag) ?? { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0 };
/**
 * Takes the difference of two places on the screen, so the views needn't be parent and child: a
 * `left` of 30 within an outer `left` of 10 gives 20.
 */
function rectangle(node: Node, within?: Node) {
  const [{ left, top, width, height }, outer] = [frameOf(node), frameOf(within)];
  return [left - outer.left, top - outer.top, width, height];
}
const measuring = {
  measure(node: Node, done: Measured) {
    const { x, y, width, height, left, top } = frameOf(node);
    done(x, y, width, height, left, top);
  },
  measureInWindow: (node: Node, done: Measured) => done(...rectangle(node)),
  measureLayout: (node: Node, within: Node, _: unknown, done: Measured) => done(...rectangle(node, within)),
  getBoundingClientRect: (node: Node) => rectangle(node),
  setNativeProps: nothing,
};

const [usual, discrete] = [0, 1];
let priority = usual;
let dispatch: (target: Fiber, type: string, event: object) => void;

export function fire(tag: number, type: string, data?: object): void {
  const node = mounted.get(tag)?.node;
  // React asks for the priority through `unstable_getCurrentEventPriority` while it handles the
  // event, so it has to be set before `dispatch` and put back after. `topTouchStart` and
  // `topChange` count as discrete, `topScroll` and `topLayout` as usual.
  priority = /Touch|Click|Change$|Focus|Blur|Submit/.test(type) ? discrete : usual;
  // Events for views that are no longer mounted are dropped.
  if (node) dispatch(node.handle, type, { target: tag, ...data });
  priority = usual;
}

type Obey = (view: NativeView, command: string, given: unknown[]) => void;
/**
 * Answers a pager's command at once with the event for the chosen page; without it the app would
 * not learn that the page has changed.
 */
const turnPage: Obey = ({ tag }, command, [position]) => {
  if (command.startsWith("setPage")) fire(tag, "topPageSelected", { position });
};
const obeying = [turnPage];
/** Hears the commands that the app gives to views. */
export const onCommand = (obey: Obey) => void obeying.push(obey);

export function evaluate(source: string, argument: unknown): unknown {
  // Climbs from the first view's record to the top of React's tree. The made-up `document` then
  // returns that top for whatever id `source` looks up.
  let top = roots[0]?.handle;
  while (top?.return) top = top.return;
  const document = { getElementById: () => ({ __reactContainer: top }) };
  return new Function("document", `return ${source}`)(document)(argument);
}

const nativeFabricUIManager = {
  ...measuring,
  createNode: (tag: number, name: string, _: number, props: Props | null, handle: Fiber) =>
    clone({ tag, name, handle }, [], props ?? {}),
  cloneNode: (node: Node) => clone(node, node.children),
  cloneNodeWithNewChildren: (node: Node, children: Node[] = []) => clone(node, children),
  cloneNodeWithNewProps: (node: Node, props: Props) => clone(node, node.children, props),
  // React passes either the props alone, which leaves the clone without children to be appended
  // afterwards, or the children followed by the props.
  cloneNodeWithNewChildrenAndProps: (node: Node, ...rest: [Props] | [Node[], Props]) =>
    rest.length === 1 ? clone(node, [], rest[0]) : clone(node, ...rest),
  createChildSet: () => [],
  appendChild: (parent: Node, child: Node) => parent.children.push(child),
  appendChildToSet: (set: Node[], child: Node) => set.push(child),
  completeRoot,
  registerEventHandler(handler: typeof dispatch) {
    dispatch = handler;
  },
  findShadowNodeByTag_DEPRECATED: (tag: number) => mounted.get(tag)?.node,
  dispatchCommand(...command: Parameters<Obey>) {
    // Each listener hears every command and has to pick out its own by the view's name or the
    // command.
    for (const obey of obeying) later(() => obey(...command));
  },
  sendAccessibilityEvent: nothing,
  setIsJSResponder: nothing,
  configureNextLayoutAnimation: nothing,
  unstable_DefaultEventPriority: usual,
  unstable_DiscreteEventPriority: discrete,
  unstable_ContinuousEventPriority: 2,
  unstable_IdleEventPriority: 3,
  unstable_getCurrentEventPriority: () => priority,
};

export const views: Fake = ({ platform, width, height, insets }) => ({
  globals: { nativeFabricUIManager, _IS_FABRIC: true },
  modules: {
    NativeDOMCxx: {
      ...measuring,
      linkRootNode: (tag: number) => ({ tag, children: [] }),
      isConnected: (node?: Node) => mounted.has(node?.tag),
      getParentNode: (node?: Node) => mounted.get(node?.tag)?.parent?.handle,
      getChildNodes: (node?: Node) => mounted.get(node?.tag)?.node.children.map(({ handle }) => handle) ?? [],
      // The order is offset parent, top, left, so `y` comes before `x`.
      getOffset: (node: Node) => [null, frameOf(node).y, frameOf(node).x],
      compareDocumentPosition: () => 0,
    },
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, width, height } } }),
    ImageLoader: { getSize: async () => (platform === "ios" ? [400, 300] : { width: 400, height: 300 }) },
    KeyboardController: { viewPositionInWindow: async () => ({ x: 0, y: 0 }) },
    ...idle(
      "KeyboardObserver",
      "RNCWebViewModule",
      "RNSModule",
      "RNSVGRenderableModule",
      "RNSVGSvgViewModule",
    ),
  },
  expoModules: { ExpoImage: { Image: class {}, ViewPrototypes: {} } },
});
