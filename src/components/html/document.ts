import { parseDocument } from "htmlparser2";
import { characters } from "../../core/formatting";

export interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}
export type HtmlNode = string | HtmlElement;

type ParsedNode = ReturnType<typeof parseDocument>["childNodes"][number];

// Limits the nesting: thousands of nested views would crash the app.
const deepest = 32;

/** All text inside a node. */
function wordsIn(node: ParsedNode): string {
  const words: string[] = [];
  const waiting = [node];
  for (let next = waiting.pop(); next; next = waiting.pop()) {
    if (next.type === "text") words.push(next.data);
    else if (next.type === "tag") waiting.push(...next.children.toReversed());
  }
  return words.join("");
}

/** Parses HTML. Drops scripts, styles and comments, and collapses whitespace. */
export function readHtml(html: string): HtmlNode[] {
  let afterBlank = false;
  const read = (node: ParsedNode, depth: number): HtmlNode[] => {
    if (node.type === "text" || (node.type === "tag" && depth === deepest)) {
      const text = wordsIn(node).replace(/[ \t\r\n\f]+/g, " ");
      const shown = afterBlank && text.startsWith(" ") ? text.slice(1) : text;
      if (shown) afterBlank = shown.endsWith(" ");
      return shown ? [shown] : [];
    }
    if (node.type !== "tag") return [];
    const children = node.children.flatMap((child) => read(child, depth + 1));
    return [{ tag: node.name, attributes: node.attribs, children }];
  };
  return parseDocument(html.trim()).childNodes.flatMap((node) => read(node, 0));
}

const letters = (node: HtmlNode): number =>
  typeof node === "string"
    ? characters(node).length
    : node.children.reduce((count, child) => count + letters(child), 0);

/** Keeps this many characters of text and their enclosing elements. Adds "..." at the cut. */
export function truncate(nodes: HtmlNode[], limit: number): HtmlNode[] {
  if (letters({ tag: "", attributes: {}, children: nodes }) <= limit) return nodes;
  let left = limit;
  const keep = (list: HtmlNode[]): HtmlNode[] => {
    const kept: HtmlNode[] = [];
    for (const node of list) {
      if (left === 0) break;
      if (typeof node !== "string") kept.push({ ...node, children: keep(node.children) });
      else {
        const text = characters(node);
        const isCut = text.length >= left;
        kept.push(isCut ? `${text.slice(0, left).join("")}...` : node);
        left = isCut ? 0 : left - text.length;
      }
    }
    return kept;
  };
  return keep(nodes);
}
