import { emoji } from "./emoji.ts";
import { at, box, circle, faint, ink, line, picture, shape } from "./pen.ts";
import { bust } from "./people.ts";
import { banner, card, flag, hills, says, table, tick, writing } from "./scenery.ts";

/** Illustrations in landscape format. */
export const wideScenes = {
  welcome: picture(
    360,
    270,
    box(0, 0, 360, 270, 24, ink.mist),
    at(304, 50, {}, emoji("sun", 52)),
    faint(0.9, at(60, 48, {}, emoji("cloud", 54, { "#f3eef8": ink.white, "#b4acbc": ink.white }))),
    shape("M0 190c60-50 130-44 180-14s120 20 180-20v90a24 24 0 0 1-24 24H24a24 24 0 0 1-24-24z", ink.leaf),
    shape(
      "M0 226c80-36 180-30 250-10 40 12 80 10 110-4v34a24 24 0 0 1-24 24H24a24 24 0 0 1-24-24z",
      ink.green,
    ),
    at(112, 142, { scale: 1.7 }, bust("tomos")),
    at(246, 146, { scale: 1.6 }, bust("amina")),
    table(44, 214, 272),
    at(180, 190, {}, emoji("open-book", 54)),
    at(54, 196, {}, emoji("hot-beverage", 38)),
    at(156, 62, { scale: 1.25 }, says(ink.white, at(0, 0, {}, emoji("light-bulb", 21)))),
    at(216, 58, { scale: 1.25, mirror: true }, says(ink.orange, at(0, 0, {}, emoji("rocket", 21)))),
  ),
  access_code: picture(
    300,
    210,
    box(0, 0, 300, 210, 24, ink.cream),
    at(
      96,
      38,
      {},
      card(0, 0, 180, 92, 12),
      banner(0, 0, 180, 26, 12, ink.teal),
      writing(16, 13, 60),
      ...[0, 1, 2, 3].map(
        (place) =>
          box(16 + place * 38, 42, 32, 34, 6, ink.pale) +
          circle(32 + place * 38, 59, place < 3 ? 5 : 0, ink.slate),
      ),
    ),
    at(70, 120, { scale: 1.65 }, bust("seren")),
    at(214, 156, { turn: 45 }, emoji("old-key", 62)),
    shape("M0 186h300a24 24 0 0 1-24 24H24a24 24 0 0 1-24-24z", ink.apricot),
  ),
  submit_article: picture(
    320,
    200,
    box(0, 0, 320, 200, 20, ink.lavender),
    at(
      78,
      28,
      { turn: -4 },
      card(0, 0, 128, 156, 8),
      box(12, 14, 104, 48, 5, ink.turquoise),
      shape("M12 56l28-22 20 14 22-20 34 28v1a5 5 0 0 1-5 5H17a5 5 0 0 1-5-5z", ink.teal),
      writing(14, 78, 98, 86, 98, 60, 92, 40),
    ),
    at(222, 118, {}, emoji("writing-hand-medium", 104)),
    at(44, 56, {}, emoji("light-bulb", 48)),
    at(278, 44, {}, emoji("sparkles", 40)),
  ),
  proposed_mentors: picture(
    360,
    160,
    box(0, 0, 360, 160, 0, ink.mist),
    hills(360, 160, 70, "#bfecef", "#a5e3e7"),
    at(96, 92, { scale: 1.4 }, bust("gwen")),
    at(264, 92, { scale: 1.4 }, bust("idris")),
    at(180, 78, { scale: 1.7 }, bust("carys")),
    box(0, 150, 360, 10, 0, ink.orange),
    tick(218, 44, 15),
    at(36, 40, {}, emoji("sparkles", 40)),
    at(322, 40, {}, emoji("glowing-star", 38)),
  ),
  mentor_dashboard: picture(
    300,
    210,
    box(0, 0, 300, 210, 24, ink.lavender),
    at(92, 92, { scale: 1.7 }, bust("grace")),
    at(
      186,
      74,
      {},
      card(-56, -46, 112, 84, 8),
      line("M-42 18l20-18 18 8 34-34", ink.turquoise, 5),
      circle(30, -26, 5, ink.orange),
      writing(-42, -30, 30),
    ),
    box(24, 166, 252, 10, 5, "#e0ae6c"),
    at(196, 142, {}, emoji("laptop", 66)),
    at(250, 148, {}, emoji("hot-beverage", 36)),
    at(34, 46, {}, emoji("hourglass-not-done", 38)),
  ),
  recap_ground: picture(
    360,
    200,
    hills(360, 200, 70, ink.mist, "#c4eff1"),
    at(52, 112, {}, emoji("deciduous-tree", 58)),
    at(310, 118, {}, emoji("deciduous-tree", 50)),
    at(262, 130, {}, flag(ink.orange)),
  ),
  results_ground: picture(
    360,
    200,
    hills(360, 200, 70, ink.cream, "#ffe2b3"),
    at(180, 118, {}, emoji("trophy", 72)),
    at(60, 126, {}, emoji("potted-plant", 50)),
    at(300, 124, {}, emoji("glowing-star", 50)),
  ),
};
