import type { TextStyle } from "react-native";
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { fontSize, space } from "../spacing";
import type { HtmlElement, HtmlNode } from "./document";

const heading = (size: number): TextStyle => ({
  ...fontMaker("bold"),
  fontSize: size,
  lineHeight: Math.round(size * 1.35),
  marginBottom: space.s,
});

/** Default styles by tag name. */
export const elementStyles: Record<string, TextStyle> = {
  h1: heading(fontSize.xxl),
  h2: heading(fontSize.xl),
  h3: heading(fontSize.l),
  h4: heading(fontSize.m),
  h5: heading(fontSize.m),
  h6: heading(fontSize.m),
  p: { marginBottom: space.s },
  table: { marginBottom: space.s },
  ul: { marginBottom: space.s },
  ol: { marginBottom: space.s },
  center: { textAlign: "center" },
  blockquote: { paddingLeft: space.m, borderLeftWidth: 3, borderLeftColor: Colors.CHANNEL_SEPARATOR_COLOR },
  hr: { height: 1, marginVertical: space.m, backgroundColor: Colors.CHANNEL_SEPARATOR_COLOR },
  th: fontMaker("semibold") ?? {},
  b: fontMaker("bold") ?? {},
  strong: fontMaker("bold") ?? {},
  i: fontMaker("italic") ?? {},
  em: fontMaker("italic") ?? {},
  u: { textDecorationLine: "underline" },
  s: { textDecorationLine: "line-through" },
  a: { color: Colors.LINK, textDecorationLine: "underline" },
};

const blocks = new Set(
  "address article aside blockquote center dd details div dl dt figcaption figure footer form h1 h2 h3 h4 h5 h6 header hr img li main nav ol p pre section table tbody td tfoot th thead tr ul".split(
    " ",
  ),
);

export const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== "string" && (blocks.has(node.tag) || node.children.some(isBlock));

/** Number of columns in the widest row. */
export function columnsOf(part: HtmlElement): number {
  const inside = part.children.filter((child) => typeof child !== "string");
  const counts =
    part.tag === "tr"
      ? [inside.reduce((count, { attributes }) => count + (Number(attributes.colspan) || 1), 0)]
      : inside.map(columnsOf);
  return Math.max(1, ...counts);
}

const written: Record<string, (value: string) => TextStyle> = {
  color: (color) => ({ color }),
  "background-color": (backgroundColor) => ({ backgroundColor }),
  "text-align": (value) =>
    /^(left|right|center|justify)$/.test(value) ? { textAlign: value as "left" } : {},
  "font-weight": (value) => (/^(bold|bolder|[6-9]00)$/.test(value) ? (fontMaker("bold") ?? {}) : {}),
  "font-style": (value) => (value === "italic" ? (fontMaker("italic") ?? {}) : {}),
  "text-decoration": (value) => (value.includes("underline") ? { textDecorationLine: "underline" } : {}),
};

/** The supported properties of an element's inline style. */
export function ownStyle({ attributes }: HtmlElement, ignored: readonly string[]): TextStyle {
  const rules = (attributes.style ?? "").split(";").map((rule) => rule.split(":").map((part) => part.trim()));
  const styles = rules.map(([name = "", value = ""]) =>
    value && !ignored.includes(name) && Object.hasOwn(written, name) ? written[name]?.(value) : undefined,
  );
  return Object.assign({}, ...styles);
}

const ofText = /^(color|font|letterSpacing|lineHeight|text)/;

/** Splits a style into the part for texts and the part for views. */
export function divide(style: TextStyle): { text: TextStyle; box: TextStyle } {
  const entries = Object.entries(style);
  return {
    text: Object.fromEntries(entries.filter(([name]) => ofText.test(name))),
    box: Object.fromEntries(entries.filter(([name]) => !ofText.test(name))),
  };
}
