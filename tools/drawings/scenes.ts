/** Illustrations of 240 × 240: people with the topic of a screen. */
import { emoji } from "./emoji.ts";
import { sprout } from "./marks.ts";
import { at, box, circle, ink, line, picture, shape } from "./pen.ts";
import { bust, portrait } from "./people.ts";
import {
  banner,
  card,
  certificate,
  cloudOf,
  dots,
  flag,
  heart,
  phone,
  plant,
  says,
  standsOn,
  table,
  tick,
  writing,
} from "./scenery.ts";

/**
 * Fixes the canvas that the coordinates below rely on: `cloudOf` turns around 120, 120, the middle
 * of this square. Content is painted in the order given, so the background goes first, and
 * whatever reaches past 240 is cut off.
 */
const square = (...inner: string[]) => picture(240, 240, ...inner);

/**
 * The third argument pairs one hex colour with another. Of the second values, #ab6a55 equals
 * skin.medium in people.ts; that table isn't exported, so a change there has to be repeated here
 * by hand. The confirm and partner scenes share these pairs and differ only in size.
 */
const handshake = (size: number) =>
  emoji("handshake", size, { "#ffc83d": "#c68d7b", "#f59f00": "#ab6a55", "#d67d00": "#7d4533" });

/** A winding road to a flag; `milestones` remain on it. */
const road = (milestones: number, ...walkers: string[]) =>
  square(
    cloudOf(ink.mist),
    at(178, 52, {}, emoji("sun", 44)),
    shape("M22 168c26-44 62-66 100-66 42 0 74 26 96 62-12 28-38 50-72 60-48 12-104-14-124-56z", ink.leaf),
    shape(
      "M92 226c10-30 76-28 60-52-14-20-66-14-54-40 6-14 24-20 34-32h8c-2 16-18 22-20 34-2 18 56 14 64 40 6 22-20 40-36 52-20 4-40 4-56-2z",
      ink.cream,
    ),
    at(136, 104, {}, flag(ink.orange)),
    ...[
      [104, 144],
      [158, 176],
    ]
      .slice(0, milestones)
      .map(([x = 0, y = 0]) => circle(x, y, 8, ink.white) + circle(x, y, 5, ink.turquoise)),
    ...walkers,
  );

/**
 * Lists built with map are spread, since the helpers take strings, not arrays. Lookups by `row`
 * need side lists as long as the mapped one. The calendar in dashboard_streak has four columns:
 * day 5 falls at 68 + 31 = 99 and 114 + 36 = 150, and days 1 and 4 get ticks. In matching the
 * order of names matters: carys has place 4, which gives 62 + 58 = 120 and 82 + 66 = 148, exactly
 * the centre of the orange ring. Another name in that place would be the one picked out.
 */
