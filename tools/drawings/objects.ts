/** Single objects and faces: portraits, tips, placeholders, patterns. */
import { emoji } from "./emoji.ts";
import { glyph } from "./glyphs.ts";
import { at, box, circle, faint, ink, line, picture, shape } from "./pen.ts";
import { type Name, portrait, stranger } from "./people.ts";
import { card, certificate, cloudOf, dots, heart, says, writing } from "./scenery.ts";

/**
 * The portrait gets radius 48 at the centre of a 96 × 96 picture, so its disc touches all four
 * edges and the corners stay transparent.
 */
const face = (name: Name, ground: string) => picture(96, 96, at(48, 48, {}, portrait(name, 48, ground)));

/** An object on a light background, 160 × 160. */
const thing = (tint: string, turn: number, ...inner: string[]) =>
  picture(
    160,
    160,
    at(0, 0, { scale: 0.667 }, cloudOf(tint, turn)),
    dots([28, 46, 4, ink.orange], [132, 36, 5, ink.turquoise], [126, 126, 3.5, ink.violet]),
    ...inner,
  );

/**
 * Gives a fragment without its own svg element, for use inside `thing`. The point 80, 82 lies two
 * units below the middle of that 160 × 160 picture.
 */
const centre = (name: string, size = 88) => at(80, 82, {}, emoji(name, size));

/**
 * The disc fills the 64 × 64 picture. A square of 40 has a half diagonal of about 28.3, so a
 * drawing of that size stays within the radius of 32.
 */
const onDisc = (name: string, ground: string) =>
  picture(64, 64, circle(32, 32, 32, ground), at(32, 32, {}, emoji(name, 40)));

/** Seamless diamond pattern to place over a coloured background. */
function diamonds(colour: string, ground = "") {
  // Starts at the top corner and runs to the right, bottom and left corners with relative lines.
  // The minus signs also separate the numbers, so `r` must be positive: one(0, 0, 36) gives "M0
  // -36l36 36-36 36-36-36z".
  const one = (x: number, y: number, r: number) => `M${x} ${y - r}l${r} ${r}-${r} ${r}-${r}-${r}z`;
  // Centres lie at 0, 80, 160, 240 and 320 on both axes. The fifth row and column are needed for
  // the seamless join: a diamond centred on 320 is cut in half by the edge, and its other half is
  // the one centred on 0 in the next tile.
  const large = [0, 1, 2, 3, 4].flatMap((row) =>
    [0, 1, 2, 3, 4].map((column) => one(column * 80, row * 80, 36)),
  );
  // These sit in the gaps, offset by 40. They reach from 40 - 22 = 18 to 280 + 22 = 302, so none
  // crosses an edge and four per axis are enough. Horizontal plus vertical distance to the nearest
  // large centre is 80, more than 36 + 22, so the two sizes don't touch.
  const small = [0, 1, 2, 3].flatMap((row) =>
    [0, 1, 2, 3].map((column) => one(column * 80 + 40, row * 80 + 40, 22)),
  );
  // The ground comes first and outside both faint groups, so it keeps full opacity under the
  // diamonds. The size must stay a multiple of the 80 spacing, or the tiles no longer join.
  return picture(
    320,
    320,
    ground,
    faint(0.1, shape(large.join(""), colour)),
    faint(0.18, shape(small.join(""), colour)),
  );
}

/**
 * Later arguments cover earlier ones, so the order inside an entry is its layering. In tip_talk
 * the three "h0" strokes have no length; their round ends alone show, as dots 5 wide before
 * scaling. In no_image the mountain outline starts at -50, 34 and its steps add up to 50, 34, so
 * its base matches the lower edge of the mist box, which spans -50 to 50. In expert_ground the
 * large circles run past the canvas on purpose of the layout and are cut at its edge.
 */
