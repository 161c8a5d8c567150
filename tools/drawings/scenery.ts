/** Parts of scenes: backgrounds, furniture, screens and paper. */
import { emoji } from "./emoji.ts";
import { glyph } from "./glyphs.ts";
import { sprout } from "./marks.ts";
import { at, box, circle, faint, ink, line, oval, shape } from "./pen.ts";

/** Irregular soft background for a scene of 240 × 240. */
export const cloudOf = (tint: string, turn = 0) =>
  at(
    120,
    120,
    { turn },
    shape(
      "M4-112c48-4 92 22 104 66 10 38-2 70-20 98-22 34-62 56-104 50-44-6-84-30-94-72C-120-10-112-46-86-74-62-100-30-110 4-112z",
      tint,
    ),
  );

/**
 * Each entry is x, y, radius and colour. There is no group around the circles, so the positions
 * are in the coordinates of the caller.
 */
export const dots = (...places: [number, number, number, string][]) =>
  places.map(([x, y, r, colour]) => circle(x, y, r, colour)).join("");

/** A table top. Draw the people behind it first. */
export const table = (x: number, y: number, width: number) =>
  faint(0.5, box(x + 16, y + 6, 8, 40, 3, "#d9a866"), box(x + width - 24, y + 6, 8, 40, 3, "#d9a866")) +
  box(x, y, width, 9, 4.5, "#e0ae6c");

/**
 * A copy of the box in faint navy, moved 2 right and 4 down, in place of an SVG filter. It must be
 * drawn before the object, or it would tint its surface.
 */
const shadow = (x: number, y: number, width: number, height: number, corner: number) =>
  faint(0.12, box(x + 2, y + 4, width, height, corner, ink.navy));

/**
 * `x` and `y` are the top left corner. The shadow sticks out 2 on the right and 4 below the given
 * size, so leave that much room at the edge of a picture.
 */
export const card = (
  x: number,
  y: number,
  width: number,
  height: number,
  corner = 8,
  fill: string = ink.white,
) => shadow(x, y, width, height, corner) + box(x, y, width, height, corner, fill);

/** Header of a card, with rounded corners only at the top. */
export const banner = (x: number, y: number, width: number, height: number, corner: number, colour: string) =>
  shape(
    `M${x} ${y + height}v${corner - height}a${corner} ${corner} 0 0 1 ${corner}-${corner}h${width - 2 * corner}a${corner} ${corner} 0 0 1 ${corner} ${corner}v${height - corner}z`,
    colour,
  );

/** Lines that suggest text. */
export const writing = (x: number, y: number, ...widths: number[]) =>
  line(widths.map((width, row) => `M${x} ${y + row * 9}h${width}`).join(""), "#cfd9de", 4);

/**
 * The mark is drawn for a radius of 8 and scaled with the disc, including its stroke: r = 12 gives
 * a factor of 1.5 and a stroke of 3.3 instead of 2.2.
 */
export const tick = (x: number, y: number, r = 8, colour: string = ink.green) =>
  circle(x, y, r, colour) + at(x, y, { scale: r / 8 }, line("M-3.5 .2l2.4 2.5 4.6-5", ink.white, 2.2));

/** An upright phone, 76 × 136; `x` and `y` are its top left corner. */
export const phone = (x: number, y: number, ...screen: string[]) =>
  at(
    x,
    y,
    {},
    shadow(0, 0, 76, 136, 13),
    box(0, 0, 76, 136, 13, ink.navy),
    box(5, 6, 66, 124, 8, ink.white),
    box(29, 9, 18, 3, 1.5, ink.pale),
    ...screen,
  );

/** A speech bubble with content, 48 wide, centred on the origin. */
export const says = (colour: string, ...inner: string[]) =>
  at(-24, -21, { scale: 2 }, glyph.chat(colour)) + inner.join("");

/**
 * The outline is 20 wide, from -10 to 10, so `size` is the width: 30 gives a factor of 1.5. The
 * heart stays at the origin; wrap it in `at` to move it.
 */
export const heart = (size: number, colour: string = ink.coral) =>
  at(
    0,
    0,
    { scale: size / 20 },
    shape("M0 9C-7 4-10 0-10-4a5.3 5.3 0 0 1 10-2.3A5.3 5.3 0 0 1 10-4c0 4-3 8-10 13z", colour),
  );

export const plant = (x: number, y: number, size = 44) => at(x, y, {}, emoji("potted-plant", size));

/** 110 × 76, centred on the origin. */
export const certificate = [
  card(-55, -38, 110, 76, 6),
  `<rect x="-49" y="-32" width="98" height="64" rx="4" fill="none" stroke="${ink.apricot}" stroke-width="2"/>`,
  at(0, -14, { scale: 0.42 }, sprout(ink.navy)),
  line("M-30 4h60M-20 12h40", "#cfd9de", 3.5),
  at(
    32,
    22,
    {},
    shape("M-6 4l-3 16 9-4 9 4-3-16z", ink.coral),
    circle(0, 0, 10, ink.orange),
    circle(0, 0, 5.5, ink.sun),
  ),
].join("");

/**
 * Only horizontal steps grow with `width`; the heights of the waves are fixed. The shares of each
 * outline must add up to 1 (0.52 + 0.48 and 0.7 + 0.3), so that it ends at the right edge before
 * it drops to `height`. With `top` 70 the far hills begin at 96 and end at 74, the near ones begin
 * at 124 and end at 118. The near hills come last and cover the far ones.
 */
export const hills = (width: number, height: number, top: number, far: string, near: string) =>
  shape(
    `M0 ${top + 26}c${width * 0.2}-34 ${width * 0.36}-30 ${width * 0.52}-8s${width * 0.32} 10 ${width * 0.48}-14V${height}H0z`,
    far,
  ) +
  shape(
    `M0 ${top + 54}c${width * 0.26}-30 ${width * 0.5}-22 ${width * 0.7}-2 ${width * 0.14} 12 ${width * 0.22} 6 ${width * 0.3}-4V${height}H0z`,
    near,
  );

/**
 * The origin is the foot of the pole, which rises 40, so placing it at 136, 104 puts the top at
 * 64. The cloth extends to the right, to about 27.
 */
export const flag = (colour: string) =>
  line("M0 0v-40", ink.slate, 3) + shape("M1-40c8-5 14 4 26-1l-5 10 5 9c-12 5-18-4-26 1z", colour);

/**
 * A flat shadow on the ground: `x` and `y` are its centre, `width` is the full width and the
 * height stays 8. Draw it before the figure, so that the feet cover it.
 */
export const standsOn = (x: number, y: number, width: number) =>
  faint(0.14, oval(x, y, width / 2, 4, ink.navy));
