// A view that has been laid out, and what it is to a user.
import type { Frame, NativeView } from "../protocol.ts";

export interface View extends NativeView {
  children: View[];
  parent?: View;
  frame: Frame;
  /** The height that a text needs at its width. */
  needs?: number;
}

export const isText = ({ name }: NativeView) => name === "RCTText";
export const isField = ({ name }: NativeView) => name.includes("TextInput");
export const isSwitch = ({ name }: NativeView) => name.endsWith("Switch");
export const isScrolling = ({ name }: NativeView) => name.endsWith("ScrollView");
export const isWebView = ({ name }: NativeView) => name === "RNCWebView";
export const isVideo = ({ name }: NativeView) => /Preview|TW.*VideoView|ZoomView/.test(name);
/** Lies over the whole screen, wherever it stands in the tree. */
export const isOverlay = ({ name }: NativeView) =>
  name === "ModalHostView" || name === "RNSFullWindowOverlay";
/** A text, or a part of one. */
export const holdsText = ({ name }: NativeView) => name === "RCTText" || name === "RCTVirtualText";
export const isRawText = ({ name }: NativeView) => name === "RCTRawText";

/** In the order of the tree. Collects into one list, as this runs at every drawing. */
export function withDescendants(views: View[], found: View[] = []): View[] {
  for (const view of views) {
    found.push(view);
    withDescendants(view.children, found);
  }
  return found;
}

export const textOf = (view: NativeView): string =>
  isRawText(view) ? (view.props.text ?? "") : view.children.map(textOf).join(holdsText(view) ? "" : " ");

export function roleOf(view: View): string | undefined {
  if (isField(view)) return "textbox";
  return isSwitch(view) ? "switch" : (view.props.role ?? view.props.accessibilityRole);
}

const iconGlyphs = /[\ue000-\uf8ff]/g;

/** What a screen reader would say. */
export function nameOf(view: View): string {
  const content = () => (holdsText(view) ? textOf(view) : view.children.map(nameOf).join(" "));
  const name = view.props.accessibilityLabel ?? (isField(view) ? (view.props.placeholder ?? "") : content());
  return name.replace(iconGlyphs, "").replace(/\s+/g, " ").trim();
}

function shown(view: View): View[] {
  const { props, name, children } = view;
  // The drawer is shown to screen readers by a worklet, which doesn't run here.
  const isDrawer = props.nativeID && props.removeClippedSubviews !== undefined;
  const isHidden =
    props.accessibilityElementsHidden || props.importantForAccessibility === "no-hide-descendants";
  if (props.display === "none" || props.activityState === 0 || (isHidden && !isDrawer)) return [];
  return [view, ...(name === "RNSScreenStack" ? children.slice(-1) : children).flatMap(shown)];
}

/** The views that a user can reach: those of the top dialog, or else of the top screen. */
export function reachable(roots: View[]): View[] {
  const views = roots.flatMap(shown);
  const top =
    views.findLast(
      ({ name, props }) => name === "RNSFullWindowOverlay" && props.accessibilityContainerViewIsModal,
    ) ?? views.findLast(({ name }) => name === "ModalHostView");
  return top ? shown(top) : views;
}
