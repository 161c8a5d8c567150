/** People and objects from an openly licensed emoji set, in this app's colours. */
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { at, ink } from "./pen.ts";

const file = createRequire(import.meta.url).resolve("@iconify-json/fluent-emoji-flat/icons.json");
const { icons }: { icons: Record<string, { body: string }> } = JSON.parse(readFileSync(file, "utf8"));

/** Replaces the set's colours with the app's palette. */
const repaint: Record<string, string> = {
  "#00a6ed": "#14b8c4",
  "#0074ba": ink.teal,
  "#26c9fc": ink.turquoise,
  "#46a4fb": "#5cc9dd",
  "#5092ff": "#5cc9dd",
  "#8d65c5": "#7f74cf",
  "#8b62bf": "#7f74cf",
  "#a17fd5": ink.lilac,
  "#533566": "#3c4570",
  "#433b6b": "#3c4570",
  "#321b41": "#2b3357",
  "#f8312f": ink.coral,
  "#f92f60": ink.coral,
  "#f70a8d": ink.coral,
  "#ca0b4a": "#cf513d",
  "#ff6723": ink.orange,
  "#ff822d": ink.orange,
  "#ff8101": ink.orange,
  "#f95725": ink.coral,
  "#00d26a": ink.leaf,
  "#44911b": ink.green,
  "#86d72f": ink.leaf,
  "#c3ef3c": ink.leaf,
  "#ff6dc6": "#f7a08f",
  "#0084ce": ink.teal,
  "#3f5fff": "#7f74cf",
  "#319fe7": ink.teal,
};

/** Rounds to two decimals, which is enough at these sizes and makes the files a third smaller. */
function shorten(body: string) {
  return body.replace(/-?(\d+\.\d+|\.\d+)/g, (number) => {
    if (!/\.\d{3}/.test(number)) return number;
    const short = Number(number)
      .toFixed(2)
      .replace(/\.?0+$/, "")
      .replace(/^(-?)0\./, "$1.");
    // SVG paths allow "1.5.25" for 1.5 and 0.25, but whole numbers need a separator.
    return short.includes(".") ? short : ` ${short} `;
  });
}

/** An emoji centred on the origin, `size` wide. `colours` overrides single colours. */
export function emoji(name: string, size: number, colours: Record<string, string> = {}) {
  const icon = icons[name];
  if (!icon) throw new Error(`The set has no picture called ${name}`);
  const body = shorten(icon.body).replace(/#[0-9a-f]{6}\b/gi, (colour) => {
    const known = colour.toLowerCase();
    return colours[known] ?? repaint[known] ?? colour;
  });
  return at(-size / 2, -size / 2, { scale: size / 32 }, body);
}
