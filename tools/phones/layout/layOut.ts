// Lays the native views out as a phone does: with Yoga.
import Yoga, { Edge, Errata, MeasureMode, type Node } from "yoga-layout";
import type { Device, Frame, NativeView, Props } from "../protocol.ts";
import { type Ruler, rulerFor } from "./letters.ts";
import { applyStyle, capitalised } from "./styles.ts";
import { isField, isOverlay, isText, type View } from "./view.ts";

// React Native's settings. Without the errata, one view in twenty gets another frame than on a phone.
const config = Yoga.Config.create();
config.setErrata(Errata.All);
// Rounds positions and sizes to thirds of a point, as on a screen with three pixels per point.
config.setPointScaleFactor(3);

/** Controls of the system bring their size with them. */
const ownSizes: Record<string, Props> = {
  AndroidSwitch: { width: 48, height: 28 },
  RCTSwitch: { width: 51, height: 31 },
  RNDateTimePicker: { width: 320, height: 216 },
};

function stylesOf(view: NativeView, { width, height, insets }: Device): Props {
  const { name, props } = view;
  // The shapes in a drawing have props that only look like styles.
  if (/^RNSVG(?!SvgView)/.test(name)) return {};
  // An overlay covers the whole screen wherever it is in the tree, so these values come after its
  // own props and replace them.
  if (isOverlay(view)) return { ...props, position: "absolute", left: 0, top: 0, width, height };
  const styles = { ...props, ...ownSizes[name] };
  if (name !== "RNCSafeAreaView") return styles;
  for (const [edge, inset] of Object.entries(insets)) {
    const padding = `padding${capitalised(edge)}`;
    const mode = props.edges?.[edge as keyof typeof insets] ?? "off";
    // The inset is added to padding that the view already has: 47 at the top and a `paddingTop` of
    // 10 give 57. An edge that isn't mentioned counts as "off".
    if (mode !== "off") styles[padding] = inset + Number(styles[padding] ?? 0);
  }
  return styles;
}

/**
 * What `build` leaves for `read`: the Yoga node and, for texts and fields, the ruler that measured
 * it.
 */
interface Box {
  node: Node;
  ruler?: Ruler;
}

function build(view: NativeView, device: Device, boxes: Map<NativeView, Box>): Node {
  const node = Yoga.Node.create(config);
  for (const [name, value] of Object.entries(stylesOf(view, device))) applyStyle(node, name, value);
  const ruler = isText(view) || isField(view) ? rulerFor(view, device.fontScale) : undefined;
  if (ruler) {
    // Yoga allows no children in a node that measures itself, so views inside a text or field get
    // no node and no entry in `boxes`. An undefined mode means that there is no limit: the text is
    // then measured on an endless line, and its height isn't capped.
    node.setMeasureFunc((width, across, height, down) => {
      const size = ruler(across === MeasureMode.Undefined ? Infinity : width);
      return down === MeasureMode.Undefined ? size : { ...size, height: Math.min(size.height, height) };
    });
  } else {
    for (const [place, child] of view.children.entries())
      node.insertChild(build(child, device, boxes), place);
  }
  boxes.set(view, { node, ruler });
  return node;
}

function frameOf(view: NativeView, node: Node | undefined, outer: Frame): Frame {
  // What is inside a text has no box of its own.
  if (!node) return { ...outer, x: 0, y: 0 };
  // Yoga may give NaN for a value it didn't compute, and `|| 0` turns that into 0.
  const [x, y] = [node.getComputedLeft() || 0, node.getComputedTop() || 0];
  // Yoga's positions are relative to the parent, so the parent's corner is added to get the place
  // on the screen. An overlay starts again at the screen's corner.
  const corner = isOverlay(view) ? { left: 0, top: 0 } : { left: outer.left + x, top: outer.top + y };
  return { x, y, width: node.getComputedWidth() || 0, height: node.getComputedHeight() || 0, ...corner };
}

function read(native: NativeView, boxes: Map<NativeView, Box>, parent: View): View {
  const { node, ruler } = boxes.get(native) ?? {};
  const view: View = { ...native, parent, children: [], frame: frameOf(native, node, parent.frame) };
  if (node && ruler) {
    const padding = node.getComputedPadding(Edge.Left) + node.getComputedPadding(Edge.Right);
    // Measures the text again at its final width to learn the height it would like, which may
    // exceed the frame it got. The half point makes up for rounding, which could otherwise break a
    // line that fits.
    view.needs = ruler(view.frame.width - padding + 0.5).height;
  }
  view.children = native.children.map((child) => read(child, boxes, view));
  return view;
}

export function layOut(roots: NativeView[], device: Device): View[] {
  const { width, height } = device;
  const screen = { tag: 0, name: "Screen", props: { width, height } };
  const frame = { x: 0, y: 0, left: 0, top: 0, width, height };
  const boxes = new Map<NativeView, Box>();
  const node = build({ ...screen, children: roots }, device, boxes);
  node.calculateLayout(width, height);
  const views = roots.map((root) => read(root, boxes, { ...screen, children: [], frame }));
  // Yoga's nodes live outside the garbage collector's reach and must be freed by hand, but only
  // after `read` has taken its numbers from them.
  node.freeRecursive();
  return views;
}
