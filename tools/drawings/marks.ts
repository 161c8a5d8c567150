/** The logo: two leaves on one stem, which form a T. */
import { at, box, circle, ink, line, picture, shape } from "./pen.ts";

/** The sprout of the logo, 48 wide, centred on the origin. */
export const sprout = (stem: string, left: string = ink.orange, right: string = ink.turquoise) =>
  line("M0 18V1.5", stem, 5) +
  shape("M0 0c-9 6-20 3-24-9C-13-15-2-12 0 0z", left) +
  shape("M0 0c9 6 20 3 24-9C13-15 2-12 0 0z", right);

/** The buddy (the in-app guide), 36 wide, with leaves as an antenna. */
export const buddy = [
  at(0, -14, { scale: 0.42 }, sprout(ink.navy)),
  box(-17.5, -1, 5, 9, 2.5, ink.orange),
  box(12.5, -1, 5, 9, 2.5, ink.orange),
  box(-15, -8, 30, 24, 10, ink.white),
  box(-11.5, -4.5, 23, 15.5, 7, ink.navy),
  circle(-5, 2, 2.3, ink.turquoise),
  circle(5, 2, 2.3, ink.turquoise),
  line("M-3 6.5c1.5 1.5 4.5 1.5 6 0", ink.turquoise, 1.4),
].join("");

/** "avora" as strokes, so that no font is needed. The sprout is the T. */
const word = (colour: string) =>
  line(
    "M18 14v19M18 23.5a9 9 0 1 1-18 0 9 9 0 0 1 18 0M27 14.5l8 18 8-18M70 23.5a9 9 0 1 1-18 0 9 9 0 0 1 18 0M80 33V14.5M80 24c0-6 4-9.5 9-9.5M113 14v19M113 23.5a9 9 0 1 1-18 0 9 9 0 0 1 18 0",
    colour,
    5,
  );

export const markPictures = {
  logo: picture(96, 96, box(0, 0, 96, 96, 0, ink.navy), at(48, 45, { scale: 1.35 }, sprout(ink.white))),
  logo_with_name: picture(
    192,
    56,
    at(36.7, 22, { scale: 1.12 }, sprout(ink.navy)),
    at(66.7, 9, {}, word(ink.navy)),
  ),
  buddy: picture(96, 96, circle(48, 48, 48, ink.teal), at(48, 52, { scale: 2 }, buddy)),
  buddy_plain: picture(96, 96, circle(48, 48, 48, ink.mist), at(48, 52, { scale: 2 }, buddy)),
};

const canvas = (stem: string, scale: number, ground = "") =>
  picture(1024, 1024, ground, at(512, 512 - 2 * scale, { scale }, sprout(stem)));

/** PNG, since launchers don't accept SVG. */
export const launcherPictures = {
  icon: canvas(ink.white, 15, box(0, 0, 1024, 1024, 0, ink.navy)),
  // Android crops the outer third and adds the background colour.
  adaptive_icon: canvas(ink.white, 11),
  // Must be one colour: the phone tints it.
  notification_icon: picture(
    1024,
    1024,
    at(512, 472, { scale: 20 }, sprout(ink.white, ink.white, ink.white)),
  ),
  splash: canvas(ink.navy, 12),
};