export const scenes = {
  intro_welcome: square(
    cloudOf(ink.mist),
    at(78, 116, { scale: 1.45 }, bust("gwen")),
    at(164, 120, { scale: 1.35 }, bust("amina")),
    at(126, 128, { turn: 8 }, emoji("waving-hand-medium-dark", 34)),
    table(22, 172, 196),
    plant(120, 152, 40),
    at(62, 48, {}, says(ink.orange, at(0, 0, { scale: 0.55 }, sprout(ink.white, ink.white, ink.white)))),
    at(172, 50, { mirror: true }, says(ink.teal, at(0, 0, {}, heart(20, ink.white)))),
  ),
  intro_profile: square(
    cloudOf(ink.cream, 40),
    card(56, 34, 128, 162, 12),
    banner(56, 34, 128, 44, 12, ink.turquoise),
    at(120, 78, {}, circle(0, 0, 32, ink.white), portrait("dev", 28, ink.mist)),
    ...[128, 150, 172].map(
      (y, row) =>
        tick(78, y, 8, [ink.teal, ink.orange, ink.violet][row]) +
        line(`M94 ${y}h${[68, 52, 62][row]}`, "#cfd9de", 5),
    ),
    at(190, 156, {}, emoji("pencil", 62)),
    at(42, 76, { scale: 0.8 }, says(ink.orange, at(0, 0, {}, line("M-10 0h0M0 0h0M10 0h0", ink.white, 5)))),
  ),
  intro_match: square(
    cloudOf(ink.lavender, 90),
    at(
      78,
      118,
      { turn: -7 },
      card(-38, -54, 76, 108, 10),
      at(0, -14, {}, portrait("rhys", 28, ink.cream)),
      writing(-22, 28, 44, 30),
    ),
    at(
      164,
      118,
      { turn: 7 },
      card(-38, -54, 76, 108, 10),
      at(0, -14, {}, portrait("grace", 28, ink.mist)),
      writing(-22, 28, 44, 30),
    ),
    at(121, 176, {}, circle(0, 0, 25, ink.white), heart(30)),
    at(122, 42, {}, emoji("sparkles", 42)),
    dots(
      [34, 50, 5, ink.orange],
      [208, 46, 6, ink.turquoise],
      [40, 196, 6, ink.violet],
      [204, 194, 4, ink.coral],
    ),
  ),
  intro_support: square(
    cloudOf(ink.mist, 200),
    at(184, 56, {}, emoji("sun", 42)),
    shape("M34 190L112 66c6-10 16-10 22 0l80 124z", ink.lilac),
    shape("M94 94l18-28c6-10 16-10 22 0l18 28-14 8-14-10-16 10z", ink.white),
    at(124, 62, {}, flag(ink.orange)),
    shape("M20 186c40-20 150-24 200-2-16 26-54 46-100 46-44 0-82-18-100-44z", ink.leaf),
    standsOn(92, 206, 46),
    at(92, 168, {}, emoji("woman-walking-facing-right-medium-dark", 76)),
    standsOn(150, 206, 46),
    at(150, 166, {}, emoji("man-walking-facing-right-medium-light", 80)),
  ),
  intro_progress: square(
    cloudOf(ink.cream, 150),
    phone(
      82,
      44,
      writing(14, 24, 36),
      line("M13 72l12-12 12 6 20-22", ink.turquoise, 4),
      dots([57, 44, 4.5, ink.orange]),
      ...[86, 98, 110].map(
        (y, row) =>
          box(13, y, 50, 6, 3, ink.pale) +
          box(13, y, [40, 30, 46][row] ?? 0, 6, 3, [ink.orange, ink.teal, ink.green][row] ?? ""),
      ),
    ),
    at(50, 130, { turn: -8 }, emoji("sports-medal", 66)),
    at(194, 96, { turn: 8 }, emoji("trophy", 60)),
    at(192, 168, {}, emoji("glowing-star", 50)),
    at(48, 66, {}, emoji("bullseye", 42)),
  ),
  intro_celebrate: square(
    cloudOf(ink.blush, 20),
    at(120, 112, { scale: 1.6 }, bust("tomos")),
    at(64, 125, { scale: 1.3 }, bust("seren")),
    at(178, 125, { scale: 1.3 }, bust("joy")),
    box(24, 182, 192, 10, 5, ink.orange),
    at(40, 66, {}, emoji("party-popper", 52)),
    at(200, 66, { mirror: true }, emoji("party-popper", 52)),
    dots(
      [98, 42, 5, ink.turquoise],
      [146, 36, 4, ink.violet],
      [120, 24, 5, ink.orange],
      [76, 26, 4, ink.leaf],
      [168, 22, 5, ink.coral],
    ),
  ),
  dashboard_relax: square(
    cloudOf(ink.mist, 60),
    line("M66 158c-30-40 10-70 40-52s-6 46-20 26 30-66 74-66", ink.teal, 3, "1 8"),
    at(184, 62, { turn: -10 }, emoji("love-letter", 66)),
    table(30, 176, 180),
    at(150, 150, {}, emoji("hot-beverage", 56)),
    at(82, 150, {}, emoji("books", 56)),
    dots([44, 70, 6, ink.orange], [60, 50, 4, ink.violet], [206, 122, 5, ink.coral]),
  ),
  dashboard_next_steps: square(
    cloudOf(ink.lavender, 130),
    phone(
      46,
      48,
      box(5, 16, 66, 26, 0, ink.orange),
      line("M14 29h28", ink.white, 5),
      ...[56, 78, 100].map(
        (y, row) =>
          tick(20, y, 7, row < 2 ? ink.green : ink.grey) +
          line(`M34 ${y}h${[26, 20, 28][row]}`, "#cfd9de", 5),
      ),
    ),
    at(168, 110, {}, emoji("compass", 78)),
    at(160, 178, { turn: 40 }, emoji("footprints", 42)),
    dots([150, 50, 5, ink.orange], [204, 60, 6, ink.turquoise]),
  ),
  dashboard_streak: square(
    cloudOf(ink.cream, 260),
    card(44, 56, 140, 128, 12),
    shape("M44 88V68a12 12 0 0 1 12-12h116a12 12 0 0 1 12 12v20z", ink.coral),
    line("M78 48v16M150 48v16", ink.slate, 6),
    ...[0, 1, 2, 3, 4, 5, 6, 7].map((day) =>
      day === 1 || day === 4
        ? tick(68 + (day % 4) * 31, 114 + Math.floor(day / 4) * 36, 12)
        : circle(68 + (day % 4) * 31, 114 + Math.floor(day / 4) * 36, 10, ink.pale),
    ),
    at(188, 166, {}, emoji("fire", 78)),
    at(190, 58, { turn: 14 }, emoji("bell", 50)),
  ),
  dashboard_rewards: square(
    cloudOf(ink.mist, 310),
    at(120, 128, { turn: -4, scale: 1.3 }, certificate),
    at(54, 186, {}, emoji("sports-medal", 60)),
    at(176, 54, { mirror: true }, says(ink.teal, at(0, 0, {}, line("M-11 0h0M0 0h0M11 0h0", ink.white, 5)))),
    at(74, 48, { scale: 0.85 }, says(ink.orange, at(0, 0, {}, heart(20, ink.white)))),
  ),
  road_one_week: road(
    1,
    standsOn(150, 196, 34),
    at(150, 166, {}, emoji("woman-walking-facing-right-medium-dark", 62)),
  ),
  road_two_weeks: road(
    2,
    standsOn(96, 216, 36),
    at(96, 184, {}, emoji("man-walking-facing-right-medium", 66)),
  ),
  road_mentor: road(
    2,
    standsOn(106, 216, 60),
    at(88, 184, {}, emoji("woman-walking-facing-right-light", 66)),
    at(122, 186, {}, emoji("man-walking-facing-right-medium-dark", 62)),
  ),
  leaving: square(
    cloudOf(ink.blush, 100),
    at(160, 120, {}, emoji("door", 128)),
    at(84, 129, {}, emoji("woman-raising-hand-medium", 118)),
    plant(208, 162, 44),
    box(18, 180, 212, 10, 5, "#e0ae6c"),
    at(60, 50, {}, says(ink.orange, at(0, 0, {}, heart(22, ink.white)))),
  ),
  goodbye: square(
    cloudOf(ink.cream, 330),
    at(76, 118, { scale: 1.4 }, bust("idris")),
    at(166, 118, { scale: 1.4 }, bust("carys")),
    box(20, 176, 200, 10, 5, "#e0ae6c"),
    at(121, 148, {}, emoji("bouquet", 62)),
    at(121, 48, {}, heart(38)),
    dots(
      [92, 34, 5, ink.orange],
      [152, 32, 5, ink.turquoise],
      [76, 56, 4, ink.violet],
      [170, 54, 4, ink.leaf],
    ),
  ),
  matching: square(
    cloudOf(ink.mist, 180),
    ...(["joy", "rhys", "gwen", "idris", "carys", "dev"] as const).map((name, place) =>
      at(
        62 + (place % 3) * 58,
        82 + Math.floor(place / 3) * 66,
        {},
        circle(0, 0, 27, ink.white),
        portrait(name, 23, [ink.cream, ink.lavender, ink.blush][place % 3] ?? ""),
      ),
    ),
    `<circle cx="120" cy="148" r="34" fill="none" stroke="${ink.orange}" stroke-width="8"/>`,
    line("M146 174l30 30", ink.navy, 12),
  ),
  exit_survey: square(
    cloudOf(ink.lavender, 210),
    card(60, 44, 112, 150, 10, "#e0ae6c"),
    box(68, 56, 96, 130, 5, ink.white),
    box(94, 36, 44, 18, 6, ink.slate),
    ...[0, 1, 2].map(
      (row) =>
        at(
          86,
          84 + row * 34,
          {},
          emoji(["star-struck", "slightly-smiling-face", "grinning-face"][row] ?? "", 24),
        ) + writing(106, 80 + row * 34, 46, 30),
    ),
    at(184, 158, { turn: -10 }, emoji("writing-hand-medium-dark", 66)),
    at(194, 66, {}, emoji("glowing-star", 40)),
  ),
  confirm: square(
    cloudOf(ink.mint, 70),
    at(120, 122, {}, handshake(136)),
    tick(178, 62, 22),
    dots([56, 62, 7, ink.orange], [74, 44, 4, ink.turquoise], [186, 184, 6, ink.violet]),
  ),
  message_sent: square(
    cloudOf(ink.mist, 290),
    line("M30 176c30 14 52 0 70-18M36 144c16 6 30 2 42-8", ink.teal, 4),
    at(136, 112, { turn: -10 }, emoji("love-letter", 124)),
    tick(188, 160, 20),
  ),
  surprise: square(
    cloudOf(ink.cream, 10),
    standsOn(120, 204, 130),
    at(120, 140, {}, emoji("wrapped-gift", 132)),
    at(52, 64, {}, emoji("glowing-star", 42)),
    at(188, 60, {}, emoji("sparkles", 48)),
    dots(
      [96, 40, 6, ink.turquoise],
      [142, 34, 5, ink.coral],
      [36, 120, 5, ink.violet],
      [206, 124, 6, ink.orange],
    ),
  ),
  goal: square(
    cloudOf(ink.blush, 250),
    at(114, 126, {}, emoji("bullseye", 136)),
    at(192, 66, {}, emoji("glowing-star", 44)),
    dots([44, 68, 6, ink.orange], [58, 46, 4, ink.turquoise]),
  ),
  results_stars: square(
    at(120, 130, {}, emoji("glowing-star", 150)),
    at(46, 66, {}, emoji("sparkles", 60)),
    at(200, 60, {}, emoji("star", 40)),
    at(204, 196, {}, emoji("star", 30)),
  ),
  partner: square(
    cloudOf(ink.lavender, 0),
    at(120, 132, {}, handshake(120)),
    at(120, 54, { scale: 1.2 }, sprout(ink.navy)),
  ),
};
