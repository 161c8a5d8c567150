// What a user can't see or reach.
import { isField, isScrolling, isText, isWebView, nameOf, textOf, type View } from "./view.ts";

/** Letters are measured roughly, and a line has some room above and below them. In points. */
const cutUnseen = 6;

/** The scrolling page that a view is on, and the page's content. */
function pageOf(view: View): { page: View; content: View } | undefined {
  const { parent } = view;
  if (!parent) return undefined;
  const isPage = isScrolling(parent) || parent.name.includes("ScrollViewDecorator");
  return isPage ? { page: parent, content: view } : pageOf(parent);
}

function misfit(view: View): string | undefined {
  const { props, frame, needs = 0 } = view;
  const size = `${Math.round(frame.width)} × ${Math.round(frame.height)}`;
  if (isWebView(view)) {
    const asked = Number(props.height);
    return Math.abs(asked - frame.height) > 2 ? `is ${size}, not ${Math.round(asked)} high` : undefined;
  }
  const hasContent = isField(view) || ((isText(view) || isScrolling(view)) && textOf(view).trim() !== "");
  if (!hasContent) return undefined;
  if (frame.width < 1 || frame.height < 1) return `is ${size}`;
  if (isText(view) && needs > frame.height + cutUnseen && !props.maxHeight)
    return `is cut off: it is ${size} and needs a height of ${Math.round(needs)}`;
  const { page, content } = pageOf(view) ?? {};
  const end =
    page && content ? content.frame.top + Math.max(content.frame.height, page.frame.height) : Infinity;
  return frame.top >= end ? "lies beyond the end of its scrolling page" : undefined;
}

/** A web view has no name: the address of what it shows stands in. */
function wordsOf(view: View): string {
  const { uri, html = "" } = view.props.newSource ?? {};
  return nameOf(view) || uri || (/src="(.*?)"/.exec(html)?.[1] ?? "");
}

export const misfits = (views: View[]): string[] =>
  views.flatMap((view) => {
    const fault = misfit(view);
    return fault ? `${view.name} "${wordsOf(view).slice(0, 50)}" ${fault}` : [];
  });
