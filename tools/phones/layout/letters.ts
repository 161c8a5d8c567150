// Measures texts roughly: with the widths of the app's own letters, without kerning or hyphenation.
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { Typeface } from "../../../service/pictures/typeface.ts";
import { projectFolder } from "../../run.ts";
import type { NativeView } from "../protocol.ts";
import { isField, textOf } from "./view.ts";

const fonts = join(projectFolder, "node_modules/@expo-google-fonts/open-sans");
const face = (name: string) => new Typeface(readFileSync(join(fonts, name, `OpenSans_${name}.ttf`)));
const regular = face("400Regular");
const faces: Record<string, Typeface> = { 600: face("600SemiBold"), 700: face("700Bold") };

const known = new Map<string, number>();

/** In units of the font's size. Icons and emoji are square. */
function widthOf(word: string, weight = "400"): number {
  const font = faces[weight] ?? regular;
  const add = (sum: number, letter: string) => {
    const glyph = font.glyphOf(letter);
    return sum + (glyph ? font.widthOf(glyph) / font.unitsPerEm : 1);
  };
  const width = known.get(weight + word) ?? [...word].reduce(add, 0);
  known.set(weight + word, width);
  return width;
}

/** Yoga rounds to pixels: a line may be this much wider than its room. */
const slack = 0.4;

/** The size of a text within a given width. */
export type Ruler = (room: number) => { width: number; height: number };

export function rulerFor(view: NativeView, fontScale: number): Ruler {
  const { props } = view;
  const scale =
    props.allowFontScaling === false ? 1 : Math.min(fontScale, props.maxFontSizeMultiplier || Infinity);
  const size = (props.fontSize ?? 14) * scale;
  const ownHeight = size * (props.fontFamily?.includes("OpenSans") ? 1.36 : 1);
  const lineHeight = props.lineHeight ? props.lineHeight * scale : ownHeight;
  const isOneLine = isField(view) && !props.multiline && !view.name.includes("Multiline");
  const mostLines = isOneLine ? 1 : props.numberOfLines || Infinity;
  const text = isField(view) ? props.text || props.placeholder || "" : textOf(view);
  const words = (text.match(/\n|[^\S\n]*\S+/g) ?? []).map((word) =>
    word === "\n" ? "break" : widthOf(word, props.fontWeight) * size,
  );
  return (room) => {
    let [lines, line, widest] = [1, 0, 0];
    for (const word of words) {
      if (word === "break" || (line > 0 && line + word > room + slack)) [lines, line] = [lines + 1, 0];
      if (word !== "break") line += word;
      // A word that is longer than a line is broken.
      for (; line > room + slack; line -= Math.max(room, 5)) [lines, widest] = [lines + 1, room];
      widest = Math.max(widest, line);
    }
    return {
      width: lines > 1 ? Math.min(room, widest) : widest,
      height: Math.min(lines, mostLines) * lineHeight,
    };
  };
}
