/*
 * Rasterises centred lines of text into a map of pixel coverage. For each line, the glyph outlines
 * are flattened from curves to points, scaled and placed on the sheet, and joined to edges. `fill`
 * then runs scan lines through these edges and adds up the covered share of each pixel. The lines
 * share one map, whose rows follow each other from the top.
 */
import { fontFile, type Weight } from "./fonts.ts";
import { type Outline, Typeface } from "./typeface.ts";

/** A centred line of text. `size` and `y`, the baseline, are in pixels. */
export type Line = { text: string; size: number; y: number; weight?: Weight };

type Edge = { x: number; y: number; toX: number; toY: number };

/** The coverage of each pixel by the text, from 0 to 1, for anti-aliasing. */
export function written(lines: Line[], width: number, height: number): Float32Array {
  const covered = new Float32Array(width * height);
  for (const line of lines) {
    // The rows to scan, with room for accents above and descenders below. Parts of an outline
    // outside them are not drawn.
    const rows = { from: Math.floor(line.y - line.size * 1.2), to: Math.ceil(line.y + line.size * 0.4) };
    fill(covered, width, rows, edgesOf(line, width));
  }
  return covered;
}

function edgesOf({ text, size, y, weight = "regular" }: Line, width: number): Edge[] {
  const typeface = new Typeface(fontFile(weight));
  // NFC joins a letter and its combining accent into one character where one exists, since
  // `glyphOf` looks up a single code point.
  const glyphs = [...text.normalize("NFC")].map((letter) => typeface.glyphOf(letter));
  // The text's width in font units. For an empty text it is 0, the limit below becomes infinite
  // and the requested size stands.
  const units = glyphs.reduce((sum, glyph) => sum + typeface.widthOf(glyph), 0);
  // Reduces the font size if the text is too wide.
  const scale = Math.min(size / typeface.unitsPerEm, (width * 0.8) / units);
  let left = (width - units * scale) / 2;
  return glyphs.flatMap((glyph) => {
    // Keeps this glyph's own position, because `left` moves on before the points are placed.
    const start = left;
    left += typeface.widthOf(glyph) * scale;
    // Font coordinates point up from the baseline and rows count down, so y is subtracted.
    const place = (point: { x: number; y: number }) => ({
      x: start + point.x * scale,
      y: y - point.y * scale,
    });
    return typeface.outlinesOf(glyph).flatMap((outline) => edges(flattened(outline).map(place)));
  });
}

const edges = (points: { x: number; y: number }[]): Edge[] =>
  points.map((point, index) => {
    // The last point connects to the first, which closes the outline.
    const next = points[(index + 1) % points.length] ?? point;
    return { ...point, toX: next.x, toY: next.y };
  });

/** Converts quadratic Bézier curves to line segments. */
function flattened(outline: Outline): { x: number; y: number }[] {
  // Between two control points in a row, TrueType implies a point on the curve halfway. A
  // neighbouring corner is used as it is.
  const middle = (one: Outline[number], other: Outline[number]) =>
    one.isCorner ? one : { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 };
  return outline.flatMap((point, index) => {
    if (point.isCorner) return [point];
    const before = outline.at(index - 1) ?? point;
    const after = outline[(index + 1) % outline.length] ?? point;
    const [start, end] = [middle(before, point), middle(after, point)];
    // Seven points make six segments, both ends included. At the middle step the weights are 0.25,
    // 0.5 and 0.25.
    return Array.from({ length: 7 }, (_, step) => {
      const t = step / 6;
      const [first, bend, last] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
      return {
        x: first * start.x + bend * point.x + last * end.x,
        y: first * start.y + bend * point.y + last * end.y,
      };
    });
  });
}

/** Scan lines per pixel, for anti-aliasing. */
const SCANS = 4;

function fill(covered: Float32Array, width: number, rows: { from: number; to: number }, all: Edge[]): void {
  for (let scan = rows.from * SCANS; scan < rows.to * SCANS; scan++) {
    // The middle of the scan line: row 10 is crossed at 10.125, 10.375, 10.625 and 10.875.
    const y = (scan + 0.5) / SCANS;
    // Comparing both ends with `<=` counts a corner shared by two edges once, and drops horizontal
    // edges, which would divide by zero below.
    const crossings = all
      .filter((edge) => edge.y <= y !== edge.toY <= y)
      .map((edge) => ({
        x: edge.x + ((y - edge.y) / (edge.toY - edge.y)) * (edge.toX - edge.x),
        turn: edge.toY > edge.y ? 1 : -1,
      }))
      .sort((one, other) => one.x - other.x);
    let turns = 0;
    crossings.forEach(({ x, turn }, index) => {
      // The sum of directions tells inside from outside. A hole runs the opposite way and brings
      // it back to 0, while overlapping shapes stay filled.
      turns += turn;
      const end = crossings[index + 1]?.x ?? x;
      if (turns === 0) return;
      const row = Math.floor(y) * width;
      for (let pixel = Math.floor(x); pixel < end; pixel++) {
        // The part of the pixel within the span: from 3.25 to 5.5, pixel 3 gets 0.75, pixel 4 gets
        // 1 and pixel 5 gets 0.5. Each scan line contributes a quarter of that.
        const share = Math.min(end, pixel + 1) - Math.max(x, pixel);
        covered[row + pixel] = (covered[row + pixel] ?? 0) + share / SCANS;
      }
    });
  }
}
