/** One-colour icons on a 24 × 24 grid. */
import { at, box, circle, ink, line, picture, shape } from "./pen.ts";

/**
 * An icon that still lacks its colour, so that one drawing serves several: home is grey, and
 * orange when active.
 */
type Glyph = (colour: string) => string;
/**
 * For icons made of lines. The width counts in grid units and grows with the icon: 2 becomes 2.2
 * on a disc, which scales by 1.1.
 */
const stroke =
  (d: string, width = 2): Glyph =>
  (colour) =>
    line(d, colour, width);
const solid =
  (d: string): Glyph =>
  (colour) =>
    shape(d, colour);
/**
 * Joins parts into one icon and passes the same colour to each; later parts lie on top.
 */
const all =
  (...parts: Glyph[]): Glyph =>
  (colour) =>
    parts.map((part) => part(colour)).join("");

/**
 * Stands apart because three call icons build on it. Its body is centred on 8.5, 12, where
 * cameraDone and cameraMissed put their marks.
 */
const camera = solid(
  "M4 6.5h9a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2zM16.5 10.6l4-2.7a1 1 0 0 1 1.5.8v6.6a1 1 0 0 1-1.5.8l-4-2.7z",
);
/**
 * Just the path, as chat fills it and ask draws its outline. The badges centre their numbers on
 * its body, from 4 to 17 in height, so a change of shape can move them off centre.
 */
const bubble =
  "M5 4h14a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3h-6.5L8 20.7a.6.6 0 0 1-1-.5V17H5a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z";
/**
 * The last stroke, only 0.01 long, is the dot and needs round line ends to show.
 */
const question = stroke("M9.6 8.6a2.5 2.5 0 1 1 3.6 2.2c-.8.4-1.2.9-1.2 1.7M12 14.6v.01", 1.9);

export const glyph = {
  menu: stroke("M3 6h18M3 12h18M3 18h18", 2.4),
  cross: stroke("M5 5l14 14M19 5L5 19", 2.8),
  camera,
  // The mark stays orange whatever the colour, and comes after the camera to lie on top. On an
  // orange camera it would vanish.
  cameraDone: (colour: string) => camera(colour) + line("M5.6 12.2l2.1 2.1 3.8-4.2", ink.orange, 1.7),
  cameraMissed: (colour: string) =>
    camera(colour) + line("M6.4 9.9l4.2 4.2M10.6 9.9l-4.2 4.2", ink.orange, 1.7),
  clip: stroke(
    "M20 11.2l-8.3 8.3a5.2 5.2 0 0 1-7.4-7.4l8.6-8.6a3.5 3.5 0 0 1 4.9 4.9l-8.5 8.5a1.7 1.7 0 0 1-2.4-2.4l7.6-7.7",
  ),
  file: all(
    stroke("M13.5 2.5H7a2 2 0 0 0-2 2v15a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V8zM13.5 2.5V8H19"),
    stroke("M8.5 12.5h7M8.5 16.5h4.5"),
  ),
  down: stroke("M12 4v11M7 10.5l5 5 5-5M5 20h14", 2.2),
  home: stroke("M3.5 11L12 3.5l8.5 7.5M6 9.5V20h4v-5.5h4V20h4V9.5"),
  sliders: all(
    stroke("M4 7h8M18 7h2M4 17h2M12 17h8"),
    (colour) =>
      `<circle cx="15" cy="7" r="2.6" fill="none" stroke="${colour}" stroke-width="2"/><circle cx="9" cy="17" r="2.6" fill="none" stroke="${colour}" stroke-width="2"/>`,
  ),
  leave: stroke("M10 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h4M10 12h10.5M16.5 7.5L21 12l-4.5 4.5", 2.2),
  swap: stroke("M4 8.5h15M15 4.5l4 4-4 4M20 15.5H5M9 11.5l-4 4 4 4"),
  chat: (colour: string) => shape(bubble, colour),
  person: (colour: string) =>
    circle(12, 8, 4.3, colour) +
    shape(
      "M12 14c4.9 0 8 2.6 8 5.6 0 .8-.6 1.4-1.4 1.4H5.4c-.8 0-1.4-.6-1.4-1.4C4 16.6 7.1 14 12 14z",
      colour,
    ),
  play: solid("M8 4.9v14.2a1.2 1.2 0 0 0 1.8 1l11.3-7.1a1.2 1.2 0 0 0 0-2L9.8 3.9A1.2 1.2 0 0 0 8 4.9z"),
  rising: stroke("M3 17l6-6 4 4 8-8.5M15.5 6H21v5.5", 2.4),
  ask: all(stroke(bubble, 1.9), (colour) => at(0, -0.6, {}, question(colour))),
  // The small box marks a day in the lower right of the sheet, below the line at 10.
  calendar: (colour: string) =>
    line(
      "M5 5.5h14a1.5 1.5 0 0 1 1.5 1.5v12a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 19V7A1.5 1.5 0 0 1 5 5.5zM3.5 10h17M8 3v4M16 3v4",
      colour,
      2,
    ) + box(13, 13.5, 4, 4, 1, colour),
  pencil: stroke("M4 20l1-4.5L16.5 4a2.3 2.3 0 0 1 3.4 3.4L8.5 19zM14.5 6l3.5 3.5"),
  // The frame's line stops at 9, 17 and at 21, 11.5 and so leaves the lower right corner open for
  // the seal and its ribbon.
  certificate: (colour: string) =>
    line(
      "M9 17H4.5A1.5 1.5 0 0 1 3 15.5v-10A1.5 1.5 0 0 1 4.5 4h15A1.5 1.5 0 0 1 21 5.5v6M7 8h10M7 12h4",
      colour,
      2,
    ) +
    circle(16.5, 15, 3.2, colour) +
    shape("M14.5 17.5v5l2-1.4 2 1.4v-5z", colour),
  at: stroke("M16 12a4 4 0 1 1-8 0 4 4 0 0 1 8 0v1.5a2.4 2.4 0 0 0 4.8 0V12a8.8 8.8 0 1 0-3.5 7", 1.9),
  photo: (colour: string) =>
    line(
      "M4.5 7.5H8L9.5 5h5L16 7.5h3.5A1.5 1.5 0 0 1 21 9v9a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 18V9a1.5 1.5 0 0 1 1.5-1.5z",
      colour,
      2,
    ) + circle(12, 13.2, 3, colour),
  // The lines end inside the circles, so no gap shows between them.
  share: (colour: string) =>
    line("M7 12l10-5.5M7 12l10 5.5", colour, 2) +
    circle(6.5, 12, 3, colour) +
    circle(17.5, 6, 3, colour) +
    circle(17.5, 18, 3, colour),
};

