import { type HtmlNode, readHtml, truncate } from "./document";
import { isBlock } from "./elements";

/**
 * Converts HTML to plain text, for excerpts, sharing and screen readers. `limit`: maximum number of characters, with
 * "..." at the cut.
 */
export function plainText(html: string | null | undefined, limit?: number): string {
  const nodes = readHtml(html ?? "");
  return textOf(limit ? truncate(nodes, limit) : nodes)
    .replace(/ *\n[ \n]*/g, "\n")
    .trim();
}

const textOf = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === "string") return node;
      if (node.tag === "br") return "\n";
      const text = textOf(node.children);
      return isBlock(node) ? `\n${text}\n` : text;
    })
    .join("");