export const objectPictures = {
  anonymous: picture(96, 96, at(48, 48, {}, stranger(48, ink.pale, "#9fb0b9"))),
  no_expert: picture(
    160,
    160,
    at(80, 80, {}, stranger(80, ink.lavender, ink.lilac)),
    at(122, 122, { scale: 0.5 }, emoji("graduation-cap", 90)),
  ),
  face_rhys: face("rhys", ink.cream),
  face_dev: face("dev", ink.mist),
  face_amina: face("amina", ink.mist),
  face_seren: face("seren", ink.lavender),
  face_joy: face("joy", ink.blush),
  face_gwen: face("gwen", ink.mint),

  tip_idea: thing(ink.cream, 0, centre("light-bulb")),
  tip_talk: thing(
    ink.mist,
    40,
    at(64, 70, { scale: 1.5 }, says(ink.orange, line("M-11 0h0M0 0h0M11 0h0", ink.white, 5))),
    at(102, 102, { scale: 1.2, mirror: true }, says(ink.teal, heart(18, ink.white))),
  ),
  tip_plan: thing(ink.lavender, 90, centre("spiral-calendar", 84)),
  tip_direction: thing(ink.blush, 130, centre("compass")),
  tip_goal: thing(ink.mint, 200, centre("bullseye")),
  tip_grow: thing(ink.mist, 250, centre("potted-plant")),
  tip_read: thing(ink.cream, 290, centre("books", 84)),
  tip_solve: thing(ink.lavender, 320, centre("puzzle-piece", 84)),
  tip_pause: thing(ink.mint, 20, centre("hot-beverage", 92)),
  tip_note: thing(ink.blush, 70, centre("memo", 84)),

  knowledge: picture(64, 64, at(32, 40, {}, emoji("open-book", 54)), at(32, 17, {}, emoji("light-bulb", 30))),
  no_image: picture(
    200,
    150,
    box(0, 0, 200, 150, 0, ink.pale),
    at(
      100,
      75,
      {},
      card(-58, -42, 116, 84, 8),
      box(-50, -34, 100, 68, 4, ink.mist),
      circle(24, -14, 9, ink.sun),
      shape("M-50 34l30-38 20 22 16-16 34 32z", ink.lilac),
    ),
  ),
  no_result: thing(
    ink.mist,
    160,
    at(78, 82, {}, card(-34, -44, 68, 86, 7), writing(-22, -26, 44, 30, 38)),
    at(100, 100, {}, emoji("magnifying-glass-tilted-left", 64)),
  ),
  offline: picture(
    150,
    120,
    at(75, 56, {}, emoji("cloud", 116, { "#f3eef8": ink.mist, "#b4acbc": ink.lilac })),
    at(75, 62, {}, circle(0, 0, 24, ink.coral), line("M-8-8L8 8M8-8L-8 8", ink.white, 6)),
  ),
  certificate: picture(160, 120, at(80, 60, { scale: 1.35 }, certificate)),
  party: picture(96, 96, at(48, 48, {}, emoji("party-popper", 90))),
  medal_first: picture(96, 96, at(48, 48, {}, emoji("1st-place-medal", 92))),
  medal_second: picture(96, 96, at(48, 48, {}, emoji("2nd-place-medal", 92))),
  medal_third: picture(96, 96, at(48, 48, {}, emoji("3rd-place-medal", 92))),
  goal_self_awareness: onDisc("brain", ink.blush),
  goal_pathways: onDisc("compass", ink.mist),
  goal_career: onDisc("briefcase", ink.cream),
  track_progress: onDisc("chart-increasing", ink.mint),
  track_goal: onDisc("triangular-flag", ink.lavender),

  diamonds_white: diamonds(ink.white),
  diamonds_tinted: diamonds(ink.teal, box(0, 0, 320, 320, 0, ink.mist)),
  expert_ground: picture(
    360,
    180,
    box(0, 0, 360, 180, 0, ink.teal),
    faint(0.15, circle(40, 20, 90, ink.white), circle(330, 170, 110, ink.white)),
    at(320, 36, { scale: 1.6 }, faint(0.35, glyph.chat(ink.white))),
  ),
};