/**
 * The picture has the size of the grid, so nothing is scaled.
 */
const plain = (draw: Glyph, colour: string) => picture(24, 24, draw(colour));

/** White icon on a coloured disc, for lists and cards. */
const disc = (draw: Glyph, ground: string) =>
  picture(48, 48, circle(24, 24, 24, ground), at(10.8, 10.8, { scale: 1.1 }, draw(ink.white)));

/**
 * On a disc, the grid of 24 grows by 1.1 to 26.4 and moves by (48 - 26.4) / 2 = 10.8, which
 * centres it: another scale needs another offset. In the same way, ask_mentor fills its picture
 * with a scale of 1.92, 46 of 48, and about 1 left at each side.
 */
export const glyphPictures = {
  // For the coloured header
  menu: plain(glyph.menu, ink.white),
  certificate_button: plain(glyph.certificate, ink.white),
  call_join: plain(glyph.camera, ink.white),
  call_completed: plain(glyph.cameraDone, ink.white),
  call_missed: plain(glyph.cameraMissed, ink.white),
  // For white backgrounds
  cross: plain(glyph.cross, ink.slate),
  attach: plain(glyph.clip, ink.slate),
  file: plain(glyph.file, ink.navy),
  home: plain(glyph.home, ink.grey),
  home_active: plain(glyph.home, ink.orange),
  settings: plain(glyph.sliders, ink.grey),
  settings_active: plain(glyph.sliders, ink.orange),
  log_out: plain(glyph.leave, ink.slate),
  switch_project: plain(glyph.swap, ink.slate),
  post: picture(24, 24, glyph.chat(ink.teal), line("M7 8.8h10M7 12.4h6", ink.white, 1.7)),
  ask_mentor: picture(
    48,
    48,
    at(1, 0.5, { scale: 1.92 }, glyph.chat(ink.orange), at(3.6, 2.1, { scale: 0.7 }, question(ink.white))),
  ),
  download: disc(glyph.down, ink.teal),
  notice_chat: disc(glyph.chat, ink.teal),
  notice_person: disc(glyph.person, ink.violet),
  card_play: disc(glyph.play, ink.coral),
  card_trending: disc(glyph.rising, ink.teal),
  card_ask: disc(glyph.ask, ink.violet),
  card_upcoming: disc(glyph.calendar, ink.navy),
  card_submit: disc(glyph.pencil, ink.orange),
  social_mail: disc(glyph.at, ink.navy),
  social_photos: disc(glyph.photo, ink.coral),
  social_share: disc(glyph.share, ink.teal),
};
