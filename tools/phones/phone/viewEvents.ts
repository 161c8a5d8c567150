// What real views tell the app by themselves after a layout.
import { isWebView, type View } from "../layout/view.ts";
import type { Device } from "../protocol.ts";

type ViewEvent = [type: string, data?: object];

function onAppearing(view: View, { width, height, insets }: Device): ViewEvent[] {
  const { name, props } = view;
  if (name === "RNCSafeAreaProvider")
    return [["topInsetsChange", { insets, frame: { x: 0, y: 0, width, height } }]];
  if (name === "ModalHostView") return [["topShow"]];
  if (name === "RNSScreen") return [["topWillAppear"], ["topAppear"]];
  if (name.includes("ExpoImage")) return [["topLoad", { source: { width: 400, height: 300 } }]];
  if (!isWebView(view)) return [];
  // A page given as `html` has no address of its own and is reported as `about:blank`.
  const page = { url: props.newSource?.uri ?? "about:blank" };
  return [
    ["topLoadingStart", page],
    ["topLoadingFinish", page],
  ];
}

const layoutOf = ({ frame: { x, y, width, height } }: View) => ({ x, y, width, height });

/** `before`: the same view in the last layout. */
export function eventsOf(view: View, before: View | undefined, device: Device): ViewEvent[] {
  const events: ViewEvent[] = [];
  const { name, props } = view;
  // Without an earlier view the left side is undefined and differs from any text, so a new view
  // always reports its layout. `left` and `top` aren't compared: a view that only moved along with
  // its parent stays silent.
  if (props.onLayout && JSON.stringify(before && layoutOf(before)) !== JSON.stringify(layoutOf(view)))
    events.push(["topLayout", { layout: layoutOf(view) }]);
  // Needs both layouts, as only the change from visible to hidden counts.
  if (name === "ModalHostView" && before?.props.visible && !props.visible) events.push(["topDismiss"]);
  // A new view reports its layout first, then its appearance.
  return before ? events : [...events, ...onAppearing(view, device)];
}
