/*
 * Composes a certificate as a function of position instead of painting it. The words are rendered
 * once into a coverage map as large as the sheet, and the returned `drawing` then picks border,
 * rosette, letter or paper for the point it is asked about.
 */
import { ellipse, mix } from "./drawings.ts";
import type { Colour, Sheet } from "./png.ts";
import { type Line, written } from "./writing.ts";

const WIDTH = 1200;
const HEIGHT = 840;
const GREEN: Colour = [46, 125, 79];
const ORANGE: Colour = [240, 148, 30];
const INK: Colour = [47, 58, 64];
const PAPER: Colour = [255, 252, 244];

/** From top to bottom. */
export type CertificateWords = { title: string; to: string; name: string; reason: string; date: string };

export function certificate({ title, to, name, reason, date }: CertificateWords): Sheet {
  const lines: Line[] = [
    { text: title, size: 92, y: 200, weight: "bold" },
    { text: to, size: 38, y: 285 },
    { text: name, size: 84, y: 405, weight: "semibold" },
    { text: reason, size: 38, y: 495 },
    { text: date, size: 32, y: 550 },
  ];
  const letters = written(lines, WIDTH, HEIGHT);
  const drawing = (x: number, y: number): Colour => {
    const [column, row] = [Math.floor(x * WIDTH), Math.floor(y * HEIGHT)];
    const edge = Math.min(column, WIDTH - column, row, HEIGHT - row);
    if (edge < 28 || (edge > 42 && edge < 46)) return GREEN;
    // This returns before the letters are looked up, so words must end above row 581. The last
    // line, with baseline 550 and size 32, reaches row 562.
    if (row > 580) return seal(column - WIDTH / 2, row - 670);
    const letter = letters[row * WIDTH + column];
    // Rows 301 to 439 hold the name (baseline 405, size 84) and no other line, so these limits
    // must move with it.
    return letter ? mix(PAPER, row > 300 && row < 440 ? GREEN : INK, letter) : PAPER;
  };
  return { width: WIDTH, height: HEIGHT, drawing };
}

/** A rosette, drawn by the distance from its centre. */
function seal(x: number, y: number): Colour {
  if (Math.hypot(x, y) > 70) return PAPER;
  // The radius swings between 60 and 68 eighteen times around the centre, which stays inside the
  // cut-off of 70.
  const petals = 64 + 4 * Math.cos(Math.atan2(y, x) * 18);
  const round = (radius: number) => ellipse(x, y, [0, 0, radius, radius]);
  return mix(mix(mix(PAPER, ORANGE, round(petals)), PAPER, round(50)), ORANGE, round(46));
}
