/** Badges: medals, trophies and confetti. */
import { emoji } from "./emoji.ts";
import { glyph } from "./glyphs.ts";
import { at, box, circle, faint, ink, line, oval, picture, round, shape } from "./pen.ts";

/**
 * Draws a disc with a scalloped edge around the origin: one path that runs clockwise through
 * points on a circle of radius r and bulges outwards between neighbours.
 */
function rosette(r: number, lobes: number, fill: string) {
  const point = (index: number) => {
    // Index 0 lies at the top, as y grows downwards in SVG. The last index is a full turn and
    // lands there again, which closes the outline.
    const angle = (index / lobes) * 2 * Math.PI;
    return `${round(r * Math.sin(angle), 1)} ${round(-r * Math.cos(angle), 1)}`;
  };
  // Half the way between neighbours along the circle, slightly more than half the straight line
  // between them, so each arc is almost a half circle. With r 45 and 16 lobes it is 8.8 against
  // 8.78.
  const tooth = round((r * Math.PI) / lobes, 1);
  const arcs = Array.from({ length: lobes }, (_, index) => `A${tooth} ${tooth} 0 0 1 ${point(index + 1)}`);
  return shape(`M${point(0)}${arcs.join("")}z`, fill);
}

/**
 * Strokes of the digits, about 18 high around the origin. Other digits than 0 to 3 come out as an
 * empty path, so a badge with a new count may need its digit added here.
 */
const figures: Record<string, string> = {
  "0": "M0-9c4 0 6 4 6 9s-2 9-6 9-6-4-6-9 2-9 6-9z",
  "1": "M-3.5-5.5L1-9V9",
  "2": "M-5.5-4.5a5.5 5.5 0 1 1 9.8 3.4L-5.5 9h11.5",
  "3": "M-5.5-9h11l-6 7a5.5 5.5 0 1 1-5 8",
};
/**
 * Sets the digits 17 apart and centres the row: those of 10 stand at -8.5 and 8.5, a single one at
 * 0.
 */
const number = (digits: string, colour: string, width = 3.6) =>
  [...digits]
    .map((digit, index) =>
      at((index - (digits.length - 1) / 2) * 17, 0, {}, line(figures[digit] ?? "", colour, width)),
    )
    .join("");

/**
 * The bubble's body reaches from 4 to 17 on the icon grid. Scaled by 2.1 and moved up by 25, its
 * middle is at 10.5 × 2.1 - 25, about -3, which is where the number goes.
 */
const messages = (count: string, colour: string) =>
  at(-25, -25, { scale: 2.1 }, glyph.chat(colour)) +
  at(0, -3, { scale: count.length > 1 ? 0.85 : 0.95 }, number(count, ink.white));

/**
 * The ribbon comes first and lies behind the disc. Emblems are drawn last, with coordinates that
 * count from the medal's centre at 60, 54.
 */
function medal(colour: string, ...emblem: string[]) {
  // Keeps the ribbon distinct from a coral medal.
  const ribbon = colour === ink.coral ? ink.orange : ink.coral;
  return picture(
    120,
    120,
    shape("M36 78L23 113l15-4 9 10 15-36zM84 78l13 35-15-4-9 10-15-36z", ribbon),
    at(
      60,
      54,
      {},
      rosette(45, 16, colour),
      circle(0, 0, 40, ink.white),
      faint(0.16, circle(0, 0, 36.5, colour)),
      ...emblem,
    ),
  );
}

const star = (size: number, colour: string) =>
  at(
    0,
    0,
    { scale: size / 24 },
    shape("M0-12l3.3 7.3 8 .9-6 5.4 1.7 7.9L0 5.5l-7 4 1.7-7.9-6-5.4 8-.9z", colour),
  );

/**
 * The turn follows from x, so the stars look irregular but each run gives the same picture: x 48
 * turns by 336 % 50 = 36 degrees, x 202 by 14.
 */
const scatter = (items: [number, number, number, string][]) =>
  items.map(([x, y, size, colour]) => at(x, y, { turn: (x * 7) % 50 }, star(size, colour))).join("");

/**
 * Each ray is a triangle from the centre, 0.26 r wide at its end, which is about 15 degrees.
 * Twelve of them in steps of 30 degrees leave gaps about as wide as the rays.
 */
const rays = (count: number, r: number, colour: string) =>
  Array.from(
    { length: count },
    (_, index) =>
      `<path d="M0 0L${-round(r * 0.13)} ${-r}h${round(r * 0.26)}z" fill="${colour}" transform="rotate(${(360 / count) * index})"/>`,
  ).join("");

/**
 * Half a wreath: pairs of leaves on a circle of radius 92, from 192 degrees, just left of the
 * bottom, up the left side to 318. Drawn again mirrored, it gives the right half.
 */
const sprig = [0, 1, 2, 3, 4, 5, 6]
  .map((step) => {
    const angle = 192 + step * 21;
    const x = round(Math.sin((angle * Math.PI) / 180) * 92, 1);
    const y = round(-Math.cos((angle * Math.PI) / 180) * 92, 1);
    // Both ovals reach down to their origin, so they turn around the stem and stay attached to the
    // circle.
    return (
      at(x, y, { turn: angle + 65 }, oval(0, -12, 5.5, 13, ink.leaf)) +
      at(x, y, { turn: angle + 120 }, oval(0, -12, 5.5, 13, ink.green))
    );
  })
  .join("");

const paper = (items: [number, number, number, string][]) =>
  items.map(([x, y, turn, colour]) => at(x, y, { turn }, box(-3, -6, 6, 12, 1.5, colour))).join("");
/**
 * Hangs 116 below its start. The ribbons start above the picture's top edge, which hides their
 * beginning.
 */
const streamer = (colour: string) => line("M0 0c16 14-14 24 0 40s-12 26 2 42-10 22 0 34", colour, 6);

/**
 * Later parts of a picture cover earlier ones. The three trophy pictures share a canvas of 250 ×
 * 250, with disc, rays and cup centred on x 125.
 */
export const badgePictures = {
  badge_lift_off: medal(ink.teal, emoji("rocket", 56)),
  badge_picture: medal(ink.violet, emoji("camera", 56, { "#e6e6e6": ink.lilac, "#d3d3d3": ink.violet })),
  badge_introduction: medal(
    ink.orange,
    at(-3, 3, {}, emoji("waving-hand-medium", 52)),
    at(6, -33, { scale: 1.1 }, glyph.chat(ink.orange)),
  ),
  badge_three: medal(ink.leaf, messages("3", ink.green), at(25, -20, {}, emoji("sparkles", 22))),
  badge_high_five: medal(ink.coral, emoji("raised-hand-medium-dark", 54)),
  badge_clip: medal(
    ink.navy,
    at(-2, 4, {}, emoji("envelope", 52)),
    at(16, -14, { turn: 20 }, emoji("paperclip", 34, { "#9b9b9b": ink.orange, "#bebebe": ink.orange })),
  ),
  badge_ten: medal(ink.turquoise, messages("10", ink.teal)),
  badge_like: medal(ink.lilac, emoji("thumbs-up-medium-light", 54)),
  badge_twenty: medal(ink.orange, messages("20", ink.coral), at(27, -22, {}, emoji("sparkles", 22))),
  badge_mission: medal(ink.sun, emoji("graduation-cap", 58)),
  message_streak: picture(
    250,
    250,
    at(
      125,
      132,
      {},
      rosette(100, 20, ink.apricot),
      circle(0, 0, 88, ink.orange),
      circle(0, 0, 79, ink.white),
    ),
    at(125, 32, {}, emoji("fire", 58)),
    at(28, 50, {}, star(24, ink.sun)),
    at(222, 50, {}, star(24, ink.sun)),
    at(18, 206, {}, star(16, ink.turquoise)),
    at(234, 206, {}, star(16, ink.turquoise)),
  ),
  earned_badge_ground: picture(
    240,
    240,
    at(
      120,
      120,
      {},
      circle(0, 0, 112, ink.mist),
      faint(0.7, rays(12, 104, ink.white)),
      sprig,
      at(0, 0, { mirror: true }, sprig),
    ),
  ),
  congratulations: picture(
    150,
    150,
    circle(75, 75, 73, ink.cream),
    at(75, 70, {}, rosette(50, 16, ink.orange), circle(0, 0, 43, ink.white), emoji("graduation-cap", 62)),
    at(26, 116, {}, emoji("party-popper", 42)),
    at(124, 116, { mirror: true }, emoji("party-popper", 42)),
    at(75, 128, {}, star(22, ink.sun)),
  ),
  trophy_rays: picture(250, 250, at(125, 125, {}, circle(0, 0, 118, ink.cream), rays(12, 114, "#ffe2b3"))),
  trophy_cup: picture(250, 250, oval(125, 208, 56, 7, "#f5cf94"), at(125, 128, {}, emoji("trophy", 160))),
  trophy_stars: picture(
    250,
    250,
    scatter([
      [48, 62, 26, ink.sun],
      [202, 54, 32, ink.orange],
      [34, 140, 18, ink.turquoise],
      [216, 146, 22, ink.sun],
      [76, 26, 16, ink.coral],
      [170, 24, 18, ink.turquoise],
    ]),
  ),
  stars_near: picture(
    300,
    300,
    scatter([
      [30, 40, 26, ink.sun],
      [110, 110, 20, ink.orange],
      [200, 30, 30, ink.sun],
      [265, 140, 24, ink.turquoise],
      [60, 210, 28, ink.orange],
      [170, 240, 24, ink.sun],
    ]),
  ),
  stars_far: picture(
    300,
    300,
    faint(
      0.6,
      scatter([
        [80, 20, 12, ink.sun],
        [150, 70, 14, ink.turquoise],
        [240, 90, 12, ink.sun],
        [20, 130, 14, ink.coral],
        [130, 180, 12, ink.sun],
        [230, 210, 14, ink.orange],
        [280, 270, 12, ink.sun],
        [70, 270, 12, ink.turquoise],
      ]),
    ),
  ),
  ribbons: picture(
    274,
    330,
    at(18, -18, {}, streamer(ink.orange)),
    at(44, -32, {}, streamer(ink.turquoise)),
    at(256, -18, { mirror: true }, streamer(ink.coral)),
    at(230, -32, { mirror: true }, streamer(ink.sun)),
  ),
  ribbon_confetti: picture(
    274,
    330,
    paper([
      [14, 20, 20, ink.sun],
      [36, 80, -35, ink.coral],
      [10, 150, 60, ink.turquoise],
      [30, 220, 10, ink.orange],
      [16, 290, -20, ink.lilac],
      [258, 40, -25, ink.turquoise],
      [240, 110, 40, ink.orange],
      [264, 180, -60, ink.leaf],
      [244, 250, 15, ink.coral],
      [260, 310, 35, ink.sun],
    ]),
  ),
};
